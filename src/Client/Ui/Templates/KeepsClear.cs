using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

/// <summary>On a counter or bar that must always be readable: messages of the play field stay off it.</summary>
public sealed class KeepsClear : Component
{
    private static readonly List<KeepsClear> _shown = [];

    static KeepsClear() => FreshProcess.OnReset(_shown.Clear);

    public static IReadOnlyList<KeepsClear> Shown => _shown;

    protected override void OnEnabled() => _shown.Add(this);

    protected override void OnDisabled() => _shown.Remove(this);
}
