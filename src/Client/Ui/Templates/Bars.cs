namespace Client.Ui;

/// <summary>Framed bars 18 to 24 px high.</summary>
public static class Bars
{
    public static FramedBar Life() => new("bar-fill");

    /// <summary>For progress.</summary>
    public static FramedBar Gold() => new("bar-fill-gold");

    public static FramedBar Time() => new("bar-fill-time");
}
