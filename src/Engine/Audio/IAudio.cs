namespace Engine.Audio;

public interface IAudio
{
    /// <summary>A new voice that plays one sound at a time.</summary>
    SoundSource AddSource(bool isLooping = false);
}
