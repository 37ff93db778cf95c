using SkiaSharp;

namespace Engine.Typography;

/// <summary>Finds the system's fonts by family name. Looks only for what is asked for, so nothing is scanned at the start.</summary>
public static class FontLibrary
{
    /// <summary>Takes one line for each family that the system lacks.</summary>
    public static Action<string> Log { get; set; } = Console.Error.WriteLine;

    public static bool Has(string family) => throw new NotImplementedException();

    /// <summary>The family in the wanted weight, or the system's own font when there is no such family.</summary>
    public static SKTypeface Find(string family, int weight = 400, bool isItalic = false) => throw new NotImplementedException();
}
