namespace Client.Services;

/// <summary>Experiments. The game has none at the moment; whoever begins one asks here.</summary>
public static class StatsigHandler
{
    public static IStatsigBridge Bridge => Kits.Experiments is { } client ? new StatsigEngineBridge(client) : new StatsigDummyBridge();
}
