using Engine.Audio;

namespace Client.App;

/// <summary>The sounds by their id, each loaded once and kept.</summary>
public static class AudioAssets
{
    public static void Init() { }

    /// <summary>Null while it is not loaded.</summary>
    public static SoundClip? GetAudioClip(uint id) => null;

    /// <param name="callback">Runs when the sound is there; never when it can't be loaded.</param>
    public static void LoadAudio(uint id, Action? callback) { }

    public static void PreloadAudio(uint id) => LoadAudio(id, null);
}
