/*
 * Redraws the parts of a hero's row that the flags name. ApplyUpdates sets the level increment,
 * collects the flags and calls UpdateDisplay, which runs the matching steps in a fixed order. The
 * costs worked out on the way are kept in fields, so a change in gold alone can be judged without
 * computing them again. The state shared with the purchase code is the hero, the increment and the
 * tutorial arrow.
 */
using Client.Ui;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

public abstract partial class BaseHeroEntryController
{
    /// <summary>
    /// The arrow can show at levels 0, 1 and 2.
    /// </summary>
    private const int LevelsWithTutorialArrow = 3;
    /// <summary>
    /// LevelUpHero counts a purchase made while the arrow is visible; after two of those it does
    /// not come back.
    /// </summary>
    private const uint MostTutorialArrows = 2;

    /// <summary>
    /// The first is set by ApplyUpdates on the first visible draw, which draws everything and
    /// creates the upgrade buttons. The second remembers how the portrait was last painted, so that
    /// ApplyUpdates can repaint it when IsUnknown says otherwise.
    /// </summary>
    private bool _isDrawn, _looksUnknown;

    /// <summary>Levels that one purchase buys.</summary>
    private uint _levelIncrement;

    /// <summary>Gold for one purchase.</summary>
    private BigNumber _cost;

    /// <summary>Gold for the next level alone.</summary>
    private BigNumber _singleLevelCost;

    /// <summary>There was never enough gold for the hero in this world, which no flag tells of.</summary>
    internal static bool IsUnknown(HeroModel hero) => hero.locked && hero.level == 0;

    /// <param name="flags">What to redraw, as in <see cref="HeroUpdates"/>.</param>
    protected virtual void UpdateDisplay(int flags)
    {
        // This has to be first, because it replaces the hero that the steps below read.
        if (Has(HeroUpdates.REFRESH_HERO))
            RefreshHero();
        if (Has(HeroUpdates.UPDATE_NAME))
            SetTexts(nameText, Controllers.heroesController.GetHeroName(_hero));
        // Both costs must be up to date before UpdateAffordable compares them with the gold.
        if (Has(HeroUpdates.UPDATE_SINGLE_LEVEL_COST))
            _singleLevelCost = Controllers.heroesController.GetCurrentCost(_hero);
        if (Has(HeroUpdates.UPDATE_COST))
            UpdateCost();
        if (Has(HeroUpdates.UPDATE_LEVEL))
            UpdateLevel();
        if (Has(HeroUpdates.UPDATE_AFFORDABLE))
            UpdateAffordable();
        if (Has(HeroUpdates.UPDATE_DAMAGE))
            TextFuncs.SetText(damageText, GetDamageText());
        if (Has(HeroUpdates.UPDATE_INDIVIDUAL_HERO_DPS_VISIBLE))
            damageText.Object.Active = Controllers.settingsController.IsShowHeroDPSEnabled();
        if (Has(HeroUpdates.UPDATE_GILDED_STATUS))
            UpdateGilds();
        if (Has(HeroUpdates.UPDATE_ORANGEFISH_STATUS))
            UpdatePresent();
        // Either flag is enough, as Has looks for any common bit.
        if (Has(HeroUpdates.UPDATE_GILDED_STATUS | HeroUpdates.UPDATE_ORANGEFISH_STATUS))
            UpdatePortrait();
        if (Has(HeroUpdates.UPDATE_UPGRADES))
            UpdateUpgrades();
        if (Has(HeroUpdates.UPDATE_SIZE))
            UpdateSize();
        if (Has(HeroUpdates.UPDATE_AUTOZARARID))
            UpdateAutoclicker();

        // For flags 6, asking for 4 gives true and asking for 1 gives false; a combined argument
        // matches when at least one of its bits is set.
        bool Has(int anyOf) => (flags & anyOf) != 0;
    }

    protected abstract string GetDamageText();

    /// <param name="level">The hero's own, or one that it might reach.</param>
    protected string GetDamage(long level) =>
        NumericFuncs.Shorten(Controllers.attributes.GetCurrentHeroAttribute(id == HeroRecord.ClickingHero ? "2" : "1", _hero, level));

    /// <summary>Another save brings other heroes, and nothing that was bought is certain any more.</summary>
    private void RefreshHero()
    {
        // The row keeps its id, but the model it held belongs to the state before the refresh.
        _hero = Controllers.heroesController.GetHero(id);
        foreach (var upgrade in _upgrades)
            upgrade.ResetState();
    }

