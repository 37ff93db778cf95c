using Engine.Audio;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.App;

/// <summary>
/// Plays what the game asks for by <see cref="AudioEvents"/>: one song and up to fifteen effects at once. A while after a
/// song has ended, the next begins; nothing that happens in the game cuts it short.
/// </summary>
public sealed class AudioPlaybackController : Component
{
    public const float MusicVolume = 0.33f;
    public const float EffectVolume = 0.57f;

    /// <summary>The milliseconds before the same effect plays again.</summary>
    private const int MIN_SOUND_DELAY = 65;
    private const int NumEffects = 15;

    private readonly SoundSource[] sfx = new SoundSource[NumEffects];
    private readonly string?[] _kinds = new string?[NumEffects];
    private long[] playTime = [];
    private SoundSource? music;
    private uint _wantedMusic;
    private int _songsPlayed;
    private TimedTask? _silence;
    private MusicRecovery? audioRecoveryTask;
    private bool recoverAudioOnResume;

    /// <summary>The hour of the day where the player is.</summary>
    public Func<int> Hour { get; init; } = () => DateTime.Now.Hour;

    protected override void OnStarted() => Controllers.AddInitListener(OnControllersInitialized, true);

    protected override void OnUpdate()
    {
        if (music is not { HasEnded: true })
            return;
        // Without a clip nobody takes the silence for a fault.
        music.Clip = null;
        _silence = Stage.Tasks.After(Rnd.ToFloat(Songbook.ShortestSilence, Songbook.LongestSilence), PlayNextSong, this);
    }

    private void PlayNextSong()
    {
        uint song;
        do
            song = Songbook.GetSong(++_songsPlayed, Game.Instance.currentZone.id, Hour());
        while (song == _wantedMusic); // The land or the hour has changed meanwhile.
        PlayMusic(song);
    }

    private void OnControllersInitialized()
    {
        if (music == null)
        {
            playTime = new long[StaticData.GetHighestID<SoundEffectData>() + 1];
            music = Stage.Device.Audio.AddSource(isMusic: true);
            for (int i = 0; i < sfx.Length; i++)
                sfx[i] = Stage.Device.Audio.AddSource();
            Listen();
        }
        UpdateMusicVolume();
        UpdateSFXVolume();
    }

    private void Listen()
    {
        AudioEvents.PlayMusic += song => PlayMusic(Songbook.AtHour(song, Hour()));
        AudioEvents.PlaySFX += PlaySFX;
        AudioEvents.PlayButtonClick += PlayButtonClick;
        AudioEvents.MusicMuted += UpdateMusicVolume;
        AudioEvents.MusicUnmuted += UpdateMusicVolume;
        AudioEvents.SoundMuted += UpdateSFXVolume;
        AudioEvents.SoundUnmuted += UpdateSFXVolume;
        UserDataEvents.BackgroundModeChanged += OnBackgroundModeChanged;
        GameEvents.AdWatched += OnAdShown;
        GameEvents.OfferwallOpened += OnAdShown;
    }

    private void UpdateMusicVolume()
    {
        if (music == null)
            return;
        music.Volume = Controllers.audioController.music.CanPlayAudio() ? MusicVolume : 0;
        Log.Write("Volume=" + music.Volume);
    }

    private void UpdateSFXVolume()
    {
        float volume = Controllers.audioController.sfx.CanPlayAudio() ? EffectVolume : 0;
        foreach (var source in sfx)
            source.Volume = volume;
    }

    private void PlayMusic(uint musicId)
    {
        if (music == null)
            return;
        _silence?.Cancel();
        _wantedMusic = musicId;
        if (AudioAssets.GetAudioClip(musicId) is not { } clip)
        {
            AudioAssets.LoadAudio(musicId, () =>
            {
                // Another song may have been asked for meanwhile.
                if (_wantedMusic == musicId)
                    PlayMusic(musicId);
            });
            return;
        }
        music.Clip = clip;
        music.Play();
    }

    private void PlayButtonClick() => PlaySFX(SoundIds.Click);

    private void PlaySFX(uint sfxId)
    {
        if (SettingsController.IsGameLogicInBackgroundMode())
            return;
        if (AudioAssets.GetAudioClip(sfxId) is not { } clip)
        {
            AudioAssets.PreloadAudio(sfxId);
            return;
        }
        long now = ServerTimeKeeper.isInitialized ? ServerTimeKeeper.instance.timestamp : 0;
        if (now - playTime[sfxId] <= MIN_SOUND_DELAY || !Controllers.audioController.CanPlayAudio(sfxId))
            return;
        int free = Array.FindIndex(sfx, source => !source.IsPlaying);
        if (free < 0)
            return;
        _kinds[free] = StaticData.GetData<SoundEffectData>(sfxId)?.category;
        sfx[free].Clip = clip;
        sfx[free].Volume = EffectVolume / MathF.Sqrt(1 + CountPlaying(_kinds[free]));
        sfx[free].Play();
        playTime[sfxId] = now;
    }

    /// <summary>A storm of hits, rewards or falling monsters is together as loud as one of them, so that the others are still heard.</summary>
    private int CountPlaying(string? kind)
    {
        int count = 0;
        for (int i = 0; i < sfx.Length; i++)
            if (sfx[i].IsPlaying && _kinds[i] == kind)
                count++;
        return count;
    }

    private void OnAdShown() => recoverAudioOnResume = true;

    private void OnBackgroundModeChanged(bool isBackgroundModeEnabled)
    {
        UpdateMusicVolume();
        UpdateSFXVolume();
        audioRecoveryTask?.Cancel();
        audioRecoveryTask = null;
        if (isBackgroundModeEnabled || !recoverAudioOnResume)
            return;
        recoverAudioOnResume = false;
        audioRecoveryTask = new MusicRecovery(this, music!, () =>
        {
            UpdateMusicVolume();
            UpdateSFXVolume();
            audioRecoveryTask = null;
        });
    }
}
