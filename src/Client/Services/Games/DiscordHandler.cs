/*
 * Forwards presence updates to the bridge in use, but only once its Init has succeeded. Use must
 * come before Init, which asks the bridge set at that moment. A reset brings back the dummy
 * bridge.
 */
using Logic.Core;

namespace Client.Services;

/// <summary>The chat program, if it runs.</summary>
public static class DiscordHandler
{
    private static IDiscordBridge _bridge = new DiscordDummyBridge();

    static DiscordHandler() => FreshProcess.OnReset(() => (_bridge, initialized) = (new DiscordDummyBridge(), false));

    public static bool initialized { get; private set; }

    public static void Use(IDiscordBridge bridge) => _bridge = bridge;
    public static void Init() => initialized = _bridge.Init();

    public static void Clear()
    {
        if (initialized)
            _bridge.Clear();
    }

    public static void RefreshActivities(RichPresenceData presence)
    {
        if (initialized)
            _bridge.RefreshActivities(presence);
    }
}
