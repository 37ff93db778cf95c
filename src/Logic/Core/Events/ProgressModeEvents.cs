using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>Whether the game moves on to the next zone by itself.</summary>
public static class ProgressModeEvents
{
    [AllowNull]
    public static BoolEventDelegate ProgressModeUpdated { get => _onProgressModeUpdated.value; set => _onProgressModeUpdated.value = value; }
    private static readonly EventWrapper<BoolEventDelegate> _onProgressModeUpdated = new(_ => { });
}
