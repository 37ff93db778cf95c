namespace Engine.Audio;

public interface IAudio
{
    /// <summary>A new voice that plays one sound at a time.</summary>
    /// <param name="isMusic">Whether the voice waits where it is while nobody hears it, instead of decoding on.</param>
    SoundSource AddSource(bool isMusic = false);
}
