using Logic.Gameplay;

namespace Logic.Clans;

/// <summary>Watches the clan server for raids. It asks nothing yet.</summary>
public sealed class ClanRaidPoller : BaseController
{
    public void Update() { }
    public void LogClanUIOpen() { }
    public void LogClanUIClosed() { }
    public bool HasPendingRaidRewards() => false;
    public void ClearPendingRaidRewards() { }

    public bool HasPendingImmortalRaidRewards() => false;
    public bool HasPendingLegacyRaidRewards() => false;
    public void ClearPendingImmortalRaidRewards() { }
    public void ClearPendingLegacyRaidRewards() { }
}
