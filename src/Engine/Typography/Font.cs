namespace Engine.Typography;

/// <summary>
/// A font family of the system and the language it writes, such as "ja-jp". The language decides which shapes the
/// Han letters get, also where the family itself lacks them, and on which side a text starts.
/// </summary>
public sealed record Font(string Family, string Language = "en-us")
{
    public static Font Default { get; } = new("Noto Sans");

    public bool IsRightToLeft { get; } = Language.Split('-')[0] is "ar" or "he" or "fa" or "ur";
}
