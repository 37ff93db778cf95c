namespace Engine.Audio;

/// <summary>Hands out the samples of a clip from front to back.</summary>
internal abstract class SampleReader : IDisposable
{
    /// <summary>Fills the target as far as there are samples; 0 at the end.</summary>
    public abstract int Read(Span<float> target);

    /// <param name="frame">Counts one sample of all channels together.</param>
    public abstract void Seek(long frame);

    public virtual void Dispose() { }
}
