using Engine.Scenes;
using Logic.Machine;

namespace Client.Ui;

/// <summary>What fits into a popup.</summary>
public static class PopupSizes
{
    internal static float Padding => Platform.IsMobileDisplay() ? 18 : 28;

    /// <summary>Inside of the widest popup of a phone.</summary>
    private static float WidthOnPhone => MobileDisplayScaler.Width - 2 * Padding - 12;

    /// <summary>Makes a row that is wider than its popup smaller, as a whole.</summary>
    public static SceneObject Shrink(SceneObject row, float width)
    {
        row.Scale = Math.Min(1, width / row.Box.NaturalSize.X);
        return row;
    }

    /// <param name="width">The width on the desktop.</param>
    public static float FitWidth(float width) => Platform.IsMobileDisplay() ? Math.Min(width, WidthOnPhone) : width;
}
