using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Lets a thumb press a small sign although it misses it by a little. The rest of the layout doesn't notice.</summary>
public static class ThumbReach
{
    public static SceneObject Build() => new("ThumbReach", new HitArea())
    {
        Active = Platform.IsMobileDisplay(),
        Box = { Size = new(Buttons.TouchSize, Buttons.TouchSize), IsFloating = true },
    };
}
