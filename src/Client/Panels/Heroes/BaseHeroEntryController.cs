using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

/// <summary>
/// A hero in the list of heroes: who it is, what it does, and the buttons that buy its levels and upgrades.
/// <see cref="HeroUpdates"/> says which parts have changed; the other half of this class redraws them.
/// </summary>
public abstract partial class BaseHeroEntryController : EntryController
{
    private readonly List<UpgradeButtonController> _upgrades = [];
    private EntryContentEnabler _contentEnabler = null!;
    private AutoclickTarget _autoclickTarget = null!;
    private LevelUpAnimationController? _levelUpAnimController;

    // Texts and pictures that may stand in several places of a layout, or in none.
    public Label[] nameText = [];
    public Label[] levelText = [];
    public Label[] gildedLevelText = [];
    public Image[] portraits = [];
    public Shape portraitGround = null!;
    public Graphic[] normalGraphics = [];
    public Graphic[] gildedGraphics = [];

    public Label damageText = null!;

    /// <summary>Gives the hero's present when it has one.</summary>
    public Image clickablePortrait = null!;
    public LevelUpButtonView levelButton = null!;
    public SceneObject upgradeButtonContainer = null!;
    public Func<UpgradeButtonController> upgradeButton = UpgradeButtonTemplate.Build;

    /// <summary>Filled by the flash of <see cref="levelUpAnimationPrefab"/>.</summary>
    public SceneObject levelUpAnimHolder = null!;
    public Func<LevelUpAnimationController> levelUpAnimationPrefab = null!;

    /// <summary>Shows a new player what to press first.</summary>
    public SceneObject tutorialArrow = null!;

    /// <summary>An autoclicker that works for this hero stands here.</summary>
    public SceneObject autoclickerPositioner = null!;

    /// <summary>Portraits are rendered for this size.</summary>
    public float portraitWidth = 54;

    protected HeroModel _hero { get; private set; } = null!;

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        _hero = Controllers.heroesController.GetHero(entryId);
        levelButton.entryId = entryId;
    }

    public override void ApplyUpdates()
    {
        // What changes out of view is drawn when it comes back.
        if (!_contentEnabler.IsContentVisible())
            return;
        UpdateBackgroundColors();
        if (_looksUnknown != IsUnknown(_hero))
            UpdatePortrait();
        _levelIncrement = Controllers.levelUpController.GetHeroLevelIncrement();
        int flags = PanelUpdates.heroes.GetUpdates((int)id);
        if (!_isDrawn)
        {
            _isDrawn = true;
            flags = HeroUpdates.UPDATE_ALL;
            AddUpgradeButtons();
        }
        if (flags == 0)
            return;
        PanelUpdates.heroes.ClearUpdates((int)id);
        UpdateDisplay(flags);
    }

    /// <summary>Buys as many levels as the chosen step says.</summary>
    /// <returns>Whether any were bought.</returns>
    protected virtual bool LevelUpHero()
    {
        if (!Controllers.levelUpController.LevelUpHero(_hero, _levelIncrement))
            return false;
        if (tutorialArrow.Active)
            Controllers.userDataController.IncrementTutorialArrowCount();
        tutorialArrow.Active = false;
        _levelUpAnimController ??= AddLevelUpAnimation();
        _levelUpAnimController.Play(Controllers.levelUpController.GetCurrentHeroLevelUpType());
        AudioEvents.PlaySFX(SoundIds.LevelUp);
        return true;
    }

    /// <summary>Only rows that can be folded have two sizes.</summary>
    protected virtual void UpdateSize() { }

    /// <summary>In every frame, for looks that no flag tells of.</summary>
    protected virtual void UpdateBackgroundColors() { }

    protected void AddAutoclicker() => Controllers.autoClickController.AddAutoclickerToHero(id);

    /// <summary>For a hidden row this waits until it is first shown, so heroes that are far away cost next to nothing.</summary>
    protected override void OnCreated()
    {
        _contentEnabler = Object.Require<EntryContentEnabler>();
        tutorialArrow.Active = false;
        clickablePortrait.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => OnClickPortrait()).Enabled = clickablePortrait.IsHitTarget;
        levelButton.SetLevelUpCallback(OnClickLevelUp);
        if (Platform.IsMobileDisplay())
            levelButton.EnableLongPressLeveling();

        _autoclickTarget = levelButton.Object.Add(new AutoclickTarget { isTargetForHero = true })
            .SetHolder(autoclickerPositioner)
            .SetAddCallback(AddAutoclicker)
            .SetRemoveCallback(() => Controllers.autoClickController.RemoveAutoclickerFromHero(id));
    }

    protected virtual void OnClickPortrait() => Controllers.heroesController.ClaimOrangefishRewarded(_hero);

    private void OnClickLevelUp()
    {
        if (AutoclickerSelector.isPlacingAutoclicker)
            AddAutoclicker();
        else
            LevelUpHero();
    }

    private LevelUpAnimationController AddLevelUpAnimation()
    {
        var animation = levelUpAnimationPrefab();
        levelUpAnimHolder.Children.Add(animation.Object);
        return animation;
    }

    private void AddUpgradeButtons()
    {
        UpgradeData? before = null;
        foreach (var upgrade in Controllers.upgradesController.GetUpgradesForHeroWithID(id))
        {
            var button = upgradeButton();
            upgradeButtonContainer.Children.Add(button.Object);
            button.indexInList = _upgrades.Count;
            button.SetUpgrade(upgrade, before);
            _upgrades.Add(button);
            before = upgrade;
        }
    }
}
