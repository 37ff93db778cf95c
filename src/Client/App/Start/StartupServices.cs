using Logic.Core;

namespace Client.App;

/// <summary>
/// Steps of the start that lead outside of this machine. Each service fills in its own; an empty slot takes no time.
/// </summary>
public static class StartupServices
{
    static StartupServices() => FreshProcess.OnReset(AfterStart.Clear);

    /// <summary>Signs in to the platform's games service.</summary>
    public static Func<StartupProcedure>? SignIn { get; set; }

    /// <summary>Connects to accounts, cloud saves and the like.</summary>
    public static Func<StartupProcedure>? ServiceClient { get; set; }

    /// <summary>Finds out where the player has heard of the game.</summary>
    public static Func<StartupProcedure>? Attribution { get; set; }

    /// <summary>Whether a connected service learns something about players who agree.</summary>
    public static bool AreCollecting { get; set; }

    /// <summary>Steps that begin once the game runs.</summary>
    public static List<Func<StartupProcedure>> AfterStart { get; } = [];
}
