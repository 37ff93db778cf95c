using Logic.Core;

namespace Client.Services;

/// <summary>
/// Services of other makers that a publisher can connect: each is a small interface, and nothing else of the game calls
/// the service. As long as there is none, its kit says so and whatever needs it stays hidden. <c>--simulate-services</c>
/// puts playable ones in their place.
/// </summary>
public static class Kits
{
    static Kits()
    {
        Clear();
        FreshProcess.OnReset(Clear);
    }

    public static IGamesKit Games { get; set; } = null!;
    public static INoticesKit Notices { get; set; } = null!;
    public static IVideoKit Videos { get; set; } = null!;
    public static IOfferwallKit Offerwall { get; set; } = null!;
    public static IStoreKit Store { get; set; } = null!;
    public static IAttributionKit Attribution { get; set; } = null!;
    public static IRevenueAttributionKit RevenueAttribution { get; set; } = null!;
    public static ICrashKit Crashes { get; set; } = null!;
    public static IExperimentsKit? Experiments { get; set; }

    /// <param name="folder">Where the simulated store keeps its receipts.</param>
    public static void Simulate(string folder)
    {
        var recorder = new RecordedTracking();
        Games = new SimulatedGames();
        Notices = new SimulatedNotices();
        Videos = new SimulatedVideos();
        Offerwall = new SimulatedOfferwall();
        Store = new SimulatedStore(Path.Combine(folder, "simulated-store.json"));
        (Attribution, RevenueAttribution, Crashes, Experiments) = (recorder, recorder, recorder, recorder);
    }

    private static void Clear()
    {
        Games = new NoGames();
        Notices = new NoNotices();
        Videos = new NoVideos();
        Offerwall = new NoOfferwall();
        Store = new NoStore();
        (Attribution, RevenueAttribution, Crashes, Experiments) = (new NoTracking(), new NoTracking(), new NoTracking(), null);
    }
}
