/*
 * Checks playback on SDL's dummy driver, which takes sound in real time without a loudspeaker, and
 * once on the disk driver, whose output can be read back. The device works at its own pace, so
 * tests poll with Wait instead of expecting exact times. SDL's audio is shared by the whole
 * process: a device must have ended before the next one starts, which End ensures. SilentAudio is
 * tested apart from this, with a clock that the test sets.
 */
using Engine.Audio;
using SDL;

namespace Engine.Tests.Audio;

public sealed class SoundTests : IDisposable
{
    private readonly List<string> _log = [];
    private readonly DeviceAudio _device;

    public SoundTests()
    {
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "dummy"u8); // Runs in real time, and nobody hears it.
        _device = new DeviceAudio(_log.Add);
        Wait(() => SDL3.SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) != 0); // Before that, it would seem to have ended.
    }

    [Fact]
    public void Plays_to_the_end()
    {
        var source = _device.AddSource();
        // Half a second at 48000 samples a second.
        source.Clip = new SoundClip("beep", new float[24000]);
        Assert.False(source.IsPlaying);

        source.Play();

        Assert.True(source.IsPlaying);
        // On a busy machine the sound may be over before anybody looks.
        Wait(() => source.Position > 0 || source.HasEnded);
        Wait(() => !source.IsPlaying);
        // The position falls back to 0 at the end, so only HasEnded tells a finished sound from
        // one that hasn't begun. Playing again clears it.
        Assert.Equal((0, true), (source.Position, source.HasEnded));
        source.Play();
        Assert.Equal((true, false), (source.IsPlaying, source.HasEnded));
        Assert.Empty(_log);
    }

    [Fact]
    public void Streams_music_to_its_end()
    {
        var clip = SoundClip.Decode("music", TestSounds.Encode(12));
        Assert.Equal(12, clip.Length, 0.1);
        var music = _device.AddSource(isMusic: true);
        music.Clip = clip;
        // Starts shortly before the end, so the test needn't sit through twelve seconds.
        music.Position = clip.Length - 0.2;
        music.Play();
        Wait(() => music.Position > clip.Length - 0.15 || music.HasEnded);
        Wait(() => music.HasEnded);
        Assert.False(music.IsPlaying);

        // The decoder's own way to the first of these places never ends.
        foreach (double place in (double[])[0.009, 5])
        {
            music.Position = place;
            music.Play();
            // Passing the place proves that the decoder got there and went on; a search that never
            // ends fails here after 30 seconds.
            Wait(() => music.Position > place);
            music.Stop();
        }
        // Stop goes back to the start and, unlike running out, doesn't count as an end.
        Assert.Equal((false, 0.0, false), (music.IsPlaying, music.Position, music.HasEnded));
        Assert.Throws<ArgumentOutOfRangeException>(() => music.Position = 13);
    }

    [Fact]
    public void Muted_music_rests_and_goes_on_from_there()
    {
        var music = _device.AddSource(isMusic: true);
        music.Clip = new SoundClip("long", new float[48000 * 60]);
        music.Position = 30;
        music.Play();
        Wait(() => music.Position > 30.1);

        music.Volume = 0;
        double position = 0;
        // The mute takes a moment to arrive, so this repeats until the position stays exactly the
        // same for 300 ms.
        Wait(() =>
        {
            position = music.Position;
            Thread.Sleep(300);
            return music.Position == position;
        });
        Assert.True(music.IsPlaying);

        music.Volume = 1;
        Wait(() => music.Position > position);
        // Together with the wait above this shows that the music went on from where it rested,
        // neither from the start nor far ahead.
        Assert.True(music.Position < 40);
    }

    [Fact]
    public void Music_plays_on_beneath_effects_that_follow_each_other_without_a_pause()
    {
        var music = _device.AddSource(isMusic: true);
        music.Clip = new SoundClip("long", new float[48000 * 60]);
        music.Play();
        var effect = _device.AddSource();
        effect.Clip = new SoundClip("hit", new float[480]);
        // Each round starts the 10 ms effect again. If the effects kept the device from feeding
        // the music, it would never pass one second and the wait would run out.
        Wait(() =>
        {
            effect.Play();
            Thread.Sleep(20);
            return music.Position > 1;
        });
    }

    [Fact]
    public void Is_silent_at_once_when_stopped()
    {
        // The driver is chosen when SDL's audio starts, so the dummy device has to be gone before
        // the hint can matter. Dispose ends the same device again after the test, so DeviceAudio
        // has to bear being disposed twice.
        End(_device);
        string recording = Path.GetTempFileName();
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "disk"u8);
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DISK_OUTPUT_FILE, recording);
        int end;
        using (var recorder = new DeviceAudio(_log.Add))
        {
            var music = recorder.AddSource(isMusic: true);
            music.Clip = new SoundClip("loud", [.. Enumerable.Repeat(0.5f, 48000 * 60)]);
            music.Play();
            Wait(() => music.Position > 0.1);
            music.Stop();
            using var isStopped = new ManualResetEventSlim();
            // The signal is handed to the recorder after the stop, and waiting for it keeps the
            // length from being read before the stop has taken effect.
            recorder.Order(isStopped.Set);
            isStopped.Wait();
            // What the device has already taken is still heard.
            end = (int)new FileInfo(recording).Length + 16_384;
            // The device goes on writing while nothing plays; this waits for enough of that to
            // judge.
            Wait(() => new FileInfo(recording).Length > end + 50_000);
        }
        byte[] heard = File.ReadAllBytes(recording);
        File.Delete(recording);
        // Without sound before the stop, the silence after it would prove nothing.
        Assert.Contains(heard[..end], value => value != 0);
        Assert.DoesNotContain(heard[end..], value => value != 0);
    }

    [Fact]
    public void Plays_faster_at_a_higher_pitch()
    {
        var clip = new SoundClip("long", new float[48000 * 60]);
        var slow = _device.AddSource();
        var fast = _device.AddSource();
        fast.Pitch = 4;
        slow.Clip = fast.Clip = clip;
        slow.Play();
        fast.Play();
        // On a busy machine both run dry now and then and get equally far, or the fast one is over before anybody looks.
        Wait(() =>
        {
            double slowStart = slow.Position, fastStart = fast.Position;
            Thread.Sleep(300);
            double slowWay = slow.Position - slowStart;
            // At pitch 4 twice the way is enough, which leaves room for a busy machine. The fast
            // clip lasts 15 of its 60 seconds, so it can end within the wait; then it counts that
            // the slow one still plays.
            return slowWay > 0 && fast.Position - fastStart > 2 * slowWay || fast.HasEnded && slow.IsPlaying;
        });
    }

    [Fact]
    public void Refuses_a_file_that_is_no_sound() => Assert.Throws<InvalidDataException>(() => SoundClip.Decode("broken", new byte[500]));

    [Fact]
    public void Silence_tells_what_would_play()
    {
        double now = 0;
        var audio = new SilentAudio(() => now);
        var effect = audio.AddSource();
        var music = audio.AddSource(isMusic: true);
        effect.Clip = music.Clip = new SoundClip("beep", new float[48000]);
        music.Position = 0.5;
        effect.Play();
        music.Play();
        // The effect is at 0.75 of its one second. The music began at 0.5 and would be at 1.25, so
        // it is over and back at 0.
        now = 0.75;
        Assert.Equal((true, 0.75, false, 0.0), (effect.IsPlaying, effect.Position, music.IsPlaying, music.Position));
        now = 1.5;
        Assert.Equal((false, 0.0, true), (effect.IsPlaying, effect.Position, effect.HasEnded));
        music.Stop();
        // Stopping clears HasEnded even for music that had already run out.
        Assert.Equal((false, false), (music.IsPlaying, music.HasEnded));
    }

    private static void Wait(Func<bool> isRight) => Assert.True(SpinWait.SpinUntil(isRight, 30_000));

    public void Dispose() => End(_device);

    /// <summary>On a busy machine the device may end later than its owner waits, and would take the next one's sounds with it.</summary>
    private static void End(DeviceAudio device)
    {
        device.Dispose();
        Wait(() => SDL3.SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0);
    }
}
