namespace Engine.Typography;

/// <summary>
/// A font family of the system and the language it writes. The language decides which shapes the Han letters get,
/// also in letters that the family itself lacks.
/// </summary>
public sealed record Font(string Family, string Language = "en")
{
    public static Font Default { get; } = new("Noto Sans");
}
