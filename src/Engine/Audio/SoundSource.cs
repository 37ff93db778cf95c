namespace Engine.Audio;

/// <summary>A voice: plays one clip at a time. Nothing here waits for the device.</summary>
public abstract class SoundSource
{
    private SoundClip? _clip;

    /// <summary>Another clip stops the one that plays.</summary>
    public SoundClip? Clip
    {
        get => _clip;
        set
        {
            Stop();
            _clip = value;
        }
    }

    /// <summary>0 to 1.</summary>
    public virtual float Volume { get; set; } = 1;

    /// <summary>Speed: 2 is an octave higher.</summary>
    public virtual float Pitch { get; set; } = 1;

    public abstract bool IsPlaying { get; }

    /// <summary>The clip has played to its end by itself, and nothing was asked for since.</summary>
    public abstract bool HasEnded { get; }

    /// <summary>In seconds of the clip. Set while stopped, it is where <see cref="Play"/> begins.</summary>
    public double Position
    {
        get => GetPosition();
        set
        {
            if (Clip == null || value < 0 || value > Clip.Length)
                throw new ArgumentOutOfRangeException(nameof(value), value, "The clip has no such position.");
            SetPosition(value);
        }
    }

    public void Play()
    {
        if (Clip != null)
            Start(Clip);
    }

    /// <summary>The next play begins at the start.</summary>
    public abstract void Stop();

    protected abstract void Start(SoundClip clip);
    protected abstract double GetPosition();
    protected abstract void SetPosition(double seconds);
}
