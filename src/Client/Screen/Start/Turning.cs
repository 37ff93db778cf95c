using Client.Ui;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>Turns its object over again and again, with a short rest between.</summary>
sealed class Turning : Component
{
    private const float Degrees = 1080, Seconds = 1.5f, Rest = 0.2f;
    private const int ForEver = 16_777_215;

    protected override void OnStarted() =>
        Object.Add(new Tweens()).ToFloat(0, Degrees, Seconds, angle => Object.Rotation = -angle).DelayOnRepeat(Rest).Repeat(ForEver, yoyo: false);
}
