using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// When a player would get a sale of ruby bundles of their own. The shop does not hold any sale yet, so nobody runs this.
/// </summary>
public sealed class SalesController(SalesModel model) : BaseController
{
    public const uint LARGEST_BUNDLE_ID = 6;
    public const int SECONDS_IN_HOUR = TimeFormatter.SECONDS_IN_HOUR;
    public const int SALE_BUFFER_TIME = 300;
    public const long SEASONAL_SALE_BUFFER_DISPLAY_SECONDS = 3_600_000;

    private const float SecondsBetweenChecks = 360;
    private const long ActivityMS = 11_000;

    /// <summary>The time between sales grows with their number.</summary>
    private static readonly int[] TIMES_BETWEEN_SALES_HOURS = [40, 72, 120];

    /// <summary>In US cents, from bundle 1 on.</summary>
    private static readonly uint[] bundlePrices = [199, 499, 999, 1999, 4999, 9999];

    /// <summary>In milliseconds, 0 without a season.</summary>
    public static long SEASONAL_SALE_END_TIME { get; private set; }

    static SalesController() => FreshProcess.OnReset(() => SEASONAL_SALE_END_TIME = 0);

    /// <summary>From now on looks every few minutes whether it is time for a sale.</summary>
    public void Setup()
    {
        if (model._saleEndTimestamp == 0)
            model._saleEndTimestamp = GetGameTimeSeconds() - 1;
        OnCheckTimerElapsed();
    }

    private void OnCheckTimerElapsed()
    {
        DoCheckSale();
        GameEvents.QueueAction(OnCheckTimerElapsed, SecondsBetweenChecks);
    }

    public void DoCheckSale()
    {
        if (!model.flashSalesEnabled || model._largestPurchaseBundleId >= LARGEST_BUNDLE_ID || GetSecondsUntilNextSale() > 0 || !UserIsActive())
            return;
        model._saleEndTimestamp = GetGameTimeSeconds() + GetSaleDuration();
        model._numHistoricSales++;
    }

    public long GetGameTimeSeconds() => (long)NumericFuncs.Round(ServerTimeKeeper.instance.timestamp / 1000.0);
    public long GetSaleDuration() => Rnd.ToInteger(30, 60) * TimeFormatter.SECONDS_IN_MINUTE;

    public long GetTimeFromLastSaleUntilNewSale() =>
        TIMES_BETWEEN_SALES_HOURS[Math.Min(model._numHistoricSales, TIMES_BETWEEN_SALES_HOURS.Length - 1)] * SECONDS_IN_HOUR;

    public long GetSecondsUntilNextSale() => model._saleEndTimestamp + GetTimeFromLastSaleUntilNewSale() - GetGameTimeSeconds();

    public bool UserIsActive() =>
        Controllers.userDataController.GetUnixTimestamp() >= ServerTimeKeeper.instance.timestamp - ActivityMS;

    public long GetRemainingSaleTimeInSeconds() => model._saleEndTimestamp - GetGameTimeSeconds();
    public long GetBufferedRemainingSaleTimeInSeconds() => GetRemainingSaleTimeInSeconds() - SALE_BUFFER_TIME;
    public uint GetNumHistoricSales() => model._numHistoricSales;

    /// <summary>The next larger bundle than the largest that the player has bought.</summary>
    public uint GetBundleIdOnSale()
    {
        if (model._largestPurchaseBundleId > 0)
            return Math.Min(model._largestPurchaseBundleId + 1, LARGEST_BUNDLE_ID);
        int bundle = Array.FindIndex(bundlePrices, price => price >= GetPurchaseEstimateForNonPurchaser());
        return bundle < 0 ? LARGEST_BUNDLE_ID : (uint)bundle + 1;
    }

    public double GetPurchaseEstimateForNonPurchaser() => Controllers.rubiesController.GetHistoricRubies() / 100;

    public float GetSaleBonusPct(uint postTierBonusAmount, uint centsPaid)
    {
        uint baseRubies = GetBaseRubies(centsPaid);
        return (postTierBonusAmount - baseRubies) / baseRubies * 100 + 100;
    }

    public uint GetBaseRubies(uint centsPaid) => centsPaid + 1;

    public void SetEnabled(bool enabled) => model.flashSalesEnabled = model.seasonalSalesEnabled = enabled;

    /// <param name="endTime">In seconds, as a server writes it.</param>
    public void OnSaleTimeRetrieved(string endTime)
    {
        if (long.TryParse(endTime, out long seconds))
            SEASONAL_SALE_END_TIME = seconds * 1000 + SEASONAL_SALE_BUFFER_DISPLAY_SECONDS;
    }

    public long GetBufferedSeasonalSaleEndTime() => SEASONAL_SALE_END_TIME - SEASONAL_SALE_BUFFER_DISPLAY_SECONDS;
    public long GetTimeRemainingInSeasonalSale() => GetBufferedSeasonalSaleEndTime() - ServerTimeKeeper.instance.timestamp;
}
