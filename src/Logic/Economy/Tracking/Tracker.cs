using Logic.Gameplay;

namespace Logic.Economy;

/// <summary>Reports installs and revenue to the statistics server. Nothing is sent yet.</summary>
public sealed class Tracker : BaseController
{
    public void LogInstall() { }
    public void LogRevenue(uint cents, string purchaseLabel) { }
    public void LogInfluencer(string influencer) { }
}
