/*
 * Forwards to TextManager.Colorize, which writes an int colour such as 255 as "#0000FF".
 */
namespace Logic.Core;

public static partial class StringFuncs
{
    public static string Colorize(string s, int rgb) => TextManager.Colorize(s, rgb);

    public static string Colorize(string s, string rgb) => TextManager.Colorize(s, rgb);
}
