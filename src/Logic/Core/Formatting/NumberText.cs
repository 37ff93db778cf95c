using System.Globalization;

namespace Logic.Core;

/// <summary>Plain numbers as saves and servers read them, the same in every language.</summary>
public static class NumberText
{
    public static string Of(double value) => Of(value, 15);

    public static string Of(double value, int digits) =>
        // Negative zero would come out as "-0".
        value == 0 ? "0" : value.ToString(Format(digits), CultureInfo.InvariantCulture);

    private static string Format(int digits) => digits switch
    {
        15 => "G15",
        16 => "G16",
        _ => "G17",
    };
}
