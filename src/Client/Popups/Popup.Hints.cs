using Client.Ui;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Popups;

/// <summary>What helps a player on, as long as it is wanted.</summary>
public static partial class Popup
{
    private const int AscensionHintHeight = 140, TipHeight = 100;

    /// <summary>Where the last hint for a lost boss was given: staying there brings no second one.</summary>
    private static int _lastZoneFailHeight;

    /// <summary>
    /// A desktop game goes on for days beside other work: there each hint comes once a run. On phones only the one on
    /// primal bosses does, as strong heroes beat one after the other.
    /// </summary>
    private static readonly HashSet<HintType> _hintsGiven = [];

    public static void ShowBossFailedHint() => ShowHintPopup(HintType.BossFailed, Settings.CanShowBossDefeatHelp());
    public static void ShowAscensionHint() => ShowHintPopup(HintType.Ascension, Settings.CanShowAscensionHint());
    public static void ShowGildedHeroHint() => ShowHintPopup(HintType.GildedHero, Settings.CanShowGildedHeroHelp());
    public static void ShowLevel100Hint() => ShowHintPopup(HintType.Level100, Settings.CanShowLevel100Help());
    public static void ShowPrimalBossHint() => ShowHintPopup(HintType.PrimalBoss, Settings.CanShowPrimalBossHelp());

    public static PopupView? ShowAdvancedHelpPopup() => CreatePopup(PopupAssets.AdvancedHelpPopupPopupPrefab?.Invoke())?.SetTitle(ATexts.advanced_help);
    public static PopupView? ShowHelpPopup() => CreatePopup(PopupAssets.HelpPopupPrefab?.Invoke(), PopupType.NearlyFullscreen)?.SetTitle(HTexts.help);

    private static SettingsController Settings => Controllers.settingsController;

    private static void ShowHintPopup(HintType hint, bool isWanted)
    {
        bool isRepeated = Platform.IsMobileDisplay() && hint != HintType.PrimalBoss;
        if (isWanted && GetNumOpenPopups() == 0 && !OpenPopups.MustWait && (isRepeated || _hintsGiven.Add(hint)))
            CreatePopup(PopupAssets.HintPopupPopupPrefab?.Invoke(hint))?.OpenedByItself();
    }

    /// <summary>Another game may be somebody else's, who has read none.</summary>
    private static void ForgetHints()
    {
        _hintsGiven.Clear();
        _lastZoneFailHeight = 0;
    }

    private static void OnZoneFailed(ZoneModel zone)
    {
        if (!zone.isNormalZone || zone.height == _lastZoneFailHeight || GetNumOpenPopups() > 0 || IsWriting)
            return;
        _lastZoneFailHeight = zone.height;
        if (zone.height == AscensionHintHeight || IsFirstAscensionDue(zone))
            ShowAscensionHint();
        else
            ShowBossFailedHint();
    }

    /// <summary>Nobody who has never ascended knows that it helps against a boss.</summary>
    private static bool IsFirstAscensionDue(ZoneModel zone) =>
        zone.height >= TipHeight && Controllers.userDataController.GetNumWorldResets() == 0 && Controllers.heroSoulsController.GetAscensionHeroSouls() > 0;

    private static void OnZoneFinished(ZoneModel zone)
    {
        var player = Controllers.userDataController;
        if (zone.height == TipHeight && !player.HasSeenZone100Tip())
            ShowWhenCalm(ShowZone100Tip);
        else if (Platform.IsMobileDisplay() && player.WasPrimalLevel(zone.height))
            ShowWhenCalm(ShowPrimalBossHint);
    }

    /// <summary>The tip is given once in a life, so it counts only when it is seen.</summary>
    private static void ShowZone100Tip()
    {
        Controllers.userDataController.MarkZone100TipSeen();
        ShowLevel100Hint();
    }
}
