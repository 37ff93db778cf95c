using Logic.Core;
using Logic.Persistence;

namespace Client.Ui;

/// <summary>Opens and counts the popups. So far there are none.</summary>
public static class Popup
{
    private static readonly List<PopupView> _activePopups = [];

    static Popup() => FreshProcess.OnReset(Clear);

    public static bool initialized { get; private set; }

    public static int GetNumOpenPopups() => _activePopups.Count;

    /// <summary>The popup opened last.</summary>
    public static PopupView? GetTopMostPopup() => _activePopups.LastOrDefault();

    /// <summary>The picture of the current offer has arrived. Offers have none yet.</summary>
    public static bool IsOfferArtworkLoaded() => false;

    public static void ShowGildedHeroesPopup() { }
    public static void ShowRubyIAPPopup() { }
    public static void ShowHeroDetailPopup(HeroModel hero) { }

    private static void Clear()
    {
        _activePopups.Clear();
        initialized = false;
    }
}
