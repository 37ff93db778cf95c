/*
 * Tells listeners about the player's way through the zones. Selecting a zone has a delegate type
 * of its own, while the other properties pass a ZoneModel and start with the same empty method.
 * Each has a separate wrapper, so a sender reporting several things about one zone invokes several
 * properties, and their order is the order of those calls.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Zones chosen, entered, finished and failed, and the boss timer.</summary>
public static class ZoneEvents
{
    /// <summary>
    /// Handlers of one call receive the same ZoneModel argument. As the signature is shared, a
    /// single method can serve several properties but cannot tell which one called it.
    /// </summary>
    public delegate void ZoneModelEventDelegate(ZoneModel zoneModel);

    /// <summary>
    /// Reports the choice of a zone, apart from ZoneChanged, so a listener can react to either
    /// without the other.
    /// </summary>
    [AllowNull]
    public static IntEventDelegate ZoneSelected { get => _onZoneSelected.value; set => _onZoneSelected.value = value; }
    private static readonly EventWrapper<IntEventDelegate> _onZoneSelected = new(_ => { });

    [AllowNull]
    public static ZoneModelEventDelegate ZoneChanged { get => _onZoneChanged.value; set => _onZoneChanged.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onZoneChanged = new(ZoneModelEventFunc);

    [AllowNull]
    public static ZoneModelEventDelegate ZoneProgressUpdated { get => _onZoneProgressUpdated.value; set => _onZoneProgressUpdated.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onZoneProgressUpdated = new(ZoneModelEventFunc);

    /// <summary>
    /// Handlers run inside the sender's call, so slow work here delays the code that updates the
    /// timer.
    /// </summary>
    [AllowNull]
    public static ZoneModelEventDelegate ZoneTimerUpdated { get => _onZoneTimerUpdated.value; set => _onZoneTimerUpdated.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onZoneTimerUpdated = new(ZoneModelEventFunc);

    [AllowNull]
    public static ZoneModelEventDelegate ZoneFinished { get => _onZoneFinished.value; set => _onZoneFinished.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onZoneFinished = new(ZoneModelEventFunc);

    /// <summary>
    /// Does not stand in for ZoneFinished: a handler on that property runs only if it is raised as
    /// well.
    /// </summary>
    [AllowNull]
    public static ZoneModelEventDelegate NewHighestZoneFinished { get => _onNewHighestZoneFinished.value; set => _onNewHighestZoneFinished.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onNewHighestZoneFinished = new(ZoneModelEventFunc);

    [AllowNull]
    public static ZoneModelEventDelegate ZoneFailed { get => _onZoneFailed.value; set => _onZoneFailed.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onZoneFailed = new(ZoneModelEventFunc);

    [AllowNull]
    public static ZoneModelEventDelegate ZoneChunkFirstTime { get => _onZoneChunkFirstTime.value; set => _onZoneChunkFirstTime.value = value; }
    private static readonly EventWrapper<ZoneModelEventDelegate> _onZoneChunkFirstTime = new(ZoneModelEventFunc);

    /// <summary>
    /// Must stay empty, since it is the first handler of every ZoneModelEventDelegate wrapper here
    /// and a body would run for each of them.
    /// </summary>
    public static void ZoneModelEventFunc(ZoneModel zoneModel)
    {
    }
}
