using Logic.Economy;

namespace Client.Services;

/// <summary>Stands in where no service has registered.</summary>
sealed class DummyAdNetworkHandler : IAdNetworkHandler
{
    public bool IsReady() => true;
    public AdHandler GetAdHandler(AdRewardType adRewardType, string source) => new DummyAdHandler(adRewardType, source);
    public void Dispose() { }
}
