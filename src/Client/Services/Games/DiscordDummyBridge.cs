/*
 * Answers Init with false, so DiscordHandler passes nothing on to it.
 */
namespace Client.Services;

sealed class DiscordDummyBridge : IDiscordBridge
{
    public bool Init() => false;
    public void Clear() { }
    public void RefreshActivities(RichPresenceData presence) { }
}
