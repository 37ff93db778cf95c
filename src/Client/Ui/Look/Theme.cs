using Engine.Typography;
using SkiaSharp;

namespace Client.Ui;

/// <summary>Colours, text sizes and radii of the whole interface. docs/art.md says what each is for.</summary>
public static class Theme
{
    /// <summary>Outlines, and text on green and parchment.</summary>
    public static readonly SKColor Ink = new(0x3B, 0x23, 0x47);

    /// <summary>Lies over everything behind a popup.</summary>
    public static readonly SKColor Veil = Ink.WithAlpha(0x99);

    public static readonly SKColor Panel = new(0x43, 0x31, 0x6E), PanelInner = new(0x31, 0x22, 0x53), Tab = new(0x37, 0x28, 0x5E);
    public static readonly SKColor Row = new(0x56, 0x42, 0x87), RowHover = new(0x60, 0x4A, 0x95);
    public static readonly SKColor GoldEdge = new(0xEF, 0xC3, 0x6B), GoldShade = new(0xC6, 0x8E, 0x45);
    public static readonly SKColor Parchment = new(0xFF, 0xF3, 0xD6);

    /// <summary>The one thing to press next.</summary>
    public static readonly SKColor Go = new(0x8F, 0xD6, 0x6B), GoHover = new(0xA6, 0xE5, 0x84);
    public static readonly SKColor Button = new(0x76, 0x57, 0xB4), ButtonHover = new(0x7D, 0x5E, 0xBC), Off = new(0x6B, 0x64, 0x78);
    public static readonly SKColor Alert = new(0xC9, 0x37, 0x4A), Life = new(0xC4, 0x3D, 0x4F), Time = new(0x3D, 0x6B, 0xB8);

    public static readonly SKColor Text = new(0xFF, 0xF6, 0xE3), TextSoft = new(0xD9, 0xCC, 0xF2), TextGold = new(0xFF, 0xD7, 0x68);
    public static readonly SKColor TextGood = new(0xB4, 0xE8, 0x8E), TextBad = new(0xFF, 0xBD, 0xBD);
    public static readonly SKColor TextInk = Ink, TextInkSoft = new(0x6B, 0x4A, 0x5E);

    /// <summary>A refusal on green and parchment.</summary>
    public static readonly SKColor TextAlarm = new(0x9E, 0x1B, 0x2C);

    public const float SmallSize = 12, BodySize = 14, SpeechSize = 16, TitleSize = 18, DisplaySize = 26;

    public static readonly TextStyle Small = new() { Size = SmallSize, Weight = 700 };
    public static readonly TextStyle Body = new() { Size = BodySize, Weight = 700 };
    public static readonly TextStyle Title = new() { Size = TitleSize, Weight = 700 };
    public static readonly TextStyle Display = new() { Size = DisplaySize, Weight = 700 };

    /// <summary>For whole sentences.</summary>
    public static readonly TextStyle Sentence = new() { Size = BodySize };

    /// <summary>For what popups say.</summary>
    public static readonly TextStyle Speech = new() { Size = SpeechSize, LineHeight = 1.1f };

    /// <summary>Rows, buttons and fields; panels.</summary>
    public const float Radius = 8, PanelRadius = 16;

    /// <summary>Distances are multiples of it; half of it within a group.</summary>
    public const float Grid = 8;
}
