// Stands in until the text and helper functions arrive; then this file goes.
using Logic.Persistence;

namespace Logic.Core;

public static class Funcs
{
    public static long GetCurrentUTCInMilliseconds() => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();
    /// <summary>
    /// Joining the exception as text brings in its type, its message and any stack trace.
    /// </summary>
    public static string GenerateSaveDataErrorJsonMessage(Exception failure, string message, string? save) => message + failure;
}

public static class TextManager
{
    public static string Colorize(string text, string rgb) => $"<color=#{rgb}>{text}</color>";
}

public static partial class StringFuncs
{
    /// <summary>
    /// X6 pads to six hex digits, so 255 becomes 0000FF, the form that the colour tag needs.
    /// </summary>
    public static string Colorize(string text, int rgb) => Colorize(text, rgb.ToString("X6"));
    public static string Colorize(string text, string rgb) => $"<color=#{rgb}>{text}</color>";
    /// <summary>
    /// Looks at the first character alone: null, an empty text or leading white space gives false,
    /// and the rest is not parsed.
    /// </summary>
    public static bool IsPotentialJSON(string? text) => text is not null && text.StartsWith('{');
    public static T ToModel<T>(string json) where T : Model, new()
    {
        var model = new T();
        model.SetValuesFromJsonString(json, false);
        return model;
    }
}
