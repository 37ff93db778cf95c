using Client.Ui;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Services;

/// <summary>Looks once what the offer wall has credited, and turns all of it into rubies. After a failure it waits longer.</summary>
/// <param name="delay">Seconds to wait before asking.</param>
public sealed class TapjoyBalanceChecker(float delay, float maxDelay) : IDisposable
{
    private float _delay = delay;
    private float _elapsed;
    private bool _isAsking;
    private int _beingSpent;

    public bool disposed { get; private set; }

    public void Update(float seconds)
    {
        // Rubies that can't be saved would be gone with the game. The service keeps them until then.
        if (disposed || _isAsking || SaveManager.loadError)
            return;
        _elapsed += seconds;
        if (_elapsed < _delay)
            return;
        _isAsking = true;
        Kits.Offerwall.GetBalance(OnBalanceReceived);
    }

    public void Dispose() => disposed = true;

    /// <summary>The revenue that is reported for so many rubies. Its size is that of cents, but the services take it for US dollars.</summary>
    internal static double CalcRevenue(int rubies) => rubies / rubies switch
    {
        >= 5937 => 1.325,
        >= 2262 => 1.225,
        >= 1087 => 1.175,
        >= 525 => 1.125,
        _ => 1.05,
    };

    private void OnBalanceReceived(int? balance)
    {
        Print($"OnBalanceReceived => balance={balance}");
        if (disposed)
            return;
        if (balance == null)
            ResetCountdown();
        else if (balance < 0)
            Dispose();
        else
        {
            // Most likely it was spent before, and only the answer got lost.
            if (balance < _beingSpent)
                Grant(_beingSpent);
            _beingSpent = balance.Value;
            Kits.Offerwall.Spend(balance.Value, rest => OnSpendResponse(balance.Value, rest));
        }
    }

    /// <summary>What was spent is paid, even if another checker has taken over since.</summary>
    private void OnSpendResponse(int balance, int? rest)
    {
        Print($"OnSpendResponse => balance={rest}");
        if (rest == null)
        {
            ResetCountdown();
            return;
        }
        if (balance > rest)
            Grant(balance - rest.Value);
        Dispose();
    }

    private static void Grant(int rubies)
    {
        Controllers.adController.GrantRewardFromAd(AdRewardType.OfferwallRubies, rubies, 0);
        double revenue = CalcRevenue(rubies);
        AdEvents.TapjoyOfferwallRewardsGranted(revenue);
        GameEvents.AdRevenueEarned(revenue);
        GameEvents.RevenueEarned(revenue);
        SaveManager.Save(false);
    }

    private void ResetCountdown()
    {
        _isAsking = false;
        _elapsed = 0;
        _delay = Math.Min(2 * _delay, maxDelay);
    }

    private static void Print(string message) => Log.Debug("[TapjoyBalanceChecker] " + message);
}
