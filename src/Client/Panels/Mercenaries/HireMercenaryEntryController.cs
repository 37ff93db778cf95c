/*
 * Decides which of three things show below the mercenaries: the button to hire, the button to
 * ascend, or a line of text. Refresh asks the controllers and sets all three. It runs at the
 * start, when the controllers are initialized, and from OnUpdate, either after SecondsBetweenLooks
 * or at the next update after an event. The list is laid out again only when the parts that show
 * have changed. Hiring goes through a popup, and the purchase is made in its callback.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Below the mercenaries: hires the next one, or says what to wait for.</summary>
public sealed class HireMercenaryEntryController : Component
{
    private const float SecondsBetweenLooks = 0.1f;

    /// <summary>Which of the two parts show.</summary>
    private (bool HasButton, bool HasText) _state;
    /// <summary>
    /// Set by the events, so several of them before one update cost a single Refresh.
    /// </summary>
    private bool _updateQueued;
    private float _elapsed;

    public Label countdown = null!;
    public ButtonView button = null!;
    public ButtonView ascensionButton = null!;
    public RubyCountController? rubyCount;

    /// <summary>
    /// Each event subscribed here is released in OnDestroyed; keep the two lists alike, since these
    /// events are static and would go on calling a destroyed entry.
    /// </summary>
    protected override void OnStarted()
    {
        MercenaryEvents.MercenaryAdded += OnMercenariesChanged;
        MercenaryEvents.MercenaryBuried += OnMercenariesChanged;
        MercenaryEvents.MercenaryDismissed += OnMercenariesChanged;
        MercenaryEvents.MercenaryStartedQuest += OnMercenariesChanged;
        UserDataEvents.HeroSoulsEarnedFromQuickAscension += OnAscended;
        GameEvents.LanguageChanged += OnLanguageChanged;
        // The false means no call if the controllers are ready already, which is why this method
        // ends with a Refresh of its own.
        Controllers.AddInitListener(Refresh, false);

        button.SetCallback(OnHireMercClicked);
        RubyPriceLook.Follow(button, RubyItemIds.HIRE_MERCENARY);
        ascensionButton.SetCallback(Popup.ShowAscensionPopup);
        if (Platform.IsDesktopDisplay())
        {
            button.Explain(() => HTexts.hire_new_mercenary, () => ITexts.instantly_get_a_new_mercenary_for_400_rubies);
            ascensionButton.Explain(GetAscensionName, () => Controllers.upgradesController.GetTooltip(Ascension, false));
        }
        // The argument is not read. The call writes the first texts and the price, which otherwise
        // change with the language.
        OnLanguageChanged("");
        Refresh();
    }

    protected override void OnUpdate()
    {
        _elapsed += Time.Delta;
        // A queued change does not wait for the 0.1 seconds to pass.
        if (!_updateQueued && _elapsed < SecondsBetweenLooks)
            return;
        _updateQueued = false;
        _elapsed = 0;
        var before = _state;
        Refresh();
        // A countdown that only changes its digits leaves the state equal, so it does not cause a
        // new layout ten times a second.
        if (_state != before)
            EntryListContentController.RebuildLayout(TabButtonType.MercenariesTab);
    }

    protected override void OnDestroyed()
    {
        MercenaryEvents.MercenaryAdded -= OnMercenariesChanged;
        MercenaryEvents.MercenaryBuried -= OnMercenariesChanged;
        MercenaryEvents.MercenaryDismissed -= OnMercenariesChanged;
        MercenaryEvents.MercenaryStartedQuest -= OnMercenariesChanged;
        UserDataEvents.HeroSoulsEarnedFromQuickAscension -= OnAscended;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        Controllers.RemoveInitListener(Refresh);
    }

    private static UpgradeData Ascension => StaticData.GetData<UpgradeData>(UpgradeData.ASCENSION_ID)!;
    private static string GetAscensionName() => StringFuncs.Localize(Ascension.name);

    private void Refresh()
    {
        var mercenaries = Controllers.mercenaryController;
        bool isOpen = mercenaries.CanAccessMercenaries();
        button.Object.Active = mercenaries.CanHireMercenary();
        ascensionButton.Object.Active = !isOpen && Controllers.upgradesController.CanDoUpgrade(Ascension);
        // The text shows while mercenaries are locked, or when they are open but the count is 0.
        // With one mercenary or more it is hidden.
        countdown.Object.Active = !isOpen || mercenaries.GetEffectiveMercCount() == 0;
        // Comes after the line above, because WriteCountdown does nothing while the label is
        // inactive.
        WriteCountdown();
        // Either button counts as the button part.
        _state = (button.Object.Active || ascensionButton.Object.Active, countdown.Object.Active);
    }

    private void WriteCountdown()
    {
        if (!countdown.Object.Active)
            return;
        long left = Controllers.mercenaryController.GetElapsedRecruitTime(ServerTimeKeeper.instance.timestamp);
        // A time below zero is written as 0. While mercenaries are locked, the time is not used
        // and the text tells to ascend.
        TextFuncs.SetText(countdown, Controllers.mercenaryController.CanAccessMercenaries()
            ? RTexts.recruit_ready_in_s.Localize(TimeFormatter.FormatTime(Math.Max(0, left)))
            : ATexts.ascend_to_unlock_mercenaries);
    }

    private static void OnHireMercClicked()
    {
        // The price is read at the click, so the popup names the one valid then.
        long price = Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.HIRE_MERCENARY);
        Popup.ShowSpendRuby(price, MiscTexts._a_new_mercenary, () =>
        {
            // The sound is played only if the purchase reports success.
            if (Controllers.shopPurchaseController.PurchaseItem(RubyItemIds.HIRE_MERCENARY, save: true))
                AudioEvents.PlaySFX(SoundIds.Deal);
        });
    }

    private void OnMercenariesChanged(MercenaryModel mercenary) => _updateQueued = true;
    private void OnAscended(BigNumber heroSouls) => _updateQueued = true;

    private void OnLanguageChanged(string language)
    {
        WriteCountdown();
        button.SetText(HTexts.hire_new_mercenary);
        ascensionButton.SetText(GetAscensionName());
        rubyCount?.UpdateCost(Controllers.shopPurchaseController.GetItemRubyCost(RubyItemIds.HIRE_MERCENARY));
    }
}
