using Client.Ui;
using Engine.Scenes;
using Logic.Core;

namespace Client.Screen;

/// <summary>A coin on the play field. The pointer collects it by touch, and after a while it collects itself.</summary>
public sealed class GoldPickupController : Component
{
    private const float PICKUP_DISTANCE = 0.5f;

    public bool isPlatinum;
    public BigNumber amount;

    /// <summary>The number of the throw: the older the coin, the lower.</summary>
    public long spawnId;

    private bool _canPickup;
    private float _duration;

    /// <summary>What to do when the coin lands. It is set once, so that it need not be made for each throw.</summary>
    internal Action? Landed { get; set; }

    /// <summary>To be called when the coin has landed.</summary>
    public void EnablePickup() => _canPickup = true;

    protected override void OnEnabled()
    {
        _duration = Rnd.ToFloat(4, 5.5f);
        _canPickup = false;
    }

    protected override void OnUpdate()
    {
        _duration -= Time.Delta;
        if (_canPickup && IsUnderPointer())
            GoldPickupEvents.PlayerCollectedCoin(this);
        else if (_duration <= 0)
            GoldPickupEvents.AutoCollectedCoin(this);
    }

    private bool IsUnderPointer()
    {
        var way = InputChecker.mouseWorldPos - Object.Position;
        return Math.Abs(way.X) <= PICKUP_DISTANCE && Math.Abs(way.Y) <= PICKUP_DISTANCE;
    }
}
