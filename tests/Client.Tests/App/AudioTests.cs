/*
 * Plays sounds through a wrapped audio device that keeps each voice it hands out, so the tests can
 * look at clip, volume and position. The first voice belongs to the music and the rest to effects.
 * Clips load in the background, and Load waits for one. Game time moves with Host.Run, while the
 * gap between equal effects is measured with Machine.Milliseconds, which the tests set themselves.
 */
using Client.App;
using Engine.Audio;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.App;

public sealed class AudioTests : ClientTest
{
    private const uint Click = 1, Music = 39, MonsterLeaves = 101;
    private const int Marsh = 21;

    /// <summary>Silent, but shows its voices.</summary>
    private sealed class Ears(IAudio audio) : IAudio
    {
        public List<SoundSource> Voices { get; } = [];

        public SoundSource AddSource(bool isMusic)
        {
            Voices.Add(audio.AddSource(isMusic));
            return Voices[^1];
        }
    }

    private readonly Ears _ears;
    /// <summary>
    /// The controller reads the hour through a closure, so a test can change it after the
    /// constructor. At noon the first song is the one asked for.
    /// </summary>
    private int _hour = 12;

    public AudioTests()
    {
        // Must come before the playback controller joins the stage, or its voices would be handed
        // out unseen.
        Host.Device.Audio = _ears = new Ears(Host.Device.Audio);
        Play(new UserDataModel());
        AudioAssets.Init();
        AddressablesDownloader.Init();
        Host.Stage.Add(new SceneObject("Sound", new AudioPlaybackController { Hour = () => _hour }));
        Host.Step();
    }

    /// <summary>
    /// Relies on the controller asking for its music voice before those for effects.
    /// </summary>
    private SoundSource MusicVoice => _ears.Voices[0];
    private int EffectsPlaying => _ears.Voices.Skip(1).Count(voice => voice.IsPlaying);

    [Fact]
    public void Effects_play_up_to_fifteen_at_once_and_none_twice_in_a_moment()
    {
        AudioEvents.PlaySFX(MonsterLeaves); // Loaded only now, so it is never heard.
        Load(MonsterLeaves);
        Load(Click);
        Assert.Equal(0, EffectsPlaying);

        // The first click sounds. After 65 ms the next is swallowed, and 1 ms later, at 66 ms, one
        // sounds again. So a swallowed click does not start the wait anew.
        foreach (var (milliseconds, count) in new[] { (0, 1), (65, 1), (1, 2) })
        {
            Machine.Milliseconds += milliseconds;
            AudioEvents.PlayButtonClick();
            Assert.Equal(count, EffectsPlaying);
        }
        // Two are playing already, so twenty more would make 22; the limit holds them at 15.
        for (int i = 0; i < 20; i++)
        {
            Machine.Milliseconds += 66;
            AudioEvents.PlaySFX(Click);
        }
        Assert.Equal(15, EffectsPlaying);
        // All together they carry little more than one.
        Assert.InRange(_ears.Voices.Skip(1).Sum(voice => voice.Volume * voice.Volume), 0, 4 * AudioPlaybackController.EffectVolume * AudioPlaybackController.EffectVolume);
        AudioEvents.PlaySFX(9999); // No such sound.
    }

    [Fact]
    public void The_players_switches_silence_the_music_but_let_it_run()
    {
        // Unlike an effect, music asked for before it is loaded starts as soon as it is there.
        AudioEvents.PlayMusic(Music);
        Load(Music);
        Assert.True(MusicVoice.IsPlaying);
        Assert.Equal(0.33f, MusicVoice.Volume);

        Controllers.audioController.music.TogglePlayerSetting();
        Controllers.audioController.sfx.TogglePlayerSetting();
        Assert.All(_ears.Voices, voice => Assert.Equal(0, voice.Volume));
        Assert.True(MusicVoice.IsPlaying);
        Load(Click);
        AudioEvents.PlaySFX(Click);
        // A silenced effect is not started at all, whereas silenced music goes on at volume 0.
        Assert.Equal(0, EffectsPlaying);

        Controllers.audioController.music.TogglePlayerSetting();
        Assert.Equal(0.33f, MusicVoice.Volume);
        // After a second of playing, asking for the same music starts it from the beginning.
        Host.Run(1);
        AudioEvents.PlayMusic(Music);
        Assert.Equal(0, MusicVoice.Position);
    }

    [Fact]
    public void Music_that_comes_late_does_not_drown_what_was_asked_for_since()
    {
        Load(Click);
        AudioEvents.PlayMusic(Music);
        // The click serves as the second piece because it is loaded already and starts at once.
        // The first piece, loaded later, must not replace it.
        AudioEvents.PlayMusic(Click);
        Load(Music);
        Host.Step();
        Assert.Same(AudioAssets.GetAudioClip(Click), MusicVoice.Clip);
    }

