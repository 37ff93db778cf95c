/*
 * Carries one visit to the offer wall from its request to its dismissal, by passing the wall's
 * events on to the ad handler it derives from. OnInit subscribes to these events and OnDispose
 * lets go of them. In between, a failed request cancels the visit, shown content logs its start,
 * and a dismissal finishes it. A static flag, shared by all visits, says whether content was ever
 * requested through NewPlacement.
 */
using System.Globalization;
using Logic.Core;
using Logic.Economy;
using Logic.Machine;

namespace Client.Services;

/// <summary>One visit to the offer wall. What the player earns there comes later, through <see cref="TapjoyBalanceChecker"/>.</summary>
public sealed class TapjoyOfferWallHandler(string source) : AdHandler(AdRewardType.OfferwallRubies, source)
{
    private const string Placement = "Offers";

    private static bool _hasPlacement;

    /// <summary>
    /// A static constructor runs before the first use of the class, so the reset is registered
    /// before NewPlacement can set the flag.
    /// </summary>
    static TapjoyOfferWallHandler() => FreshProcess.OnReset(() => _hasPlacement = false);

    /// <summary>Each placement can be shown once.</summary>
    public static void NewPlacement()
    {
        _hasPlacement = true;
        Kits.Offerwall.RequestContent(Placement);
    }

    protected override string GetSdkName() => "tapjoy";
    protected override bool IsAdReadyToShow() => Kits.Offerwall.IsContentReady;
    protected override void OnCancel() => Print(" --> OnCancel");
    protected override void OnError() => Print(" --> OnError");

    protected override void OnInit()
    {
        // A visit cancelled here has subscribed to nothing. OnDispose may still run for it, since
        // removing a handler that was not added has no effect.
        if (!_hasPlacement)
        {
            Cancel();
            return;
        }
        Kits.Offerwall.RequestFailed += OnRequestFailed;
        Kits.Offerwall.ContentShown += OnContentShown;
        Kits.Offerwall.ContentDismissed += OnContentDismissed;
    }

    protected override void OnDispose()
    {
        Kits.Offerwall.RequestFailed -= OnRequestFailed;
        Kits.Offerwall.ContentShown -= OnContentShown;
        Kits.Offerwall.ContentDismissed -= OnContentDismissed;
    }

    protected override void OnRequestAd()
    {
        Print(" --> OnRequestAd");
        Kits.Offerwall.RequestContent(Placement);
    }

    protected override void OnShowAd()
    {
        Print(" --> OnShowAd");
        Kits.Offerwall.ShowContent();
    }

    private void OnRequestFailed(string error)
    {
        Print(" --> HandlePlacementRequestFailure::" + error);
        Cancel();
    }

    private void OnContentShown()
    {
        Print(" --> HandlePlacementContentShow");
        var details = new Dictionary<string, string>();
        if (wasAdShown)
            details["loadDuration"] = adLoadDuration.ToString(CultureInfo.InvariantCulture);
        // The difference is divided by 1000 to give seconds: 2500 becomes "2.50". The invariant
        // culture keeps the point as decimal sign in every language.
        details["secondsSinceAdRequested"] =
            ((ServerTimeKeeper.instance.timestamp - adRequestTime) / 1000f).ToString("0.00", CultureInfo.InvariantCulture);
        details["name"] = Placement;
        LogAdStarted(details);
    }

    private void OnContentDismissed()
    {
        Print(" --> HandlePlacementContentDismiss");
        // The rubies are not known at this moment, so the visit ends with its reward marked as
        // delayed. NewPlacement then requests the content for the next visit.
        MarkRewardDelayed();
        MarkAdFinished();
        NewPlacement();
    }

    private static void Print(string message) => Log.Write("[TapjoyOfferWallHandler] " + message);
}
