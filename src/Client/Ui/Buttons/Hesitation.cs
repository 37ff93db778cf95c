using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>
/// Keeps a button from being pressed at first, and fades it in meanwhile. It is for whatever spends, destroys or resets:
/// the player may still be clicking what brought the button under the pointer. See <see cref="ButtonView.Hesitate"/>.
/// </summary>
sealed class Hesitation : Component
{
    private const float FaintestAlpha = 0.25f;

    // A press that begins too early must not count either when it ends in time.
    private readonly Group _group = new() { BlocksPointer = false, Alpha = FaintestAlpha };
    private Rest _rest = Rest.Begin();

    public bool IsOver => _rest.IsOver;

    protected override void OnCreated() => Object.Add(_group);

    protected override void OnUpdate()
    {
        if (IsOver)
            return;
        _rest.Pass(Time.UnscaledDelta);
        _group.Alpha = FaintestAlpha + (1 - FaintestAlpha) * _rest.Progress;
        _group.BlocksPointer = IsOver;
    }
}
