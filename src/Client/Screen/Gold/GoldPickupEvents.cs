/*
 * Links the coins, the controller that pays them and the display that lets them fly to the
 * counter, so that none of them needs to know the others. A coin raises one of the two collecting
 * events; the spawn point pays it and then raises ShowGoldPickedUp.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Logic.Core;

namespace Client.Screen;

public delegate void CoinCollectDelegate(GoldPickupController coin);
public delegate void ShowGoldPickedUpDelegate(BigNumber amount, bool isPlatinum, Vector3 worldPosition);

/// <summary>Gold on its way from the monster to the player.</summary>
public static class GoldPickupEvents
{
    /// <summary>The pointer touched a coin.</summary>
    [AllowNull]
    public static CoinCollectDelegate PlayerCollectedCoin { get => _playerCollectedCoin.value; set => _playerCollectedCoin.value = value; }
    /// <summary>
    /// The wrapper starts with a handler that does nothing, so the event can be raised without a
    /// null check.
    /// </summary>
    private static readonly EventWrapper<CoinCollectDelegate> _playerCollectedCoin = new(_ => { });

    /// <summary>A coin has lain long enough.</summary>
    [AllowNull]
    public static CoinCollectDelegate AutoCollectedCoin { get => _autoCollectedCoin.value; set => _autoCollectedCoin.value = value; }
    private static readonly EventWrapper<CoinCollectDelegate> _autoCollectedCoin = new(_ => { });

    /// <summary>
    /// Only for show: the gold has been added by the time this is raised. The position is where the
    /// flight begins.
    /// </summary>
    [AllowNull]
    public static ShowGoldPickedUpDelegate ShowGoldPickedUp { get => _showGoldPickedUp.value; set => _showGoldPickedUp.value = value; }
    private static readonly EventWrapper<ShowGoldPickedUpDelegate> _showGoldPickedUp = new((_, _, _) => { });
}
