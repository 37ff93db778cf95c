/*
 * Announces both ends of an autoclicker's drag through static delegates.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>An autoclicker on its way to whatever it shall click.</summary>
public static class AutoclickerDragEvents
{
    /// <summary>
    /// Doesn't say which autoclicker is meant or where it goes; the target is known only at the end
    /// and comes with DropAutoclicker.
    /// </summary>
    [AllowNull]
    public static Action StartDrag { get => _startDrag.value; set => _startDrag.value = value; }
    private static readonly EventWrapper<Action> _startDrag = new(() => { });

    [AllowNull]
    public static DropAutoclickerDelegate DropAutoclicker { get => _dropAutoclicker.value; set => _dropAutoclicker.value = value; }
    private static readonly EventWrapper<DropAutoclickerDelegate> _dropAutoclicker = new(_ => { });
}
