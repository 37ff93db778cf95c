namespace Engine.Typography;

/// <summary>Start and End follow the direction of the text: Start is the right side for Arabic.</summary>
public enum TextAlign { Start, Left, Center, Right, End }

/// <summary>How a text is laid out; its colours come from an <see cref="Ink"/> when it is drawn.</summary>
public sealed record TextStyle
{
    public Font Font { get; init; } = Font.Default;

    /// <summary>In canvas pixels.</summary>
    public float Size { get; init; } = 16;

    /// <summary>400 is regular, 700 bold.</summary>
    public int Weight { get; init; } = 400;

    /// <summary>As a multiple of the font's own line height.</summary>
    public float LineHeight { get; init; } = 1;
    public TextAlign Align { get; init; }

    /// <summary>Breaks lines at the given width; otherwise only line feeds begin a new line.</summary>
    public bool Wraps { get; init; } = true;

    /// <summary>Ends a text that does not fit with "…".</summary>
    public bool HasEllipsis { get; init; }

    /// <summary>0 for any number.</summary>
    public int MaxLines { get; init; }

    /// <summary>Off for what players write: their tags are shown as typed.</summary>
    public bool ReadsTags { get; init; } = true;

    /// <summary>Shows one dot for each letter.</summary>
    public bool IsSecret { get; init; }

    /// <summary>Distance of the columns that tabs jump to.</summary>
    public float TabWidth { get; init; } = 64;
}
