using System.Collections.Concurrent;
using SDL;
using static SDL.SDL3;

namespace Engine.Audio;

/// <summary>
/// Plays through the system's sound device. Everything that could take time (opening the device, decoding, feeding)
/// happens on a thread of its own. While nothing plays it sleeps, and the device is closed. Without a device the sounds run
/// silently.
/// </summary>
public sealed class DeviceAudio : IAudio, IDisposable
{
    private static readonly TimeSpan _tick = TimeSpan.FromMilliseconds(100);
    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Held while SDL starts its sound. It would crash if another thread started its controllers meanwhile: both load the
    /// same library, and use it before the other has finished.
    /// </summary>
    internal static readonly Lock Opening = new();

    private readonly BlockingCollection<Action> _orders = [];
    private readonly List<DeviceSource> _playing = [];
    private readonly Action<string> _log;
    private readonly Thread _thread;

    public DeviceAudio(Action<string> log)
    {
        _log = log;
        _thread = new Thread(Run) { IsBackground = true, Name = "Sound" };
        _thread.Start();
    }

    /// <summary>Zero while the device is closed.</summary>
    internal SDL_AudioDeviceID Device { get; private set; }

    public SoundSource AddSource(bool isMusic = false) => new DeviceSource(this, isMusic);

    /// <summary>Has something done on the sound thread.</summary>
    internal void Order(Action order)
    {
        if (!_orders.IsAddingCompleted)
            _orders.Add(order);
    }

    internal void Feed(DeviceSource source)
    {
        if (Device == 0)
            Device = TryOpen();
        if (!_playing.Contains(source))
            _playing.Add(source);
    }

    public void Dispose()
    {
        _orders.CompleteAdding();
        _thread.Join(_patience); // A sound server that hangs would keep it for ever.
    }

    private void Run()
    {
        lock (Opening)
            Device = OpenDevice();
        while (!_orders.IsCompleted)
        {
            var rest = _playing.Count > 0 ? _tick : Device != 0 ? _patience : Timeout.InfiniteTimeSpan;
            if (_orders.TryTake(out var order, rest))
                Attempt(order);
            else if (_playing.Count == 0)
                CloseDevice();
            // After an order, too: they may come without a pause, and what plays must not run dry meanwhile.
            _playing.RemoveAll(source => !Attempt(source.Update));
        }
        CloseDevice();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private void CloseDevice()
    {
        if (Device != 0)
            SDL_CloseAudioDevice(Device);
        Device = 0;
    }

    private bool Attempt(Func<bool> work)
    {
        try
        {
            return work();
        }
        catch (Exception failure)
        {
            _log($"A sound failed: {failure.Message}");
            return false;
        }
    }

    private void Attempt(Action work) => Attempt(() =>
    {
        work();
        return true;
    });

    private SDL_AudioDeviceID OpenDevice()
    {
        QuietAlsa.Apply();
        // 43 ms, twice the usual: half the work, and still too short to notice after a click.
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, "2048"u8);
        if (PulseServer.IsWithoutOutput())
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "alsa"u8);
        if (TryOpen() is var device and not 0)
            return device;
        _log($"There is no sound device ({SDL_GetError()}); the game stays silent.");
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        return TryOpen();
    }

    private static unsafe SDL_AudioDeviceID TryOpen() =>
        SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0 || SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)
            ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)
            : 0;
}
