using Logic.Persistence;

namespace Client.Ui;

/// <summary>What fits into a popup.</summary>
public static class PopupSizes
{
    internal static float Padding => Platform.IsMobileDisplay() ? 18 : 28;

    /// <summary>Inside of the widest popup of a phone.</summary>
    private static float WidthOnPhone => MobileDisplayScaler.Width - 2 * Padding - 12;

    /// <param name="width">As it is on the desktop.</param>
    public static float FitWidth(float width) => Platform.IsMobileDisplay() ? Math.Min(width, WidthOnPhone) : width;
}