    [Fact]
    public void Music_that_an_advert_stopped_goes_on_where_it_was()
    {
        AudioEvents.PlayMusic(Music);
        Load(Music);
        Host.Run(5);
        // The advert is announced before the game goes to the background and comes back. A
        // position between 5 and 6 shows that the music went on instead of starting again.
        GameEvents.AdWatched();
        SettingsController.EnableBackgroundMode();
        SettingsController.DisableBackgroundMode();
        Host.Run(0.5f);
        Assert.InRange(MusicVoice.Position, 5, 6);

        // About half a second after the advert a stopped voice is started again. Some four seconds
        // after it, a stop is left as it is.
        MusicVoice.Stop();
        Host.Run(0.5f);
        Assert.True(MusicVoice.IsPlaying);
        Host.Run(3);
        MusicVoice.Stop();
        Host.Run(1);
        Assert.False(MusicVoice.IsPlaying);
    }

    [Fact]
    public void A_song_plays_to_its_end_wherever_the_heroes_go_and_the_next_one_waits_a_while()
    {
        // Loaded beforehand, so that waiting for a file does not add to the silence measured
        // below.
        foreach (uint song in (uint[])[Music, SoundIds.Caravan, SoundIds.Teatime])
            Load(song);
        AudioEvents.PlayMusic(Music);
        Controllers.zoneController.SetCurZoneByHeight(Marsh, Game.Instance.currentZone);
        Host.Run(1);
        Assert.Same(AudioAssets.GetAudioClip(Music), MusicVoice.Clip);
        // Jumps to the end of the song, so the silence begins without playing it through.
        MusicVoice.Position = MusicVoice.Clip!.Length;
        // An advert in the silence doesn't end it.
        GameEvents.AdWatched();
        SettingsController.EnableBackgroundMode();
        SettingsController.DisableBackgroundMode();
        // One second before the shortest silence is over nothing may play. The second run brings
        // the total to the longest silence plus one second, when the next song must have begun.
        Host.Run(Songbook.ShortestSilence - 1);
        Assert.False(MusicVoice.IsPlaying);
        Host.Run(Songbook.LongestSilence - Songbook.ShortestSilence + 2);
        Assert.Same(AudioAssets.GetAudioClip(SoundIds.Caravan), MusicVoice.Clip);
        Assert.True(MusicVoice.IsPlaying);
    }

    /// <summary>
    /// The place in each list is the turn: in the first row turn 0 and turn 3 give Journey, and
    /// turn 5 gives Snowglobe.
    /// </summary>
    [Theory]
    [InlineData(1, 12, new[] { SoundIds.Journey, SoundIds.Teatime, SoundIds.Caravan, SoundIds.Journey, SoundIds.Teatime, SoundIds.Snowglobe })]
    [InlineData(6, 20, new[] { SoundIds.Journey, SoundIds.Snowglobe, SoundIds.Teatime, SoundIds.Journey })]
    [InlineData(5, 5, new[] { SoundIds.Lullaby, SoundIds.Snowglobe, SoundIds.Lullaby })]
    public void Songs_take_turns(uint land, int hour, uint[] songs) => Assert.Equal(songs, songs.Select((_, turn) => Songbook.GetSong(turn, land, hour)));

    [Fact]
    public void Who_opens_the_game_at_night_hears_the_lullaby()
    {
        // Set before any music is asked for. The lullaby then takes the place of the song that was
        // requested.
        _hour = 23;
        AudioEvents.PlayMusic(Music);
        Load(SoundIds.Lullaby);
        Host.Step();
        Assert.Same(AudioAssets.GetAudioClip(SoundIds.Lullaby), MusicVoice.Clip);
    }

    [Fact]
    public void The_outsiders_realm_is_heard_while_the_music_is_muted()
    {
        AudioEvents.PlayMusic(Music);
        Load(Music);
        Load(SoundIds.OutsidersRealm);
        // This mute comes from the game, not from the player's switch, and leaves the effects
        // alone.
        Controllers.audioController.music.MuteGame();
        AudioEvents.PlaySFX(SoundIds.OutsidersRealm);
        Assert.Equal((0, 1), (MusicVoice.Volume, EffectsPlaying));
    }

    /// <summary>
    /// Asking for a clip also starts its loading and gives null until it is ready. Steps of 0
    /// seconds let the loading go on without moving game time, and after 30 real seconds the test
    /// gives up.
    /// </summary>
    private void Load(uint sound)
    {
        var latest = DateTime.UtcNow.AddSeconds(30);
        while (AudioAssets.GetAudioClip(sound) == null)
        {
            Assert.True(DateTime.UtcNow < latest, $"Sound {sound} does not load.");
            Host.Step(0);
        }
    }
}
