using BenchmarkDotNet.Running;

// dotnet run -c Release --project bench/Logic.Benchmarks -- --filter '*BigNumber*' --job short
BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args);
