Console.WriteLine("Vellmoor");
