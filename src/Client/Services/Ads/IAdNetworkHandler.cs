using Logic.Economy;

namespace Client.Services;

/// <summary>Makes the attempts to show an advertisement of one service.</summary>
public interface IAdNetworkHandler : IDisposable
{
    bool IsReady();
    AdHandler GetAdHandler(AdRewardType adRewardType, string source);
}
