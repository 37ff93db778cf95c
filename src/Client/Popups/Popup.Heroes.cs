/*
 * Opens the popups about heroes, ancients and mercenaries. The public methods are called for a
 * certain hero, ancient or mercenary, or for a whole list, and pass it to the matching prefab. The
 * private handlers answer the events for gilds that were bought, rerolled or given for a zone, to
 * which ListenToGame subscribes them. All three wrap the new gilds in a GildedHeroesFound, whose
 * extra fields tell the popup where they came from.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Heroes, ancients and mercenaries.</summary>
public static partial class Popup
{
    public static PopupView? ShowHeroDetailPopup(HeroModel hero) => CreatePopup(PopupAssets.HeroDetailsPopuPrefab?.Invoke(hero), PopupType.NearlyFullscreen);

    public static void ShowGildedHeroesPopup()
    {
        var popup = CreatePopup(PopupAssets.GildedHeroesPopupPrefab?.Invoke(), PopupType.Fullscreen);
        if (popup != null && Platform.IsMobileDisplay())
            popup.DisableBackground();
        // Stands outside the check above, so the event is raised even when no popup was created.
        PopupEvents.ShowGildedHeroesPopup();
    }

    public static PopupView? ShowSummonAncientPopup() => CreatePopup(PopupAssets.SummonAncientPopupPrefab?.Invoke());

    /// <summary>
    /// The callback goes to the prefab unchanged; nothing here calls it.
    /// </summary>
    public static PopupView? ShowAncientLevelPopup(AncientModel ancient, Action successCallback) =>
        CreatePopup(PopupAssets.EnterLevelPopup?.Invoke(ancient, successCallback));

    public static PopupView? ShowMercQuestChoicePopup(MercenaryModel mercenary) => CreatePopup(PopupAssets.MercQuestChoicePopupPrefab?.Invoke(mercenary));

    public static PopupView? ShowAutoclickerSelectPopup() => CreatePopup(PopupAssets.AutoclickerSelectPopup?.Invoke());

    /// <summary>
    /// Carries no message, and the popup has its close button hidden.
    /// </summary>
    private static void OnEpicHeroesPurchased(Dictionary<uint, int> heroes) =>
        CreatePopup(PopupAssets.OpenGildedHeroesPopupPrefab?.Invoke(new(heroes)))?.HideCloseButton();

    private static void OnEpicHeroesRerolled(HeroModel degildedHero, Dictionary<uint, int> heroes)
    {
        string message = YTexts.you_degilded_s_once_and_received_a_new_gilded_hero.Localize(Controllers.heroesController.GetHeroName(degildedHero));
        // A desktop display shows the new gilds together with the message. Other displays get the
        // message alone, which names the hero that lost the gild but not the one that gained it.
        if (Platform.IsDesktopDisplay())
            CreatePopup(PopupAssets.OpenGildedHeroesPopupPrefab?.Invoke(new(heroes) { Message = message }));
        else
            ShowMessage(message);
    }

    private static void OnEpicHeroesGifted(Dictionary<uint, int> heroes, double numPurchasedGildsRestored)
    {
        var player = Controllers.userDataController;
        // Before the first transcension the highest zone is an all-time record, afterwards it
        // counts within the current transcension. The %s is filled in below with the zone up to
        // which gilds were received.
        string zone = player.IsTranscendent()
            ? "Congratulations for getting your highest zone this transcension - %s! You receive one random Gilded Hero!"
            : "Congratulations for getting your all-time highest zone - %s! You receive one random Gilded Hero!";
        CreatePopup(PopupAssets.OpenGildedHeroesPopupPrefab?.Invoke(new(heroes)
        {
            Message = StringFuncs.Localize(zone, player.GetEpicHeroReceivedUpTo()),
            IsZoneReward = true,
            RestoredGilds = numPurchasedGildsRestored,
        }))?.HideCloseButton();
        // Opening the gilds comes first: the hint would not appear while a popup is open, so it
        // waits for a calm moment. Players who have transcended are not given it here.
        if (!player.IsTranscendent() && Platform.IsMobileDisplay())
            ShowWhenCalm(ShowGildedHeroHint);
    }
}
