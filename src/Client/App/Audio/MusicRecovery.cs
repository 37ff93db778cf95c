/*
 * Restarts the current clip after a short delay, then checks it at intervals and reports the end
 * through the callback given.
 */
using Engine.Audio;
using Engine.Scenes;

namespace Client.App;

/// <summary>Adverts may leave the music silent. This starts it again where it was, and looks after it for a while.</summary>
internal sealed class MusicRecovery
{
    private const float FirstDelay = 0.15f;
    private const int AUDIO_RECOVERY_MAX_ATTEMPTS = 5;
    private const float AUDIO_RECOVERY_INTERVAL = 0.5f;

    private readonly Component _owner;
    private readonly SoundSource _music;
    private readonly Action _whenOver;
    private TimedTask _task;
    private int _attempts;

    public MusicRecovery(Component owner, SoundSource music, Action whenOver)
    {
        (_owner, _music, _whenOver) = (owner, music, whenOver);
        _task = owner.Stage.Tasks.After(FirstDelay, Restart, owner);
    }

    /// <summary>
    /// Stops whichever step is pending; the callback does not run then.
    /// </summary>
    public void Cancel() => _task.Cancel();

    private void Restart()
    {
        if (_music.Clip is { } clip)
        {
            // Read before Stop and restored only if it lies within the clip.
            double position = _music.Position;
            _music.Stop();
            if (position > 0 && position < clip.Length)
                _music.Position = position;
            _music.Play();
        }
        _task = _owner.Stage.Tasks.Every(AUDIO_RECOVERY_INTERVAL, Check, _owner);
    }

    private void Check()
    {
        // A song that has ended is left alone, since AudioPlaybackController follows it with a
        // silence.
        if (_music is { Clip: not null, IsPlaying: false, HasEnded: false })
            _music.Play();
        // The fifth check is the last, at about 0.15 + 5 × 0.5 = 2.65 after the start.
        if (++_attempts < AUDIO_RECOVERY_MAX_ATTEMPTS)
            return;
        _task.Cancel();
        _whenOver();
    }
}
