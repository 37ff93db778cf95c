using Engine.Widgets;

namespace Engine.Layout;

/// <summary>Brings the canvases up to date once a frame, where something changed.</summary>
public sealed class LayoutQueue
{
    internal List<Canvas> Canvases { get; } = [];

    /// <summary>How often a canvas or a single box on the play field had to be laid out since the start. Stands still while nothing changes.</summary>
    public int Rebuilds { get; private set; }

    internal void CountRebuild() => Rebuilds++;

    internal void Flush()
    {
        foreach (var canvas in Canvases)
            canvas.Object.Box.RefreshTop();
    }
}
