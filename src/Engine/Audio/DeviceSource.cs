using SDL;
using static SDL.SDL3;

namespace Engine.Audio;

/// <summary>
/// A voice of the sound device. The game's side only notes what is wanted and orders it; the sound thread
/// feeds the stream and notes how far it is.
/// </summary>
internal sealed unsafe class DeviceSource(DeviceAudio audio, bool isMusic) : SoundSource
{
    /// <summary>Enough for when a busy machine lets the sound thread wait.</summary>
    private const double SecondsAhead = 3;

    // Each play has a turn of its own; what the sound thread finds out about an older one no longer counts.
    private readonly Lock _gate = new();
    private int _turn;
    private bool _isPlaying;
    private bool _hasEnded;
    private double _position;
    private float _volume = 1;
    private float _pitch = 1;

    // Only the sound thread uses these fields.
    private readonly float[] _buffer = new float[8192];
    private SDL_AudioStream* _stream;
    private SoundClip? _fed;
    private SampleReader? _reader;
    private int _fedTurn;
    private long _framesFed;
    private bool _isAtEnd;
    private bool _isResting;

    public override bool IsPlaying
    {
        get
        {
            lock (_gate)
                return _isPlaying;
        }
    }

    public override bool HasEnded
    {
        get
        {
            lock (_gate)
                return _hasEnded;
        }
    }

    public override float Volume
    {
        get => _volume;
        set
        {
            if (_volume == value)
                return;
            _volume = value;
            audio.Order(Tune);
        }
    }

    public override float Pitch
    {
        get => _pitch;
        set
        {
            if (_pitch == value)
                return;
            _pitch = value;
            audio.Order(Tune);
        }
    }

    public override void Stop()
    {
        lock (_gate)
        {
            _position = 0;
            _hasEnded = false;
            if (!_isPlaying)
                return;
            _isPlaying = false;
            _turn++;
        }
        audio.Order(Silence);
    }

    protected override void Start(SoundClip clip)
    {
        if (IsPlaying)
            Stop();
        lock (_gate)
        {
            _isPlaying = true;
            _hasEnded = false;
            OrderBegin(clip);
        }
    }

    protected override double GetPosition()
    {
        lock (_gate)
            return _position;
    }

    protected override void SetPosition(double seconds)
    {
        lock (_gate)
        {
            _position = seconds;
            if (_isPlaying)
                OrderBegin(Clip!);
        }
    }

    private void OrderBegin(SoundClip clip)
    {
        int turn = ++_turn;
        double from = _position;
        audio.Order(() => Begin(clip, from, turn));
    }

    private void Begin(SoundClip clip, double from, int turn)
    {
        Silence();
        if (_fed != clip)
        {
            _reader?.Dispose();
            _reader = clip.Read();
            _fed = clip;
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = clip.Channels, freq = clip.Rate };
            if (_stream == null)
                _stream = SDL_CreateAudioStream(&format, null);
            else
                SDL_SetAudioStreamFormat(_stream, &format, null);
        }
        _fedTurn = turn;
        _framesFed = (long)(from * clip.Rate);
        _isAtEnd = false;
        _reader!.Seek(_framesFed);
        Tune();
        GoOn();
    }

    private void GoOn()
    {
        _isResting = false;
        audio.Feed(this);
        // A device that was closed meanwhile has let go of the stream.
        if (SDL_GetAudioStreamDevice(_stream) == 0)
            SDL_BindAudioStream(audio.Device, _stream);
    }

    /// <summary>Keeps the stream filled; false when the sound has ended or can't be heard.</summary>
    public bool Update()
    {
        lock (_gate)
        {
            // What was just stopped would go on for as long as is kept ready.
            if (_fedTurn != _turn)
                return false;
        }
        if (isMusic && (_volume == 0 || audio.Device == 0))
        {
            SDL_UnbindAudioStream(_stream); // It keeps what was read already, and goes on with it.
            _isResting = true;
            return false;
        }
        long ahead = (long)(SecondsAhead * _fed!.Rate);
        while (!_isAtEnd && Queued < ahead)
            Put();
        bool hasEnded = _isAtEnd && Queued == 0 || audio.Device == 0;
        double reached = Math.Max(0, _framesFed - Queued) / (double)_fed.Rate;
        lock (_gate)
        {
            if (_fedTurn != _turn)
                return false;
            _position = hasEnded ? 0 : reached;
            _isPlaying = !hasEnded;
            _hasEnded = hasEnded;
        }
        return !hasEnded;
    }

    private void Put()
    {
        int count = _reader!.Read(_buffer);
        if (count == 0)
        {
            _isAtEnd = true;
            SDL_FlushAudioStream(_stream);
            return;
        }
        fixed (float* samples = _buffer)
            SDL_PutAudioStreamData(_stream, (IntPtr)samples, count * sizeof(float));
        _framesFed += count / _fed!.Channels;
    }

    private long Queued => SDL_GetAudioStreamQueued(_stream) / (sizeof(float) * _fed!.Channels);

    private void Tune()
    {
        if (_stream == null)
            return;
        SDL_SetAudioStreamGain(_stream, _volume);
        SDL_SetAudioStreamFrequencyRatio(_stream, Math.Clamp(_pitch, 0.01f, 100));
        if (_isResting && _volume > 0)
            GoOn();
    }

    private void Silence()
    {
        _isResting = false;
        if (_stream != null)
            SDL_ClearAudioStream(_stream);
    }
}
