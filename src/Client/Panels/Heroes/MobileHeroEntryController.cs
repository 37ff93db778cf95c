using Client.Popups;
using Client.Ui;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The row of a hero on a phone. A tap on it opens all there is to know.</summary>
public sealed class MobileHeroEntryController : BaseHeroEntryController
{
    public Image clickableBG = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        clickableBG.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => Popup.ShowHeroDetailPopup(_hero));
    }

    protected override void UpdateDisplay(int flags)
    {
        base.UpdateDisplay(flags);
        if ((flags & (HeroUpdates.UPDATE_DAMAGE | HeroUpdates.UPDATE_LEVEL)) != 0)
            TextFuncs.FitWidth(damageText, Theme.SmallSize, EntryRows.TextWidth - Theme.Grid - levelText[0].Object.Box.NaturalSize.X);
    }

    protected override void OnClickPortrait()
    {
        base.OnClickPortrait();
        HeroTooltip.ShowTooltip(Controllers.heroesController.GetHeroName(_hero), HeroTooltipText.GetBody(_hero), Object);
    }

    /// <summary>Before a hero is hired: what its first level would do.</summary>
    protected override string GetDamageText()
    {
        string damage = GetDamage(Math.Max(_hero.level, 1));
        return id == HeroRecord.ClickingHero ? $"{damage} {TTexts.tap_damage}"
            : _hero.level > 0 ? $"{damage} {DTexts.DPS}"
            : $"({damage} {DTexts.DPS})";
    }
}
