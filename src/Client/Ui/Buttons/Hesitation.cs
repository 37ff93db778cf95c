using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>
/// Keeps a button, or all below an object, from being pressed at first, and fades it in meanwhile. It is for whatever spends,
/// destroys or resets: the player may still be clicking what brought it under the pointer. See <see cref="ButtonView.Hesitate"/>.
/// </summary>
sealed class Hesitation : Component
{
    private const float FaintestAlpha = 0.25f;

    // A press that begins too early must not count either when it ends in time.
    private readonly Group _group = new() { BlocksPointer = false, Alpha = FaintestAlpha };
    private Rest _rest = Rest.Begin();

    protected override void OnCreated() => Object.Add(_group);

    protected override void OnUpdate()
    {
        _rest.Pass(Time.UnscaledDelta);
        _group.Alpha = FaintestAlpha + (1 - FaintestAlpha) * _rest.Progress;
        if (!_rest.IsOver)
            return;
        _group.Destroy();
        Destroy();
    }
}
