using Client.Ui;
using Engine.Scenes;

namespace Client.Account;

/// <summary>The logo that stands in the middle at first, and then makes room for the forms.</summary>
public sealed class IntroLogo : Component
{
    public SceneObject FinalTransform = null!;

    public float InitialDelay = 2;
    public float TransitionDuration = 0.5f;

    public event Action? AnimationCompleted;

    public void PlayAnimation() => Object.GetOrAdd<Tweens>()
        .ToWorldPosition(Object, FinalTransform.Position, TransitionDuration, Tweens.X | Tweens.Y)
        .SetEasing(Easing.QuadEaseInOut)
        .Delay(InitialDelay)
        .InvokeOnComplete(() => AnimationCompleted?.Invoke());
}
