/*
 * Shows the current zone's name, its progress and its remaining time. The event handlers only set
 * bits in _updateFlags; OnUpdate then redraws the marked parts from the game's current zone and
 * clears the bits. Several events between two updates therefore cost one redraw. The labels, icons
 * and bars are optional, and most uses allow for a missing one.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Screen;

/// <summary>The zone's name, how many of its monsters are beaten, and the time left for its boss.</summary>
public sealed partial class ZoneInfoUIController : Component
{
    /// <summary>
    /// The three values are separate bits, so that they can be joined and tested one by one: a
    /// changed zone without a timer sets 1 | 4 = 5.
    /// </summary>
    private const int UPDATE_ZONE_LEVEL = 1;
    private const int UPDATE_ZONE_TIMER = 2;
    private const int UPDATE_ZONE_PROGRESS = 4;

    /// <summary>What the heights of zones do to monsters is worth an explanation from here on.</summary>
    private const int FirstExplainedHeight = 500;

    /// <summary>
    /// Zero means that nothing has changed, so nothing is drawn before the first event.
    /// </summary>
    private int _updateFlags;

    public Label? nameText;
    public NumberLabel? progressText;
    public NumberLabel? timerText;

    /// <summary>The word behind the seconds.</summary>
    public Label? timerUnit;
    public Image? timerIcon;
    public Image? monsterIcon;
    public HelpButtonView? helpButton;
    public SceneObject? zoneInfoAttention;

    /// <summary>The bars show the same as the texts, at a glance. Only one of the two is there at a time.</summary>
    public FramedBar? progressBar;
    public FramedBar? timerBar;

    protected override void OnStarted()
    {
        // These events do not belong to this component and can outlive it, so each subscription
        // needs its counterpart in OnDestroyed.
        ZoneEvents.ZoneChanged += OnZoneChanged;
        ZoneEvents.ZoneTimerUpdated += OnZoneTimerUpdated;
        ZoneEvents.ZoneProgressUpdated += OnZoneProgressUpdated;
        GameEvents.LanguageChanged += OnLanguageChanged;
        helpButton?.SetTooltipCallbacks(GetZoneInfoBody, GetZoneInfoHeader);
    }

    protected override void OnDestroyed()
    {
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        ZoneEvents.ZoneTimerUpdated -= OnZoneTimerUpdated;
        ZoneEvents.ZoneProgressUpdated -= OnZoneProgressUpdated;
        GameEvents.LanguageChanged -= OnLanguageChanged;
    }

    protected override void OnUpdate()
    {
        if (_updateFlags == 0)
            return;
        var zone = Game.Instance.currentZone;
        // A zone above the highest finished one still has progress to make; one at or below it is
        // shown as complete.
        bool isNew = zone.level > Controllers.userDataController.GetHighestFinishedZone();
        // The icon depends on the kind of zone and on whether it is finished, so either bit
        // refreshes it.
        if ((_updateFlags & (UPDATE_ZONE_LEVEL | UPDATE_ZONE_PROGRESS)) != 0)
            monsterIcon?.Enabled = zone.isNormalZone && (!Platform.IsMobileDisplay() || isNew);
        // The zone must come before the progress. ShowZone turns the progress bar on for each zone
        // without a timer, and ShowProgress may then turn it off again; the other way round, that
        // decision would be lost.
        if ((_updateFlags & UPDATE_ZONE_LEVEL) != 0)
            ShowZone(zone);
        if ((_updateFlags & UPDATE_ZONE_PROGRESS) != 0)
            ShowProgress(zone, isNew);
        if ((_updateFlags & UPDATE_ZONE_TIMER) != 0)
            ShowTimer(zone);
        _updateFlags = 0;
    }

    private static bool HasTimer(ZoneModel zone) => Controllers.zoneController.IsBossZone(zone) || Controllers.zoneController.IsSpecialZone(zone);

    private void ShowZone(ZoneModel zone)
    {
        // On a mobile display the name always shows; elsewhere it gives way in zones that are not
        // normal.
        nameText?.Enabled = Platform.IsMobileDisplay() || zone.isNormalZone;
        if (nameText is { Enabled: true })
            TextFuncs.SetText(nameText, Controllers.zoneController.GetFullName(zone));
        bool hasTimer = HasTimer(zone);
        timerText?.Enabled = hasTimer;
        timerUnit?.Enabled = hasTimer;
        timerIcon?.Enabled = hasTimer;
        timerBar?.Object.Active = hasTimer;
        progressBar?.Object.Active = !hasTimer;
        if (helpButton == null)
            return;
        // The badge needs both the visible button and the old life formula, the same condition
        // that adds the warning to the tooltip's body.
        helpButton.Object.Active = zone.isNormalZone && zone.height >= FirstExplainedHeight;
        zoneInfoAttention?.Active = helpButton.Object.Active && Controllers.userDataController.UseOldMonsterLifeFormula();
    }

    private void ShowProgress(ZoneModel zone, bool isNew)
    {
        var zones = Controllers.zoneController;
        // And binds tighter than or: away from mobile displays each normal zone shows its count,
        // while on them only a new zone does that is neither a boss nor a sub-boss zone.
        bool isShown = zone.isNormalZone
            && (!Platform.IsMobileDisplay() || isNew && !zones.IsBossZone(zone) && !zones.IsSubBossZone(zone));
        progressText?.Enabled = isShown;
        progressBar?.Object.Active = isShown && !HasTimer(zone);
        if (!isShown)
            return;
        int goal = zones.GetProgressGoal(zone);
        // A finished zone reads goal/goal whatever its own progress says, and surplus progress is
        // cut off: 12 of 10 is shown as 10/10.
        int done = isNew ? Math.Min(zone.progress, goal) : goal;
        progressText?.SetText($"{done}/{goal}");
        // The cast comes before the division, as whole numbers would turn 3/10 into 0 instead of
        // 0.3.
        progressBar?.Value = (float)done / goal;
    }

    private void ShowTimer(ZoneModel zone)
    {
        timerText?.SetNumber(zone.timeLeft, "0.0");
        TextFuncs.SetText(timerUnit, STexts.sec);
        // The bar shows the share that is left, so it empties as time runs out: 15 of 30 seconds
        // gives 0.5.
        timerBar?.Value = zone.timeLeft / Controllers.zoneController.GetFightTime(zone);
    }

    /// <summary>
    /// A plain assignment is enough here, because it sets all three bits and so cannot lose one
    /// that is waiting.
    /// </summary>
    private void OnLanguageChanged(string language) => _updateFlags = UPDATE_ZONE_LEVEL | UPDATE_ZONE_TIMER | UPDATE_ZONE_PROGRESS;
    /// <summary>
    /// The timer is drawn on entry only where the zone has one, without waiting for its first timer
    /// event.
    /// </summary>
    private void OnZoneChanged(ZoneModel zone) => _updateFlags |= UPDATE_ZONE_LEVEL | UPDATE_ZONE_PROGRESS | (HasTimer(zone) ? UPDATE_ZONE_TIMER : 0);
    private void OnZoneTimerUpdated(ZoneModel zone) => _updateFlags |= UPDATE_ZONE_TIMER;
    private void OnZoneProgressUpdated(ZoneModel zone) => _updateFlags |= UPDATE_ZONE_PROGRESS;
}
