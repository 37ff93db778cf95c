/*
 * Keeps a row in step with the mercenary in its slot. ApplyUpdates counts down the quip, then lets
 * UpdateDisplay take the slot's flags from PanelUpdates.mercenaries and redraw what they name, and
 * settles the tooltip last. The other parts of the class draw, speak and act on _merc, which only
 * UpdateDisplay assigns. The public widget fields must be filled before OnCreated, which already
 * uses them.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Panels;

/// <summary>
/// A mercenary: at home, on a quest, back from it, or dead. <see cref="MercenaryUpdates"/> says which parts have changed;
/// what time alone brings is looked at in each frame.
/// </summary>
public sealed partial class MercenaryEntryController : EntryController
{
    public const int IS_ALIVE = 1;
    public const int IS_DEAD = 2;

    /// <summary>
    /// Differs from 0, so that even a quest with less than a second left gets its timer text
    /// written.
    /// </summary>
    private const int NotShown = -1;

    /// <summary>0 until somebody has looked.</summary>
    private int _status;
    /// <summary>
    /// Stays true for a finished quest whose reward is still waiting; the collect button depends on
    /// that.
    /// </summary>
    private bool _isQuestActive;
    private long _secondsRemainingInQuest = NotShown;
    private long _secondOfQuestText;
    /// <summary>
    /// Tells one mercenary in the slot from the next, since the id of the row stays the same.
    /// </summary>
    private double _lastMercCreateTime;
    private MercenaryModel? _merc;

    public Image background = null!;
    public Image avatar = null!;
    public SceneObject tombstone = null!;
    public FramedBar progressBar = null!;
    public Label nameText = null!;
    public Label levelText = null!;
    public Label rarityText = null!;
    public Label buffText = null!;
    public Label topLabelText = null!;
    public Label bottomLabelText = null!;
    public Label timerText = null!;
    public SceneObject portrait = null!;
    public ButtonView questButton = null!;
    public ButtonView collectButton = null!;
    public ButtonView reviveButton = null!;
    public ButtonView buryButton = null!;
    public ButtonView labelMaker = null!;
    public ButtonView candyCane = null!;
    public CloseButtonController dismissButton = null!;
    public QuestRewardIconController rewardIcon = null!;
    public LevelUpAnimationController levelUpAnimationController = null!;

    private static MercenaryController Mercenaries => Controllers.mercenaryController;

    /// <summary>Where a game controller enters the row: what there is to do, or who it is.</summary>
    public SceneObject FirstStop =>
        questButton.Object.IsActiveInScene ? questButton.Object : collectButton.Object.IsActiveInScene ? collectButton.Object : portrait;

    public override void ApplyUpdates()
    {
        UpdateQuip(Time.Delta);
        UpdateDisplay();
        UpdateTooltip();
    }

    protected override void OnCreated()
    {
        HideQuip();
        levelUpAnimationController.Hide();
        SetupTooltips();
        SetupButtons();
    }

    private void UpdateDisplay()
    {
        // The flags are copied and cleared before any work, so one raised during this pass is kept
        // for the next. They are used up even if the slot turns out to be empty.
        int flags = PanelUpdates.mercenaries.GetUpdates((int)id);
        PanelUpdates.mercenaries.ClearUpdates((int)id);
        // Empties the row. Unless UPDATE_MERC_IN_SLOT comes along with it, the method returns
        // early below, until that flag arrives.
        if (Has(MercenaryUpdates.REFRESH_MERCENARY))
            (_merc, _status, _isQuestActive) = (null, 0, false);
        if (Has(MercenaryUpdates.UPDATE_BUTTON_TEXT))
            UpdateButtonTexts();
        // Status 0 and NotShown force a full redraw. Without them a dead mercenary that follows a
        // dead one would still have status 2, and UpdateStatus would leave the old one's last
        // words standing.
        if (Has(MercenaryUpdates.UPDATE_MERC_IN_SLOT))
            (_merc, _status, _secondsRemainingInQuest) = (Mercenaries.GetMercenaryByCreationIndex(id), 0, NotShown);
        if (_merc is not { } merc)
        {
            HideQuip();
            return;
        }
        // A newcomer doesn't say what the last one had to say.
        if (merc.createTime != _lastMercCreateTime)
        {
            _lastMercCreateTime = merc.createTime;
            HideQuip();
        }

        if (Has(MercenaryUpdates.UPDATE_LABEL_MAKERS))
            labelMaker.Object.Active = Controllers.userDataController.GetNumLabelMakers() > 0;
        if (Has(MercenaryUpdates.UPDATE_MERC_IN_SLOT))
            UpdateLooks(merc);
        if (Has(MercenaryUpdates.UPDATE_MERC_IN_SLOT | MercenaryUpdates.UPDATE_MERC_MORTAL_STATUS))
            TextFuncs.SetText(buffText, Mercenaries.GetStatsDescriptionText(merc));
        // Runs before the quest, collect and candy cane lines, which read the _status it sets.
        UpdateStatus(merc);
        if (Has(MercenaryUpdates.UPDATE_MERC_NAME))
            UpdateName(merc);
        if (Has(MercenaryUpdates.UPDATE_MERC_LEVEL))
            TextFuncs.SetText(levelText, Mercenaries.GetLevelTitle(merc));
        // Nearly everything changes the gold that a quest brings, even time, so it is told anew each second.
        long second = ServerTimeKeeper.instance.timestamp / 1000;
        if (Has(MercenaryUpdates.UPDATE_MERC_QUEST_STATUS | MercenaryUpdates.UPDATE_MERC_MORTAL_STATUS) || second != _secondOfQuestText)
            UpdateQuest(merc);
        _secondOfQuestText = second;
        // Asked in each frame, because a quest runs out without raising a flag.
        collectButton.Object.Active = _isQuestActive && Mercenaries.HasFinishedQuest(merc);
        candyCane.Object.Active = _status == IS_DEAD && Controllers.userDataController.GetNumCandyCanes() > 0;
        // Has to follow the HideQuip for newcomers above, which would otherwise close a greeting
        // at once.
        ShowQuipFor(flags);
        if (Has(MercenaryUpdates.SHOW_LEVEL_UP_ANIM))
        {
            levelUpAnimationController.Play(1);
            AudioEvents.PlaySFX(SoundIds.LevelUp);
        }
        // The keys are read only when this flag comes; MercenaryHeaderController asks for it when
        // a modifier is pressed or released.
        if (Has(MercenaryUpdates.UPDATE_DISMISS_OPTION) && Platform.IsDesktopDisplay())
            dismissButton.Object.Active =
                InputChecker.isControlDown || InputChecker.isShiftDown || InputChecker.isZDown || ControllerInput.IsHeld(ControllerAction.Modifier);
        UpdateProgress(merc);

        // True if at least one of the given bits is set: flags 6 (110) and anyOf 3 (011) share the
        // middle bit, flags 4 (100) and anyOf 3 share none.
        bool Has(int anyOf) => (flags & anyOf) != 0;
    }
}