    /// <summary>
    /// The cost covers all levels up to the target. For the caption, an increment of 1 gives HIRE
    /// at level 0 and LVL_UP above it. For larger increments the maximum comes first, then the
    /// target level if levelling to every nth is on, and otherwise the increment, such as x10. The
    /// maximum counts only on a desktop display.
    /// </summary>
    private void UpdateCost()
    {
        var levelUp = Controllers.levelUpController;
        long target = levelUp.GetTargetLevelForHero(_hero, _levelIncrement);
        bool isMax = Platform.IsDesktopDisplay() && levelUp.IsHeroMaxLevelToggled();
        _cost = Controllers.heroesController.GetCostUpToLevel(_hero, target);
        levelButton.SetCostText(isMax ? MTexts.MAX : NumericFuncs.Shorten(_cost));
        levelButton.SetText(
            _levelIncrement < 2 ? _hero.level > 0 ? LTexts.LVL_UP : HTexts.HIRE
            : isMax ? MTexts.MAX
            : Controllers.settingsController.IsLevelToNthEnabled() ? TTexts.to_lvl_s.Localize(target)
            : "x" + NumericFuncs.Shorten(_levelIncrement));
    }

    /// <summary>
    /// A hero at level 0 has not been hired, so its level is hidden.
    /// </summary>
    private void UpdateLevel()
    {
        SetTexts(levelText, LTexts.LVL_ + _hero.level.ToString());
        foreach (var text in levelText)
            text.Object.Active = _hero.level > 0;
    }

    private void UpdateAffordable()
    {
        var gold = Controllers.goldController.GetCurrentGold();
        bool canBuyLevel = _singleLevelCost <= gold, canBuyStep = _cost <= gold;
        // A desktop player gets as many levels of the step as there is gold for, unless they want exact quantities.
        bool isDesktop = Platform.IsDesktopDisplay();
        // With 50 gold, 10 for one level and 100 for the step, a desktop button stays on and is
        // marked as too costly for the full step, while elsewhere it is off. There is no mark when
        // the step costs the same as one level or the maximum is chosen.
        levelButton.Toggle(isDesktop ? canBuyLevel : canBuyStep);
        if (isDesktop)
            levelButton.ShowCostTooHigh(!canBuyStep && _cost != _singleLevelCost && !Controllers.levelUpController.IsHeroMaxLevelToggled());
        tutorialArrow.Active = id == HeroRecord.ClickingHero && _hero.level < LevelsWithTutorialArrow && canBuyLevel
            && Controllers.userDataController.GetTutorialArrowCount() < MostTutorialArrows;
    }

    /// <summary>
    /// Both sets of graphics are switched each time, so a row also returns to its normal look when
    /// the hero has no gilds left.
    /// </summary>
    private void UpdateGilds()
    {
        bool isGilded = _hero.epicLevel > 0;
        foreach (var graphic in gildedGraphics)
            graphic.Enabled = isGilded;
        foreach (var graphic in normalGraphics)
            graphic.Enabled = !isGilded;
        SetTexts(gildedLevelText, "x" + _hero.epicLevel);
    }

    private void UpdatePresent()
    {
        bool hasPresent = Controllers.heroesController.HasHeroOrangeFishWaiting(_hero);
        // IsHitTarget doubles as the memory of the last state. Leaving early when it already
        // agrees keeps the cursor handling from being set up or taken down twice in a row.
        if (clickablePortrait.IsHitTarget == hasPresent)
            return;
        clickablePortrait.IsHitTarget = clickablePortrait.Object.Require<UIEventHandler>().Enabled = hasPresent;
        if (hasPresent)
            UIFuncs.ShowFingerCursorOnMouseOver(clickablePortrait);
        else
            UIFuncs.DisableFingerCursorOnMouseOver(clickablePortrait);
    }

    private void UpdatePortrait()
    {
        // Stored before painting, for the comparison in ApplyUpdates; without it the portrait
        // would be repainted in each visible frame once the hero became known or unknown.
        _looksUnknown = IsUnknown(_hero);
        var picture = _looksUnknown ? Sprites.GetUnknownHero(_hero) : Sprites.GetCurrentHeroPortrait(_hero);
        // The golden laurel would not show on the bright grounds.
        portraitGround.Color = _hero.epicLevel > 0 && !_looksUnknown ? Theme.PanelInner : HeroColors.GetPortraitGround(id);
        foreach (var portrait in portraits)
            portrait.Picture = picture.At(portraitWidth);
    }

    /// <summary>
    /// On the first draw ApplyUpdates fills the list before it calls UpdateDisplay, so the new
    /// buttons are drawn in the same pass.
    /// </summary>
    private void UpdateUpgrades()
    {
        foreach (var upgrade in _upgrades)
        {
            upgrade.QueueUpdate();
            upgrade.UpdateDisplay();
        }
    }

    /// <summary>
    /// Brings the button in line with the controller, which decides whether an autoclicker works
    /// for this hero. Removal asks for the callback that OnCreated registered, so the controller is
    /// told as well.
    /// </summary>
    private void UpdateAutoclicker()
    {
        if (Controllers.autoClickController.HasAutoclickerForHero(id))
            _autoclickTarget.ShowAutoclicker(1);
        else
            _autoclickTarget.RemoveAutoclicker(invokeCallback: true);
    }

    /// <summary>
    /// A layout may show the same text in several places or in none; an empty array simply does
    /// nothing.
    /// </summary>
    private static void SetTexts(Label[] texts, string value)
    {
        foreach (var text in texts)
            TextFuncs.SetText(text, value);
    }
}
