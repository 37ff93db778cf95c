/*
 * Runs one place in the list of ancients, from finding its ancient to buying levels. ApplyUpdates
 * drives it: it looks up the ancient if the place is stale, gathers the flags queued for that
 * ancient, adds the cost if the V key has changed, and passes all to UpdateDisplay, which redraws
 * the parts concerned. A purchase uses the _levelIncrement of the last redraw, so price and click
 * agree. Desktop rows fold and have tooltips under the pointer; phone rows explain themselves on a
 * tap.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>
/// A row of the ancients. It stands for a place in the list: which ancient that is hangs on the order that the player
/// wants. <see cref="AncientUpdates"/> says what to redraw.
/// </summary>
public sealed partial class AncientEntryController : EntryController
{
    /// <summary>
    /// Worked out in UpdateDisplay, then used for the price, the button's text and the click.
    /// </summary>
    private BigNumber _levelIncrement;
    private bool _isDesktop;
    /// <summary>
    /// True at first, so the first ApplyUpdates finds the ancient and draws everything.
    /// </summary>
    private bool _refreshAncient = true;
    /// <summary>
    /// The state of the V key at the last look. ApplyUpdates compares it with the present one to
    /// redraw the cost only when the key goes down or up.
    /// </summary>
    private bool _vKeyStatus;

    /// <summary>Null while the player has none for this place.</summary>
    private AncientModel? _model;
    private LevelUpAnimationController? _levelUpAnimController;

    public Label ancientDescription = null!;

    // Each of the row's two forms has texts of its own.
    public Label[] nameTexts = [];
    public Label[] levelTexts = [];
    public Image[] icons = [];
    public Image[] backgrounds = [];

    /// <summary>The hero soul beside the price.</summary>
    public SceneObject buttonIcon = null!;
    public SceneObject maximizedDisplay = null!;
    public SceneObject minimizedDisplay = null!;
    public SceneObject maximizeButton = null!;
    public SceneObject minimizeButton = null!;
    public SceneObject levelUpAnimationHolder = null!;
    public Func<LevelUpAnimationController> levelUpAnimationPrefab = null!;
    public LevelUpButtonView levelUpButton = null!;

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        // The button gets the place in the list, not the id of the ancient.
        levelUpButton.entryId = entryId;
        _refreshAncient = true;
    }

    public override void ApplyUpdates()
    {
        int flags = 0;
        if (_refreshAncient)
        {
            FindAncient();
            // Another ancient may stand here now, so nothing drawn before can be kept.
            flags = AncientUpdates.UPDATE_ALL;
        }
        // An empty place stops here, as everything below needs a model. It is looked up again only
        // after _refreshAncient is set.
        if (_model == null)
            return;
        // Updates are queued under the ancient's id, while id is the place: the ancient at place 3
        // may well have another number.
        flags |= PanelUpdates.ancients.GetUpdates((int)_model.id);
        PanelUpdates.ancients.ClearUpdates((int)_model.id);
        if (_vKeyStatus != LevelInputs.ancientLevelInputs.isVKeyDown)
        {
            // The two states differ, so flipping the old one makes it equal to the new one.
            _vKeyStatus = !_vKeyStatus;
            flags |= AncientUpdates.UPDATE_COST;
        }
        if (flags != 0)
            UpdateDisplay(_model.id, flags);
        if (_isDesktop)
            minimizeButton.Active = maximizeButton.Active = HeroEntryController.IsFoldingKeyDown;
    }

    protected override void OnCreated()
    {
        _isDesktop = Platform.IsDesktopDisplay();
        UserDataEvents.ToggleSortAncientsById += OnOrderChanged;
        levelUpButton.SetLevelUpCallback(OnClickLevelUp);
        if (_isDesktop)
            SetupDesktop();
        else
            SetupPhone();
    }

    /// <summary>
    /// A phone row looks up its ancient and redraws in full after it was disabled. The |= leaves a
    /// mark that is already set, also on desktop.
    /// </summary>
    protected override void OnDisabled() => _refreshAncient |= !_isDesktop;

    protected override void OnDestroyed() => UserDataEvents.ToggleSortAncientsById -= OnOrderChanged;

    private void SetupDesktop()
    {
        ExplainAtPointer();
        // The lambdas read _model at the click, so they may be added before any ancient is known.
        EntryRows.SetupFoldingButton(minimizeButton, () => Controllers.ancientsController.MinimizeAncient(_model!));
        EntryRows.SetupFoldingButton(maximizeButton, () => Controllers.ancientsController.MaximizeAncient(_model!));
    }

    /// <summary>A tap anywhere beside the button explains the ancient.</summary>
    private void SetupPhone()
    {
        // Icons would otherwise catch the tap before the background, which has the handler.
        foreach (var icon in icons)
            icon.IsHitTarget = false;
        foreach (var background in backgrounds)
            background.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => ShowTooltip());
        levelUpButton.EnableLongPressLeveling();
    }

    private void FindAncient()
    {
        _refreshAncient = false;
        var ancients = Controllers.ancientsController;
        // Places count from 1. By name the lookup takes an index from 0, so place 3 asks for index
        // 2; by purchase it takes the place as it is.
        uint ancientId = Controllers.settingsController.IsSortAncientByNameEnabled()
            ? ancients.GetAncientIdAtIndex(id - 1, sortByName: true)
            : ancients.GetAncientIDByOrderOfPurchase((int)id);
        // An id of 0 means that this place has no ancient; the row then drops its model and
        // pictures.
        _model = ancientId == 0 ? null : ancients.GetAncient(ancientId);
        foreach (var icon in icons)
            icon.Picture = _model == null ? null : Sprites.GetAncient(_model);
    }

    private void UpdateDisplay(uint ancientId, int flags)
    {
        var ancients = Controllers.ancientsController;
        // Comes first because all steps below read _model.
        if (Has(AncientUpdates.REFRESH_ANCIENT))
            _model = ancients.GetAncient(ancientId);
        // Worked out on every redraw, whatever the flags, since a click on the button buys this
        // number.
        _levelIncrement = ancients.GetLevelPurchaseQuantity(_model!, 0);
        if (Has(AncientUpdates.UPDATE_NAME))
            UpdateName(ancients.GetAncientName(_model!));
        if (Has(AncientUpdates.UPDATE_LEVEL))
            UpdateLevel(_model!);
        if (Has(AncientUpdates.UPDATE_COST))
            UpdateCost(_model!);
        if (_isDesktop && Has(AncientUpdates.UPDATE_SIZE))
            UpdateSize(ancients.IsMaximized(_model!));

        // True if any bit is shared, so UPDATE_ALL needs no case of its own.
        bool Has(int flag) => (flags & flag) != 0;
    }

    private void UpdateName(string name)
    {
        foreach (var text in nameTexts)
            TextFuncs.SetText(text, name);
    }

    private void UpdateLevel(AncientModel ancient)
    {
        TextFuncs.SetText(ancientDescription, Controllers.ancientsController.GetProcessedEffectDescription(ancient));
        bool hasRelics = Controllers.ancientsController.GetLevelFromItems(ancient) > 0;
        // The number is the ancient's own level; the star only tells that items add to it.
        string level = LTexts.LVL_ + NumericFuncs.Shorten(ancient.level) + (hasRelics ? "  (*)" : "");
        foreach (var text in levelTexts)
            TextFuncs.SetText(text, level);
    }

    private void UpdateCost(AncientModel ancient)
    {
        var ancients = Controllers.ancientsController;
        var souls = Controllers.heroSoulsController.GetCurrentHeroSouls();
        // The price is that of all levels up to the target, not of the next one alone.
        var target = Controllers.levelUpController.GetTargetLevelForAncient(ancient, _levelIncrement);
        var cost = ancients.GetCostUpToLevel(ancient, target);
        // At the highest level the button is off, the soul and the price vanish, and the text says
        // so. This case comes before the V key in each choice below.
        bool canGrow = ancient.level < ancients.GetEffectiveMaxLevel(ancient);

        levelUpButton.Toggle(canGrow && Controllers.levelUpController.CanLevelUpAncient(ancient, _levelIncrement));
        buttonIcon.Active = canGrow;
        levelUpButton.ShowCostTooHigh(_isDesktop && canGrow && !_vKeyStatus && cost > souls);
        levelUpButton.SetCostText(!canGrow ? "" : _vKeyStatus ? VTexts.VALUE : NumericFuncs.Shorten(cost));
        // The first case that fits wins. With the V key up, an increment of 1 reads as a plain
        // level-up; an increment of 25 names the target level if the setting for nth levels is on,
        // and otherwise reads x25.
        levelUpButton.SetText(
            !canGrow ? MTexts.MAX
            : _vKeyStatus ? ETexts.ENTER
            : _levelIncrement == 1 ? LTexts.LVL_UP
            : Controllers.settingsController.IsLevelToNthEnabled() ? TTexts.to_lvl_s.Localize(NumericFuncs.Shorten(target))
            : "x" + _levelIncrement);
    }

    private void UpdateSize(bool isMaximized)
    {
        Object.Box.Height = isMaximized ? EntryRows.Height : EntryRows.MinimizedHeight;
        maximizedDisplay.Active = isMaximized;
        minimizedDisplay.Active = !isMaximized;
        // The row's height has changed, so the list has to place the rows anew.
        EntryListContentController.RebuildLayout(TabButtonType.AncientsTab);
    }

    private void OnClickLevelUp()
    {
        // With the V key down the popup takes over the purchase and gets ShowLevelUp as a
        // callback. Otherwise the effects follow only if the purchase succeeds.
        if (LevelInputs.ancientLevelInputs.isVKeyDown)
            Popup.ShowAncientLevelPopup(_model!, ShowLevelUp);
        else if (Controllers.levelUpController.LevelUpAncient(_model!, _levelIncrement, ignoreNthLevelSetting: false))
        {
            // Opens the tooltip again, as its text was made for the level before the purchase.
            ShowTooltip();
            ShowLevelUp();
        }
    }

    private void ShowLevelUp()
    {
        // The animation is built at the first level-up and then reused, so rows that never level
        // up don't carry one.
        if (_levelUpAnimController == null)
        {
            _levelUpAnimController = levelUpAnimationPrefab();
            levelUpAnimationHolder.Children.Add(_levelUpAnimController.Object);
        }
        _levelUpAnimController.Play(1);
        AudioEvents.PlaySFX(SoundIds.LevelUp);
    }

    /// <summary>
    /// Ignores the argument: FindAncient asks the settings for the order at the next ApplyUpdates.
    /// </summary>
    private void OnOrderChanged(bool isByName) => _refreshAncient = true;
}
