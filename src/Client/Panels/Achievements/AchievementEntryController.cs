/*
 * Shows one achievement as an icon with a tooltip and, where the widgets are given, a badge with
 * its rubies. OnCreated hooks up the tooltip with handlers that read the achievement only when the
 * pointer enters, so SetId may run later, but must have run before the first hover. SetId draws
 * what stays fixed, while colour and badge follow ApplyUpdates, which acts on the flags queued for
 * this id.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Panels;

/// <summary>The icon of an achievement: in colour once it is earned.</summary>
public sealed class AchievementEntryController : EntryController
{
    public static readonly SKColor GRAY = new(94, 94, 94);

    /// <summary>The colour of achievements that promise rubies, a little brighter than that of others.</summary>
    public static readonly SKColor REWARD_GRAY = new(122, 122, 122);

    private AchievementData _achievementData = null!;

    public Image icon = null!;
    public SceneObject? rewardBadge;
    public Label? rewardQuantity;

    public override void SetId(uint entryId)
    {
        base.SetId(entryId);
        _achievementData = StaticData.GetData<AchievementData>(entryId)!;
        icon.Picture = Sprites.GetAchievementIcon(_achievementData);
        TextFuncs.SetText(rewardQuantity, _achievementData.premiumCurrency.ToString());
        UpdateStatus();
    }

    public override void ApplyUpdates()
    {
        int flags = PanelUpdates.achievements.GetUpdates((int)id);
        if (flags <= 0)
            return;
        // Clears the whole set of flags before looking at one bit, so a change of another kind is
        // used up here without a redraw.
        PanelUpdates.achievements.ClearUpdates((int)id);
        if ((flags & AchievementUpdates.UPDATE_ACHIEVEMENT_STATUS) != 0)
            UpdateStatus();
    }

    protected override void OnCreated()
    {
        var pointer = icon.Object.GetOrAdd<UIEventHandler>();
        pointer.IsWorthReading = true;
        pointer
            .AddListener(UIEventType.MouseEnter, _ => Tooltip.ShowTooltip(
                StringFuncs.Localize(_achievementData.name), Controllers.achievementsController.GetAchievementTooltipText(_achievementData), Object))
            .AddListener(UIEventType.MouseExit, _ => Tooltip.Hide(Object));
    }

    private void UpdateStatus()
    {
        bool isEarned = Controllers.achievementsController.HasAchievement(id);
        // Being earned wins over the promise of rubies. An unearned achievement with
        // desktopRewarded set but 0 rubies gets the brighter gray and still no badge, as the badge
        // also needs an amount above 0.
        icon.Color = isEarned ? SKColors.White : _achievementData.desktopRewarded ? REWARD_GRAY : GRAY;
        rewardBadge?.Active = !isEarned && _achievementData is { desktopRewarded: true, premiumCurrency: > 0 };
    }
}
