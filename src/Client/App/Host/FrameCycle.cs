using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.App;

/// <summary>A tick in every frame, for code that is no component.</summary>
public static class FrameCycle
{
    private static readonly EventWrapper<Action> _onUpdate = new(() => { });

    static FrameCycle() => FreshProcess.OnReset(() => Update = null);

    [AllowNull]
    public static Action Update { get => _onUpdate.value; set => _onUpdate.value = value; }
}
