/*
 * Drives the buttons below the hero list: one opens the gilded heroes, the other buys the
 * available upgrades and can carry an autoclicker. OnStarted hides both, connects them and
 * subscribes to events, OnUpdate shows each once its condition holds, and OnDestroyed takes the
 * subscriptions back. Adding an autoclicker here only asks the controller for it; the picture of
 * it appears when the matching event arrives.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Below the heroes: the way to the gilded ones, and a button that buys every upgrade there is gold for.</summary>
public sealed class HeroFooterEntryController : Component
{
    private const int AscensionsBeforeBuyingAll = 2;

    /// <summary>The rules need a moment after the start.</summary>
    private const float SecondsBeforeShowing = 0.1f;

    /// <summary>
    /// Seconds counted by OnUpdate. The buttons are left alone until the sum exceeds
    /// SecondsBeforeShowing.
    /// </summary>
    private float _elapsed;
    private AutoclickTarget _autoclickTarget = null!;

    public ButtonView gildedHeroesButton = null!;
    public ButtonView buyAvailableUpgradesButton = null!;
    public LevelUpAnimationController levelUpAnimator = null!;

    /// <summary>An autoclicker that buys upgrades stands here.</summary>
    public SceneObject autoclickerPositioner = null!;

    protected override void OnStarted()
    {
        levelUpAnimator.Hide();
        // OnUpdate does not touch the buttons during the first moment, so they have to be hidden
        // here or they would flash up.
        gildedHeroesButton.Object.Active = buyAvailableUpgradesButton.Object.Active = false;
        gildedHeroesButton.SetCallback(Popup.ShowGildedHeroesPopup);
        buyAvailableUpgradesButton.SetCallback(BuyUpgrades);
        buyAvailableUpgradesButton.AddListener(UIEventType.LeftButtonUp, _ =>
        {
            if (InputChecker.isCDown)
                AddAutoclicker();
        });
        _autoclickTarget = buyAvailableUpgradesButton.Object.Add(new AutoclickTarget())
            .SetHolder(autoclickerPositioner)
            .SetAddCallback(AddAutoclicker)
            .SetRemoveCallback(() => Controllers.autoClickController.RemoveAutoclickerFromHeroUpgradesPurchaseButton());
        // An autoclicker placed before this footer existed raises no event for it, so the present
        // state is read once here.
        if (Controllers.autoClickController.usingUpgradesAutoZararid)
            ShowAutoclicker();
        // SetTexts ignores its argument, which is there only to fit the LanguageChanged event.
        SetTexts("");
        GameEvents.LanguageChanged += SetTexts;
        AutoclickerEvents.AutoZararidAddedToUpgradesPurchaseButton += ShowAutoclicker;
        AutoclickerEvents.AutoZararidRemovedFromUpgradesPurchaseButton += RemoveAutoclicker;
    }

    protected override void OnUpdate()
    {
        _elapsed += Time.Delta;
        if (_elapsed <= SecondsBeforeShowing)
            return;
        // Checked on each update, so a button appears, or goes again, as soon as the gilds or the
        // number of world resets call for it.
        gildedHeroesButton.Object.Active = Controllers.heroesController.GetTotalEpicLevels() > 0;
        buyAvailableUpgradesButton.Object.Active = Controllers.userDataController.GetNumWorldResets() >= AscensionsBeforeBuyingAll;
    }

    protected override void OnDestroyed()
    {
        // These events outlive the footer. Without this they would keep it in memory and call it
        // after its end, so each subscription in OnStarted needs its counterpart here.
        GameEvents.LanguageChanged -= SetTexts;
        AutoclickerEvents.AutoZararidAddedToUpgradesPurchaseButton -= ShowAutoclicker;
        AutoclickerEvents.AutoZararidRemovedFromUpgradesPurchaseButton -= RemoveAutoclicker;
    }

    private void SetTexts(string language)
    {
        gildedHeroesButton.SetText(GTexts.gilded);
        buyAvailableUpgradesButton.SetText(BTexts.buy_available_upgrades);
    }

    private void BuyUpgrades()
    {
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        levelUpAnimator.Play(1);
        AudioEvents.PlaySFX(SoundIds.LevelUp);
    }

    private static void AddAutoclicker() => Controllers.autoClickController.AddAutoclickerToHeroUpgradesPurchaseButton();
    private void ShowAutoclicker() => _autoclickTarget.ShowAutoclicker(1);
    private void RemoveAutoclicker() => _autoclickTarget.RemoveAutoclicker(invokeCallback: true);
}
