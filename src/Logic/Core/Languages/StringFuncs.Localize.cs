namespace Logic.Core;

public static partial class StringFuncs
{
    /// <summary>A text of the content tables in the player's language, its placeholders filled.</summary>
    public static string Localize(string text, params ReadOnlySpan<object?> values) => Localizer.GetText(text, values);
}
