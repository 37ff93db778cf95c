namespace Client.Services;

/// <summary>A chat program that shows friends what the player is doing.</summary>
public interface IDiscordBridge
{
    bool Init();
    void Clear();
    void RefreshActivities(RichPresenceData presence);
}
