using Engine.Animation;
using Engine.Graphics;

namespace Client.App;

/// <summary>How a monster looks and moves: give the figure to a <see cref="FigureView"/> and the clips to its <see cref="Animator"/>.</summary>
/// <param name="Clips">Has the states "idle", "damage" and "death".</param>
public sealed record MonsterAnimation(Figure Figure, ClipSet Clips) : IDisposable
{
    public void Dispose() => Figure.Dispose();
}
