/*
 * Draws one group of achievements as a row of stars with either a claim button or a progress bar.
 * SetId fetches the group and makes its stars; after that, events only mark the row as stale, and
 * the next ApplyUpdates redraws it whole. A click on the button collects the waiting reward and
 * announces it to the panel, and the row changes once the collected event has marked it. SetId has
 * to come before any of these events, since OnChanged asks the group.
 */
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Texts;

namespace Client.Panels;

/// <summary>
/// The achievements that count the same thing, as steps with a star each. On a phone their rubies wait here until the
/// player takes them, one step after the other.
/// </summary>
public sealed class AchievementGroupEntryController : EntryController
{
    /// <summary>
    /// Set by SetId and OnChanged, cleared by ApplyUpdates, so several events between two calls
    /// cost one redraw.
    /// </summary>
    private bool _update;
    private Image[] _stars = [];
    private AchievementGroup _group = null!;

    public Label rewardText = null!;

    /// <summary>Souls or damage, which come at once and don't wait to be taken.</summary>
    public Label rewardBesideRubiesText = null!;
    public Label progressText = null!;
    public Label descriptionText = null!;
    public Image icon = null!;
    public Func<Image> starIcon = null!;
    public Picture starSprite = null!;
    public Picture noStarSprite = null!;
    public FramedBar slider = null!;
    public ButtonView claimButton = null!;
    public SceneObject rewards = null!;
    public SceneObject progressBar = null!;
    public SceneObject starHolder = null!;

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        _group = Controllers.achievementsController.GetAchievementGroup(entryId)!;
        icon.Picture = Sprites.GetAchievementGroupIcon(_group.checkFunction);
        _stars = [.. Enumerable.Range(0, _group.numAchievementsInGroup).Select(_ => starIcon())];
        foreach (var star in _stars)
            starHolder.Children.Add(star.Object);
        _update = true;
    }

    public override void ApplyUpdates()
    {
        if (!_update)
            return;
        _update = false;
        uint waiting = _group.GetNextAchievementWithAvailableReward();
        bool isWaiting = waiting != 0;
        // While a reward waits, the stars stop at its step, even if later steps are earned
        // already. With index 1 waiting and three steps earned, reached is 1: one star is lit, and
        // the row offers that step. With nothing waiting, all earned steps count.
        int reached = isWaiting ? _group.GetIndexInGroup(waiting) : _group.GetNumAchievementsInGroupObtained();
        bool isOpen = reached < _stars.Length;

        claimButton.Object.Active = isWaiting;
        // Button and bar exclude each other. Once every step is earned and taken, both are off
        // along with the rewards, and only the stars and the text for completion remain.
        progressBar.Active = !isWaiting && isOpen;
        rewards.Active = isWaiting || isOpen;
        for (int i = 0; i < _stars.Length; i++)
            _stars[i].Picture = i < reached ? starSprite : noStarSprite;
        if (isOpen)
            ShowStep(StaticData.GetData<AchievementData>(isWaiting ? waiting : _group.GetLastUnearnedAchievementId()), isWaiting);
        else
            TextFuncs.SetText(descriptionText, CTexts.complete_excl);
    }

    protected override void OnCreated()
    {
        claimButton.SetText(CTexts.CLAIM).SetCallback(OnClaimClicked);
        AchievementEvents.AchievementUnlocked += OnChanged;
        AchievementEvents.AchievementRewardCollected += OnChanged;
    }

    /// <summary>
    /// The events are static and would otherwise keep a destroyed row alive and go on calling it.
    /// </summary>
    protected override void OnDestroyed()
    {
        AchievementEvents.AchievementUnlocked -= OnChanged;
        AchievementEvents.AchievementRewardCollected -= OnChanged;
    }

    private void ShowStep(AchievementData? step, bool isEarned)
    {
        var achievements = Controllers.achievementsController;
        BigNumber progress = achievements.GetAchievementProgress(step), goal = achievements.GetAchievementGoal(step);
        TextFuncs.SetText(progressText, $"{NumericFuncs.Shorten(progress)}/{NumericFuncs.Shorten(goal)}");
        // Divides as BigNumber and converts only the quotient, so progress and goal themselves
        // needn't fit into a float.
        slider.Value = (float)(progress / goal).ToDouble();
        TextFuncs.SetText(rewardText, RTexts.reward_s_x_.Localize(step?.premiumCurrency ?? 0));
        // Left empty for an earned step, whose souls or damage have come already; only rubies are
        // still to be taken.
        TextFuncs.SetText(rewardBesideRubiesText, step == null || isEarned ? "" : achievements.GetRewardBesideRubies(step));
        TextFuncs.SetText(descriptionText, step == null ? "" : achievements.GetProcessedDescription(step));
    }

    private void OnClaimClicked()
    {
        // Asks the group again at the click instead of relying on what the last redraw showed.
        uint achievement = _group.GetNextAchievementWithAvailableReward();
        Controllers.achievementsController.CollectAchievementReward(achievement);
        AchievementPanelEvents.AchievementRewardCollected(achievement, Stage.Pointer.World);
    }

    /// <summary>
    /// The |= keeps a mark that is already set when an achievement of another group follows before
    /// the redraw.
    /// </summary>
    private void OnChanged(AchievementData achievement) => _update |= _group.IsAchievementInGroup(achievement.id);
}
