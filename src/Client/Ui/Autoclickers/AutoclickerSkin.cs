using Engine.Graphics;

namespace Client.Ui;

/// <summary>The pictures that an autoclicker is put together of. All lie exactly above each other.</summary>
/// <param name="Arm">The arm that taps. It is drawn behind the rest.</param>
/// <param name="Body">The body with open eyes.</param>
/// <param name="Blink">The body with shut eyes.</param>
public sealed record AutoclickerSkin(Picture Arm, Picture Body, Picture Blink)
{
    private const float Width = 56;

    public static AutoclickerSkin Load(Drawing drawing) => new(
        new(drawing.With(hidden: ["shadow", "body"]), Width),
        new(drawing.With(hidden: ["arm-right"]), Width),
        new(drawing.With(shown: ["eyes-shut"], hidden: ["arm-right", "eyes"]), Width));
}
