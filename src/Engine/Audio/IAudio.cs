namespace Engine.Audio;

public interface IAudio
{
    /// <summary>A new voice that plays one sound at a time.</summary>
    /// <param name="isMusic">Waits where it is while nobody hears it, instead of being decoded.</param>
    SoundSource AddSource(bool isMusic = false);
}
