/*
 * Ties the services into the start of the game in three stages. Register sets up handlers and
 * hands StartupServices lambdas, so that each step is created only when the start asks for it.
 * StartVideos is called from the StartTallowmereSDK step, and StartKits runs one frame after
 * GameStarted. Most services are guarded by a check whether their kit is there.
 */
using Client.App;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Services;

/// <summary>What the services add to the start of the game.</summary>
public static class ServiceSteps
{
    private const string SimulateArgument = "simulate-services";

    public static void Register()
    {
        // Comes first because the lines below ask Kits which services are there, and the answers
        // should already be those of the simulation.
        if (Platform.HasArg(SimulateArgument))
            Kits.Simulate(DevicePreferences.Folder);
        if (Kits.Notices.IsThere && Platform.IsMobileDisplay() && !Platform.IsIOS())
            Platform.SetNotificationsHandler(new AndroidNotificationHandler());
        SocialHandler.Init();
        LocalizedPricingHandler.Init();
        OfferArtwork.Init();
        StartupServices.SignIn = () => new SignInProcedure();
        StartupServices.ServiceClient = () => new StartTallowmereSDK();
        StartupServices.Attribution = Kits.Attribution.IsThere ? () => new StartAppsflyer() : null;
        StartupServices.AreCollecting = Kits.Attribution.IsThere || Kits.RevenueAttribution.IsThere || Kits.Crashes.IsThere;
        StartupServices.AfterStart.AddRange([() => new StartAnnoucements(), () => new StartAnalytics(), () => new StartCoupons()]);
        // What is paid out belongs to the game as it is after its start.
        GameEvents.GameStarted += () => Stage.Current.Tasks.NextFrame(StartKits);
        HostEvents.Quitting += RichPresenceHandler.Clear;
        HostEvents.Quitting += AnalyticsHandler.Stop;
    }

    /// <summary>The videos start before the game itself: who comes back is offered one at once.</summary>
    internal static void StartVideos()
    {
        // The && binds tighter than the ||: this leaves if ads are already initialized, if the
        // system can't handle them, or if both videos and offerwall are missing. An offerwall
        // alone is enough to go on.
        if (Controllers.adController.WereAdsInitialized() || !Platform.bridge.CanSystemHandleAds() || !Kits.Videos.IsThere && !Kits.Offerwall.IsThere)
            return;
        // A later call now returns at the check above, so AdNetworkHandler.Update isn't hooked
        // into the frame cycle twice.
        Controllers.adController.MarkAdsInitialized();
        // Created for what its constructor does; no reference is kept here.
        if (Kits.Videos.IsThere)
            _ = new AppLovinNetworkHandler();
        FrameCycle.Update += AdNetworkHandler.Update;
    }

    /// <summary>
    /// The store comes up here and not earlier because it may report unfinished purchases again,
    /// and their goods must go into the started game.
    /// </summary>
    private static void StartKits()
    {
        StoreIAPHandler.Start();
        RichPresenceHandler.Init();
        Stage.Current.Add(new SceneObject("Surveys", new SurveyChecker()));
        if (Kits.Offerwall.IsThere)
            Stage.Current.Add(new SceneObject("Offerwall", new TapjoyHandler()));
    }
}
