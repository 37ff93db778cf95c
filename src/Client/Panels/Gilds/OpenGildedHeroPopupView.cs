/*
 * Leads the player through opening chests. Setup lists the heroes and prepares the chests, and
 * OnStarted hides the buttons and selects the first chest. Each opened chest calls RevealHero,
 * which selects the next one and starts a delay; when the last delay ends, OnHeroRevealFinished
 * shows the result, the buttons that apply and the close button. The chests and the view share one
 * Tweens for their delayed calls.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>New gilds, each in a chest that the player opens.</summary>
public sealed class OpenGildedHeroPopupView : Component
{
    private const float RevealSeconds = 1;

    /// <summary>
    /// One item for each gild, not for each hero: hero 5 twice and hero 8 once give 5, 5, 8.
    /// </summary>
    private readonly List<uint> _heroes = [];
    private readonly Tweens _tweens = new();
    /// <summary>
    /// Counts finished reveals, not clicks.
    /// </summary>
    private int _opened;
    private bool _zoneReward;
    private double _restoredGilds;

    public Label messageText = null!;
    public Label gildsRestoredText = null!;
    public Label clickToOpenText = null!;
    public ButtonView getMoreButton = null!;
    public ButtonView openAllButton = null!;

    /// <summary>As many chests as can be shown.</summary>
    public GildedHeroChestLogic[] chests = null!;

    public void Setup(GildedHeroesFound found)
    {
        foreach (var (id, count) in found.Heroes)
            _heroes.AddRange(Enumerable.Repeat(id, count));
        (_zoneReward, _restoredGilds) = (found.IsZoneReward, found.RestoredGilds);
        TextFuncs.SetText(messageText,
            found.Message != null ? StringFuncs.Localize(found.Message) : YTexts.you_have_received_s_gilded_heroes.Localize(_heroes.Count));
        SetupChests();
    }

    /// <summary>
    /// The tweens become a component of the popup, so the delayed calls of the view and its chests
    /// belong to it.
    /// </summary>
    protected override void OnCreated() => Object.Add(_tweens);

    protected override void OnStarted()
    {
        getMoreButton.SetText(GTexts.get_more).SetCallback(() => Close(showGildedHeroPurchaseWindow: true));
        openAllButton.SetText(OTexts.open_all).SetCallback(OnOpenAllClicked);
        // All three wait for OnHeroRevealFinished, which decides which of them to show.
        getMoreButton.Object.Active = openAllButton.Object.Active = gildsRestoredText.Object.Active = false;
        TextFuncs.SetText(clickToOpenText, CTexts.click_to_open_excl);
        SelectNextChest();
    }

    protected override void OnDestroyed() => Controllers.attributes.RecalculateDPS();

    /// <summary>The last chest shows the last hero, however many there are.</summary>
    private void SetupChests()
    {
        for (int i = 0; i < chests.Length; i++)
        {
            chests[i].Object.Active = i < _heroes.Count;
            if (i >= _heroes.Count)
                continue;
            // With five heroes the three chests show the first, the second and the fifth, while
            // the message still says five. With two heroes the third chest is hidden.
            chests[i].Setup(_heroes[i == chests.Length - 1 ? ^1 : i], _tweens);
            chests[i].SetCallback(RevealHero);
        }
    }

    private void SelectNextChest() =>
        Popup.FrameOf(this)?.SelectNext(chests.FirstOrDefault(chest => chest.Object.Active && !chest.IsOpen)?.Object);

    private void RevealHero()
    {
        // The chest just opened already reports IsOpen, so the search passes over it. After the
        // last chest it finds none and passes null.
        SelectNextChest();
        clickToOpenText.Enabled = false;
        _tweens.AddDelayedCall(OnHeroRevealFinished, RevealSeconds, 0);
    }

    private void OnHeroRevealFinished()
    {
        _opened++;
        // Five heroes in three chests need three reveals, two heroes need two. Chests opened in
        // quick succession each run their own delay, and the last to finish gets past this check.
        if (_opened < Math.Min(_heroes.Count, chests.Length))
            return;
        getMoreButton.Object.Active = Platform.IsDesktopDisplay();
        gildsRestoredText.Object.Active = _restoredGilds > 0;
        TextFuncs.SetText(gildsRestoredText, PTexts.plus_s_purchased_gilds_restored.Localize(_restoredGilds));
        // Opening the rest at once is offered for a zone reward with at least two heroes still
        // uncollected.
        openAllButton.Object.Active = _zoneReward && Controllers.heroesController.GetNumberOfUncollectedEpicHeroes() > 1;
        Popup.ShowCloseButton(this);
    }

    private void OnOpenAllClicked()
    {
        // The remaining heroes are opened before this popup closes; the list of gilded heroes then
        // follows on the desktop, and nothing on a phone.
        Controllers.heroesController.OpenAllZoneGildedHeroes();
        Close(showGildedHeroPurchaseWindow: Platform.IsDesktopDisplay());
    }

    private void Close(bool showGildedHeroPurchaseWindow)
    {
        // This popup goes first, so the next one doesn't open on top of it.
        Popup.ClosePopup(this);
        if (!showGildedHeroPurchaseWindow)
            return;
        if (Platform.IsDesktopDisplay())
            Popup.ShowGildedHeroesPopup();
        else
            Popup.ShowRubyItemPurchaseConfirmation(
                RubyItemIds.HERO_PACK_1, yesCallback: null, itemName: null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
    }
}
