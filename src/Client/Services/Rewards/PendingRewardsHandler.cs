using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Rewards that wait in the player's account. Outcomes are told by <see cref="PendingRewardsEvents"/>.</summary>
public static class PendingRewardsHandler
{
    /// <summary>What this run has paid. A list that was asked for before may still offer it.</summary>
    private static readonly HashSet<long> _paid = [];

    private static bool _initialized;
    private static bool _isReady;
    private static bool _autoChecked;

    static PendingRewardsHandler() => FreshProcess.OnReset(() =>
    {
        _paid.Clear();
        _initialized = _isReady = _autoChecked = false;
    });

    private static UserDataController Player => Controllers.userDataController;

    public static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        UIEvents.ShowWelcomePopup += _ => AutoShowOnGameOpen();
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    public static bool HasSession() => CloudBackupService.HasSession();

    /// <summary>Opens the popup once in each run: whoever comes back hears of what waits.</summary>
    public static void AutoShowOnGameOpen()
    {
        if (!_isReady || _autoChecked || !HasSession())
            return;
        _autoChecked = true;
        Stage.Current.Tasks.Forget(AutoCheckAsync());
    }

    public static void Fetch()
    {
        if (_isReady && HasSession())
            Stage.Current.Tasks.Forget(FetchAsync());
    }

    public static void Claim(long id)
    {
        if (_isReady && HasSession())
            Stage.Current.Tasks.Forget(ClaimAsync(id, isRepeated: false));
    }

    private static void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        _isReady = true;
    }

    private static Task<PendingRewardListResult> ListAsync() => Tallowmere.PendingRewards.ListAsync(new() { SupportedRewardTypes = RewardTypes.Supported });

    /// <summary>The popup lists anew, and repeats the claims that were never answered.</summary>
    private static async Task AutoCheckAsync()
    {
        if ((await ListAsync()).Rewards.Count > 0 || await HasOwnClaimAsync())
            Popup.ShowPendingRewardsPopup()?.OpenedByItself();
    }

    private static async Task<bool> HasOwnClaimAsync()
    {
        if (Player.GetOpenClaims().Length == 0)
            return false;
        string account = await GetAccountAsync();
        return Player.GetOpenClaims().Any(id => Player.GetClaimant(id) == account);
    }

    private static async Task<string> GetAccountAsync()
    {
        string? token = Tallowmere.AuthToken;
        var user = await Tallowmere.Auth.GetProfileAsync() ?? throw new InvalidDataException("The server answered without a profile.");
        return token == Tallowmere.AuthToken ? $"{user.Id}" : throw new InvalidOperationException("Somebody else has signed in meanwhile.");
    }

    private static async Task FetchAsync()
    {
        try
        {
            long[] paidBefore = [.. _paid];
            var result = await ListAsync();
            // What is offered once more is a new reward: a server that went back to a backup gives the same ids again.
            _paid.ExceptWith(paidBefore.Intersect(result.Rewards.Select(reward => reward.Id)));
            Log.Write($"Fetched {result.Rewards.Count} pending reward(s), {result.UnsupportedRewardsCount} unsupported.");
            PendingRewardsEvents.Listed(result);
        }
        catch (Exception failure)
        {
            PendingRewardsEvents.ListFailed(Refusals.Tell(failure, UTexts.unexpected_error));
            return;
        }
        foreach (long id in Player.GetOpenClaims())
            await ClaimAsync(id, isRepeated: true);
    }

    private static async Task ClaimAsync(long id, bool isRepeated)
    {
        string account = "";
        try
        {
            account = await GetAccountAsync();
            if (isRepeated && Player.GetClaimant(id) is { } claimant && claimant != account)
                return;
            // While the account was asked for, another claim of the same reward can have been answered.
            if (!isRepeated && !_paid.Contains(id) && !TryNoteClaim(id, account, out string refusal))
            {
                PendingRewardsEvents.ClaimFailed(id, refusal);
                return;
            }
            var reward = await Tallowmere.PendingRewards.ClaimAsync(id) ?? throw new InvalidDataException("The server answered without a reward.");
            PendingRewardsEvents.Claimed(reward, Player.CloseClaim(id) ? Pay(reward) : "");
        }
        catch (Exception failure)
        {
            bool isGone = failure is TallowmereNetworkException { Status: 404 } && Player.GetClaimant(id) == account;
            if (isGone || failure is TallowmereConflictException) // Another game of the player has it.
                Player.CloseClaim(id);
            string message = Refusals.Tell(failure, UTexts.unexpected_error);
            if (!isRepeated)
                PendingRewardsEvents.ClaimFailed(id, message);
        }
    }

    /// <summary>The claim is on the disk before the server hears of it: from then on the reward is nowhere else.</summary>
    private static bool TryNoteClaim(long id, string account, out string refusal)
    {
        bool isNew = !Player.GetOpenClaims().Contains(id);
        Player.OpenClaim(id, account);
        var result = SaveManager.SaveAndWait();
        refusal = StringFuncs.Localize(result.statusMessage);
        if (result.status == SaveDataResult.SUCCESS)
            return true;
        if (isNew) // Otherwise the server may have heard of it already.
            Player.CloseClaim(id);
        return false;
    }

    /// <returns>What to tell the player.</returns>
    private static string Pay(PendingReward reward)
    {
        _paid.Add(reward.Id);
        string lines = string.Join('\n', reward.Rewards.Select(Grant).Where(line => line.Length > 0));
        SaveManager.Save(false);
        string message = TextFuncs.AsWritten(reward.Message ?? "");
        return message.Length > 0 && lines.Length > 0 ? $"{message}\n\n{lines}" : message + lines;
    }

    /// <summary>One thing that can't be granted takes nothing from the others.</summary>
    private static string Grant(RewardItem item)
    {
        try
        {
            return RewardApplier.Apply(item) is { Success: true } result ? result.Message : "";
        }
        catch (Exception failure)
        {
            Log.WriteError($"The reward \"{item.Type}\" could not be granted: {failure}");
            return FTexts.failed_s.Localize(PendingRewardEntryController.LabelForItem(item));
        }
    }
}
