using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Client.App;

/// <summary>Which background a zone has at which time of the year.</summary>
internal static class ZoneBackgrounds
{
    /// <summary>The usual background, then those of the seasons; 0 where there is none.</summary>
    public static (uint Usual, uint Christmas, uint Halloween) Of(ZoneData zone) => Platform.IsDesktopDisplay()
        ? (zone.background, zone.christmasBackground, zone.halloweenBackground)
        : (zone.mobileBackground, zone.mobileChristmasBackground, zone.mobileHalloweenBackground);

    public static uint OfToday(ZoneData zone)
    {
        (uint usual, uint christmas, uint halloween) = Of(zone);
        if (christmas != 0 && HolidayChecker.IsChristmas())
            return christmas;
        return halloween != 0 && HolidayChecker.IsHalloween() ? halloween : usual;
    }
}
