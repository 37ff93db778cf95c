/*
 * Shows the total damage per second, the click damage and the hero souls, and redraws them at most
 * once a frame. The event handlers only raise flags; OnUpdate redraws the lines whose flag is up
 * and then lowers all three. UpdateAll raises them together, once the controllers are initialized
 * and whenever the language or the notation changes. OnDestroyed has to release every subscription
 * made in OnStarted.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What all heroes together do, what a click does, and the hero souls once they matter.</summary>
public sealed class PanelHeaderController : Component
{
    /// <summary>
    /// The flags start lowered, so nothing is read from the controllers until an event or UpdateAll
    /// raises one.
    /// </summary>
    private bool _updateDPS;
    private bool _updateClickDamage;
    private bool _updateHeroSouls;

    public Label dpsText = null!;
    public Label clickDamageText = null!;
    public Label heroSoulsText = null!;
    public Label nextHeroSoulsText = null!;

    /// <summary>Explains the hero souls when it is pointed at. Shown only with them.</summary>
    public SceneObject heroSoulsHover = null!;

    protected override void OnStarted()
    {
        DamageEvents.ClickDamageUpdated += OnClickDamageUpdated;
        DamageEvents.DPSUpdated += OnDPSUpdated;
        HeroEvents.HeroLeveledUp += OnHeroLeveledUp;
        UserDataEvents.HeroSoulsAmountChanged += OnHeroSoulsChanged;
        UserDataEvents.PrimalSoulsAmountChanged += OnPrimalSoulsChanged;
        UserDataEvents.DisplayScientificNotationToggled += OnNotationToggled;
        GameEvents.LanguageChanged += OnLanguageChanged;
        // This brings the first full draw, also for a header that is started after the controllers
        // were initialized.
        Controllers.AddInitListener(UpdateAll, invokeIfAlreadyInitialized: true);
        var heroSoulsPointer = heroSoulsHover.GetOrAdd<UIEventHandler>();
        heroSoulsPointer.IsWorthReading = true;
        heroSoulsPointer.Explain(ShowTooltip);
    }

    protected override void OnUpdate()
    {
        // However many events came since the last frame, each line is computed once.
        if (_updateClickDamage)
            TextFuncs.SetText(clickDamageText, MiscTexts.s_click_damage.Localize(NumericFuncs.Shorten(Controllers.damageController.GetClickDamage())));
        if (_updateDPS)
            TextFuncs.SetText(dpsText, GetDPSText());
        if (_updateHeroSouls)
            ShowHeroSouls();
        _updateClickDamage = _updateDPS = _updateHeroSouls = false;
    }

    protected override void OnDestroyed()
    {
        DamageEvents.ClickDamageUpdated -= OnClickDamageUpdated;
        DamageEvents.DPSUpdated -= OnDPSUpdated;
        HeroEvents.HeroLeveledUp -= OnHeroLeveledUp;
        UserDataEvents.HeroSoulsAmountChanged -= OnHeroSoulsChanged;
        UserDataEvents.PrimalSoulsAmountChanged -= OnPrimalSoulsChanged;
        UserDataEvents.DisplayScientificNotationToggled -= OnNotationToggled;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        Controllers.RemoveInitListener(UpdateAll);
    }

    /// <summary>
    /// Idleness and combo are read only here, so a change in them shows up with the next redraw of
    /// this line. The idle mark comes first, then the combo in brackets: a combo shortened to 5
    /// ends the line with 5x and the closing bracket.
    /// </summary>
    private static string GetDPSText()
    {
        string text = MiscTexts.s_dps.Localize(NumericFuncs.Shorten(Controllers.damageController.GetDPS()));
        if (ClickCounter.IsIdlenessRewarded() && Controllers.clickCounter.IsIdle())
            text += MiscTexts._idle;
        var comboer = Controllers.comboer;
        return comboer.IsClickComboing() ? $"{text} ({CTexts.combo_}{NumericFuncs.Shorten(comboer.clickCombo)}x)" : text;
    }

    private void ShowHeroSouls()
    {
        // Until ancients can be seen the whole counter is hidden, and its texts are left as they
        // were.
        bool isInReach = Controllers.ancientsController.CanSeeAncientsInGame();
        heroSoulsHover.Active = isInReach;
        if (!isInReach)
            return;
        var gain = Controllers.heroSoulsController.GetAscensionHeroSouls();
        TextFuncs.SetText(heroSoulsText, MiscTexts.s_hero_souls.Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetCurrentHeroSouls())));
        // With nothing to gain the second label is emptied, so it never offers an ascension for
        // zero souls.
        TextFuncs.SetText(nextHeroSoulsText, gain > 0 ? ATexts.ascend_for_s.Localize(NumericFuncs.Shorten(gain)) : "");
    }

    private void ShowTooltip()
    {
        // This condition is separate from the one that shows the counter, so the counter can be
        // visible without a tooltip.
        if (Controllers.heroSoulsController.ShouldShowHeroSouls())
            Tooltip.ShowTooltip(HTexts.hero_souls, Controllers.heroSoulsController.GetHeroSoulTooltipText(), heroSoulsHover);
    }

    private void UpdateAll() => _updateClickDamage = _updateDPS = _updateHeroSouls = true;

    private void OnHeroLeveledUp(HeroModel hero, long levelBefore, long levelAfter)
    {
        // The clicking hero's levels count towards click damage, those of the others towards the
        // damage per second.
        if (hero.id == HeroRecord.ClickingHero)
            _updateClickDamage = true;
        else
            _updateDPS = true;
        // Levelling heroes is one of the ways to earn hero souls, so the gain from ascending may
        // have changed with any hero.
        _updateHeroSouls = true;
    }

    private void OnClickDamageUpdated(BigNumber damage) => _updateClickDamage = true;
    private void OnDPSUpdated(BigNumber damage) => _updateDPS = true;
    private void OnHeroSoulsChanged(BigNumber souls) => _updateHeroSouls = true;
    private void OnPrimalSoulsChanged(BigNumber souls, BigNumber gain) => _updateHeroSouls = true;
    /// <summary>
    /// All three lines contain shortened numbers, so all of them depend on the notation.
    /// </summary>
    private void OnNotationToggled(bool isScientific) => UpdateAll();
    private void OnLanguageChanged(string language) => UpdateAll();
}
