/*
 * Holds one handler for reward videos and one for the offer wall, and passes questions about
 * advertisements on to them. A getter makes a dummy on first use, so callers never have to check
 * for null. A service takes over by assigning itself, and Update passes each call on to whoever
 * joined onUpdate.
 */
using Logic.Core;
using Logic.Economy;

namespace Client.Services;

/// <summary>Where the services for advertisements meet the rules: one for videos, one for the offer wall.</summary>
public static class AdNetworkHandler
{
    private static IAdNetworkHandler? _rewardVideoHandler;
    private static IAdNetworkHandler? _offerwallHandler;

    static AdNetworkHandler() => FreshProcess.OnReset(() => (_rewardVideoHandler, _offerwallHandler, onUpdate) = (null, null, null));

    /// <summary>Raised in every frame.</summary>
    public static event Action? onUpdate;

    public static IAdNetworkHandler rewardVideoHandler
    {
        get => _rewardVideoHandler ??= new DummyAdNetworkHandler();
        set => Replace(ref _rewardVideoHandler, value);
    }

    public static IAdNetworkHandler offerwallHandler
    {
        get => _offerwallHandler ??= new DummyAdNetworkHandler();
        set => Replace(ref _offerwallHandler, value);
    }

    /// <summary>
    /// Goes through the property, so with nothing registered the dummy is made and the answer is
    /// true.
    /// </summary>
    public static bool AreRewardVideoAdsReady() => rewardVideoHandler.IsReady();
    public static bool IsOfferwallReady() => offerwallHandler.IsReady();
    public static AdHandler GetRewardVideoAdHandler(AdRewardType adRewardType, string source) => rewardVideoHandler.GetAdHandler(adRewardType, source);
    public static AdHandler GetOfferwallAdHandler(string source) => offerwallHandler.GetAdHandler(AdRewardType.OfferwallRubies, source);

    public static void Update() => onUpdate?.Invoke();

    private static void Replace(ref IAdNetworkHandler? held, IAdNetworkHandler handler)
    {
        // Assigning the same handler again must not dispose it, as it stays in use.
        if (held == handler)
            return;
        held?.Dispose();
        held = handler;
    }
}
