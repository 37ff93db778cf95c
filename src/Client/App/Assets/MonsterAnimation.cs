using Engine.Animation;
using Engine.Graphics;

namespace Client.App;

/// <summary>How a monster looks and moves: give the figure to a <see cref="FigureView"/> and the clips to its <see cref="Animator"/>.</summary>
public sealed record MonsterAnimation(Figure Figure) : IDisposable
{
    /// <summary>Has the states "idle", "damage", "death" and "enter".</summary>
    public ClipSet Clips => field ??= MonsterClips.Of(Figure.Name);

    public void Dispose() => Figure.Dispose();
}
