using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>Around the play field.</summary>
public static class HUDEvents
{
    [AllowNull]
    public static Action ToggleStats { get => _toggleStats.value; set => _toggleStats.value = value; }
    private static readonly EventWrapper<Action> _toggleStats = new(() => { });
}
