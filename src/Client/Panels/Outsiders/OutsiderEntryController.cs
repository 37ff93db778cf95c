/*
 * Shows one outsider of the list and spends ancient souls on its levels. SetId binds the entry to
 * its data and model and draws everything; after that ApplyUpdates redraws just the parts whose
 * flags were raised for this id. UpdateCost fetches how many levels one click buys and keeps the
 * number in _levelIncrement, which OnButtonClick then spends and the animations read. So a change
 * to the increment reaches a click only through a cost update.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>An outsider: who it is, what it does, and the button that feeds it ancient souls.</summary>
public sealed class OutsiderEntryController : EntryController
{
    private const int WaysToGrow = 5;

    private uint _levelIncrement;

    /// <summary>Which of the ways the last single level was shown in, from 1.</summary>
    private int _levelAlt;
    private OutsiderData _outsiderData = null!;
    private OutsiderModel _model = null!;

    public Label outsiderName = null!;
    public Label? outsiderTitle;
    public Label outsiderLevel = null!;
    public Label outsiderDescription = null!;
    public Image? background;
    public Image icon = null!;
    public LevelUpButtonView button = null!;

    /// <summary>The ancient soul beside the price.</summary>
    public SceneObject buttonIcon = null!;
    public SceneObject levelUpAnimationHolder = null!;

    // The first for the desktop, the other for phones.
    public Func<OutsiderLevelUpAnimationController>? outsiderLevelUpAnimationPrefab;
    public OutsiderLevelUpAnimationControllerMobile? mobileLevelUpAnimationController;

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        _outsiderData = StaticData.GetData<OutsiderData>(entryId)!;
        _model = Controllers.outsidersController.GetOutsider(entryId);
        icon.Picture = Sprites.GetOutsider(_model);
        button.entryId = entryId;
        UpdateDisplay(OutsiderUpdates.UPDATE_ALL);
    }

    public override void ApplyUpdates()
    {
        int flags = PanelUpdates.outsiders.GetUpdates((int)id);
        if (flags == 0)
            return;
        // Cleared before drawing, so a flag raised while drawing stays for the next call.
        PanelUpdates.outsiders.ClearUpdates((int)id);
        UpdateDisplay(flags);
    }

    public void OnButtonClick()
    {
        if (!Controllers.levelUpController.LevelUpOutsider(_model, _levelIncrement))
            return;
        if (outsiderLevelUpAnimationPrefab != null)
            ShowGrowing(outsiderLevelUpAnimationPrefab());
        else
            mobileLevelUpAnimationController?.OnLevelUp(_levelIncrement);
        // Shown anew, since the effect and the next level it describes have changed.
        ShowTooltip();
    }

    protected override void OnCreated()
    {
        button.SetCallback(OnButtonClick);
        // With a mouse, hovering over the button shows the tooltip; on phones a tap on the row
        // does, as there is no hover.
        if (Platform.IsDesktopDisplay())
            button.AddListener(UIEventType.MouseEnter, _ => ShowTooltip()).AddListener(UIEventType.MouseExit, _ => OutsiderTooltip.Hide(null));
        else
            background?.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => ShowTooltip());
    }

    private void UpdateDisplay(int flags)
    {
        // Goes first, because the level and the cost below are read from the model.
        if (Has(OutsiderUpdates.REFRESH_OUTSIDER))
            _model = Controllers.outsidersController.GetOutsider(id);
        if (Has(OutsiderUpdates.UPDATE_NAME))
        {
            TextFuncs.SetText(outsiderName, StringFuncs.Localize(_outsiderData.name));
            TextFuncs.SetText(outsiderTitle, StringFuncs.Localize(_outsiderData.title));
        }
        if (Has(OutsiderUpdates.UPDATE_LEVEL))
        {
            TextFuncs.SetText(outsiderLevel, LTexts.lvl_s.Localize(_model.level));
            TextFuncs.SetText(outsiderDescription, Controllers.outsidersController.GetProcessedEffectDescription(_model));
        }
        if (Has(OutsiderUpdates.UPDATE_COST))
            UpdateCost();

        bool Has(int flag) => (flags & flag) != 0;
    }

    private void UpdateCost()
    {
        var outsiders = Controllers.outsidersController;
        var levelUps = Controllers.levelUpController;
        _levelIncrement = levelUps.GetOutsiderLevelIncrement();
        double souls = Controllers.ancientSoulsController.GetCurrentAncientSouls();
        var target = levelUps.GetTargetLevelForOutsider(_model, _levelIncrement);
        var cost = outsiders.GetUpgradeCostForLevel(_model, target);
        bool isDesktop = Platform.IsDesktopDisplay(), canGrow = _model.level < outsiders.GetEffectiveMaxLevel(_model);
        bool isMax = isDesktop && levelUps.IsOutsiderMaxLevelToggled();

        // The switch looks at the plain upgrade cost, not at the cost up to the target. With 5
        // souls, an upgrade at 3 and a target at 12, the button stays live, and on the desktop
        // with an increment above 1 the cost is marked as too high.
        button.Toggle(canGrow && outsiders.GetUpgradeCost(_model) <= souls);
        buttonIcon.Active = canGrow;
        button.ShowCostTooHigh(isDesktop && canGrow && (isMax || _levelIncrement > 1) && cost > souls);
        string price = !canGrow ? "" : isMax ? MTexts.MAX : NumericFuncs.Shorten(cost);
        button.SetCostText(isDesktop && price.Length > 0 ? "x" + price : price);
        // The order of the cases matters: no room to grow or max mode wins, then an increment
        // below 2, and only then the level to be reached or the number of levels, as the player's
        // setting has it.
        button.SetText(
            !canGrow || isMax ? MTexts.MAX
            : _levelIncrement < 2 ? FTexts.FEED
            : Controllers.settingsController.IsLevelToNthEnabled() ? TTexts.to_lvl_s.Localize(NumericFuncs.Shorten(target))
            : "x" + NumericFuncs.Shorten(_levelIncrement));
    }

    private void ShowGrowing(OutsiderLevelUpAnimationController flash)
    {
        AudioEvents.PlaySFX(SoundIds.LevelUp);
        levelUpAnimationHolder.Children.Add(flash.Object);
        // Cycles through the ways: 0 % 5 + 1 = 1 at first, then 2 up to 5, and 5 % 5 + 1 = 1
        // again. Buying several levels leaves the cycle where it is.
        if (_levelIncrement == 1)
            flash.Play(_levelAlt = _levelAlt % WaysToGrow + 1);
        else
            flash.PlayMulti();
    }

    private void ShowTooltip()
    {
        var outsiders = Controllers.outsidersController;
        string next = _model.level < outsiders.GetEffectiveMaxLevel(_model) ? NTexts.next_level_ + outsiders.GetNextLevelEffectDescription(_model) : "";
        // A maxLevel of 0 means no limit. This is the limit in the data, while the line above goes
        // by the effective one.
        string most = _outsiderData.maxLevel > 0 ? MTexts.maximum_level_ + NumberText.Of(_outsiderData.maxLevel) : NTexts.no_maximum_level;
        string effect = TextManager.Colorize(outsiders.GetProcessedEffectDescription(_model), "#00F462");
        OutsiderTooltip.ShowTooltip(StringFuncs.Localize(_outsiderData.name), $"{effect}\n\n{next}\n\n{most}", Object);
    }
}
