using Engine.Animation;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>Begins the animation anew each time its object is shown, as things that are used again need it.</summary>
sealed class Replay : Component
{
    protected override void OnEnabled()
    {
        var animator = Object.Require<Animator>();
        if (animator.Clips?.First is { } clip)
            animator.Play(clip.Name);
    }
}
