/*
 * Shows the waiting rewards and keeps their rows up to date. On start it subscribes to
 * PendingRewardsEvents and asks PendingRewardsHandler for the list. Each list rebuilds the rows,
 * while the outcome of a claim changes only the row with its id. The claims that the player makes
 * start in the rows themselves.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What waits in the player's account, each with a button to take it.</summary>
public sealed class PendingRewardsPopupView : Component
{
    /// <summary>
    /// By reward id. A claimed row stays in here, marked as claimed, until the next list replaces
    /// it.
    /// </summary>
    private readonly Dictionary<long, PendingRewardEntryController> _entries = [];

    public Label stateOfList = null!;
    public Label updatePrompt = null!;
    public ButtonView dismissButton = null!;
    public SceneObject entryHolder = null!;

    protected override void OnStarted()
    {
        Popup.FrameOf(this)?.SetTitle(RTexts.rewards);
        TextFuncs.SetText(stateOfList, LTexts.loading_dot_dot_dot);
        updatePrompt.Object.Active = false;
        dismissButton.SetText(OTexts.okay).SetCallback(() => Popup.ClosePopup(this));
        PendingRewardsEvents.Listed += OnListed;
        PendingRewardsEvents.ListFailed += OnListFailed;
        PendingRewardsEvents.Claimed += OnClaimed;
        PendingRewardsEvents.ClaimFailed += OnClaimFailed;
        // Comes after the subscriptions, so that no outcome of the fetch is raised before somebody
        // listens.
        PendingRewardsHandler.Fetch();
    }

    protected override void OnDestroyed()
    {
        // The events are static and would otherwise keep this view alive and call it after its
        // widgets are gone.
        PendingRewardsEvents.Listed -= OnListed;
        PendingRewardsEvents.ListFailed -= OnListFailed;
        PendingRewardsEvents.Claimed -= OnClaimed;
        PendingRewardsEvents.ClaimFailed -= OnClaimFailed;
    }

    private void OnListed(PendingRewardListResult result)
    {
        // A new list is complete in itself, so the old rows go first, or rewards that still wait
        // would appear twice.
        foreach (var entry in _entries.Values)
            entry.Object.Destroy();
        _entries.Clear();
        foreach (var reward in result.Rewards)
        {
            var entry = _entries[reward.Id] = PendingRewardEntryTemplate.Build();
            entryHolder.Children.Add(entry.Object);
            entry.Init(reward);
        }
        // Either text replaces the loading notice, and with rewards to show it is left blank.
        TextFuncs.SetText(stateOfList, _entries.Count == 0 ? NTexts.no_rewards_to_claim : "");
        updatePrompt.Object.Active = result.UnsupportedRewardsCount > 0;
        TextFuncs.SetText(updatePrompt, UTexts.update_to_claim_s_more_rewards.Localize(result.UnsupportedRewardsCount));
    }

    private void OnListFailed(string message)
    {
        TextFuncs.SetText(stateOfList, "");
        Popup.ShowMessage(message);
    }

    private void OnClaimed(PendingReward reward, string message)
    {
        // There may be no row: after listing, the handler also repeats earlier unanswered claims,
        // whose rewards need not be in the list. Their message is shown all the same.
        if (_entries.TryGetValue(reward.Id, out var entry))
            entry.MarkClaimed();
        // The message is empty when this answer paid nothing or there is nothing to tell. Then
        // only the row changes.
        if (message.Length > 0)
            Popup.ShowMessage(message);
    }

    private void OnClaimFailed(long id, string message)
    {
        // The reward may still be waiting, so its button can be pressed again.
        if (_entries.TryGetValue(id, out var entry))
            entry.ResetClaimable();
        Popup.ShowMessage(message);
    }
}
