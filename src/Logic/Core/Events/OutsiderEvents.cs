/*
 * Announces an outsider's new level through one static delegate, which starts with a do-nothing
 * handler and so can be invoked before anyone subscribes.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Saves;

namespace Logic.Core;

/// <summary>Levels of the outsiders.</summary>
public static class OutsiderEvents
{
    public delegate void OutsiderEventDelegate(OutsiderModel outsiderModel);

    [AllowNull]
    public static OutsiderEventDelegate OutsiderLeveledUp { get => _onOutsiderLeveledUp.value; set => _onOutsiderLeveledUp.value = value; }
    private static readonly EventWrapper<OutsiderEventDelegate> _onOutsiderLeveledUp = new(_ => { });
}
