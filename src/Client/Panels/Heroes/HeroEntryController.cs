using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;

namespace Client.Panels;

/// <summary>The row of a hero on the desktop. It lights up and explains itself under the pointer, and can be folded to a line.</summary>
public sealed class HeroEntryController : BaseHeroEntryController
{
    private bool _maximized = true;
    private bool _mouseOverLevelUpButton;

    public Image background = null!;
    public SceneObject maximizedContent = null!;
    public SceneObject minimizedContent = null!;

    public SceneObject minimizeButton = null!;
    public SceneObject maximizeButton = null!;

    /// <summary>Says whether the hero fights or helps the click.</summary>
    public Image damageIcon = null!;

    /// <summary>Level and damage. Before the hero has any, the description stands in their place.</summary>
    public SceneObject numbers = null!;
    public Label descriptionText = null!;

    /// <summary>Folding buttons show while a key is held that changes what purchases do.</summary>
    internal static bool IsFoldingKeyDown => InputChecker.isShiftDown || InputChecker.isControlDown || InputChecker.isZDown;

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        damageIcon.Picture = UiPictures.Sign(entryId == HeroRecord.ClickingHero ? "click" : "dps", HeroEntryTemplate.DamageIconWidth);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        levelButton.AddListener(UIEventType.MouseEnter, _ => PointAtLevelButton());
        levelButton.AddListener(UIEventType.MouseExit, _ => LeaveLevelButton());
        levelButton.AddListener(UIEventType.LeftButtonUp, _ =>
        {
            if (InputChecker.isCDown)
                AddAutoclicker();
        });
        EntryRows.SetupFoldingButton(minimizeButton, () => Controllers.heroesController.MinimizeHero(_hero));
        EntryRows.SetupFoldingButton(maximizeButton, () => Controllers.heroesController.MaximizeHero(_hero));
    }

    protected override void UpdateDisplay(int flags)
    {
        base.UpdateDisplay(flags);
        bool isHired = _hero.level > 0;
        numbers.Active = isHired;
        // The tutorial's arrow needs the place of the description.
        descriptionText.Object.Active = !isHired && !tutorialArrow.Active;
        damageIcon.Object.Active = damageText.Object.Active;
        if ((flags & HeroUpdates.UPDATE_NAME) != 0)
        {
            foreach (var name in nameText)
                TextFuncs.FitWidth(name, Theme.BodySize, EntryRows.TextWidth);
        }
        if ((flags & (HeroUpdates.UPDATE_NAME | HeroUpdates.UPDATE_DAMAGE)) != 0)
            UpdateDescription();
        minimizeButton.Active = maximizeButton.Active = IsFoldingKeyDown;
    }

    protected override string GetDamageText() => GetDamage(_hero.level);

    protected override bool LevelUpHero()
    {
        if (!base.LevelUpHero())
            return false;
        ShowTooltip();
        return true;
    }

    protected override void UpdateSize()
    {
        bool isMaximized = Controllers.heroesController.IsMaximized(_hero);
        Object.Box.Height = isMaximized ? EntryRows.Height : EntryRows.MinimizedHeight;
        maximizedContent.Active = isMaximized;
        minimizedContent.Active = !isMaximized;
        if (isMaximized == _maximized)
            return;
        _maximized = isMaximized;
        EntryListContentController.RebuildLayout(TabButtonType.HeroesTab);
    }

    protected override void UpdateBackgroundColors() =>
        background.Picture = UiPictures.Frame(_mouseOverLevelUpButton ? "row-hover" : "row");

    /// <summary>Jokes are shown in English only. Other languages tell what the first level would do.</summary>
    private void UpdateDescription() => TextFuncs.SetText(
        descriptionText, LanguageManager.IsInEnglish() ? Controllers.heroesController.GetHeroDescription(_hero) : HeroTooltipText.GetDamage(_hero, 1));

    private void PointAtLevelButton()
    {
        _mouseOverLevelUpButton = true;
        ShowTooltip();
    }

    private void LeaveLevelButton()
    {
        _mouseOverLevelUpButton = false;
        Tooltip.Hide(Object);
    }

    private void ShowTooltip() => Tooltip.ShowTooltipDynamic(
        () => Controllers.heroesController.GetHeroName(_hero), () => HeroTooltipText.GetBody(_hero), Object);
}
