/*
 * Passes sound requests and changes of the mute settings to whatever plays the audio. The two play
 * events with an id name the asset; the mute events carry nothing, as the choice of event is the
 * whole message. Each kind of sound has a pair, one for muted and one for unmuted, and each event
 * has its own wrapper, so raising one never raises another. Handlers run one after the other on
 * the thread of the caller.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>Asks for sounds by their id and tells which kinds of sound were muted.</summary>
public static class AudioEvents
{
    /// <summary>
    /// Music and effects share this type, so a handler for one also fits the other; the id alone
    /// doesn't say which was meant.
    /// </summary>
    public delegate void AudioEventDelegate(uint audioAssetId);

    [AllowNull]
    public static AudioEventDelegate PlayMusic { get => _onPlayMusic.value; set => _onPlayMusic.value = value; }
    private static readonly EventWrapper<AudioEventDelegate> _onPlayMusic = new(_ => { });

    [AllowNull]
    public static AudioEventDelegate PlaySFX { get => _onPlaySFX.value; set => _onPlaySFX.value = value; }
    private static readonly EventWrapper<AudioEventDelegate> _onPlaySFX = new(_ => { });

    /// <summary>
    /// No state is passed or kept here: a listener that subscribes after the event was raised
    /// doesn't hear of it and has to read the current setting elsewhere.
    /// </summary>
    [AllowNull]
    public static Action MusicMuted { get => _onMuteMusic.value; set => _onMuteMusic.value = value; }
    private static readonly EventWrapper<Action> _onMuteMusic = new(() => { });

    [AllowNull]
    public static Action MusicUnmuted { get => _onUnmuteMusic.value; set => _onUnmuteMusic.value = value; }
    private static readonly EventWrapper<Action> _onUnmuteMusic = new(() => { });

    /// <summary>
    /// Separate from the UI, click, clickables and monster events below; raising this one does not
    /// raise theirs.
    /// </summary>
    [AllowNull]
    public static Action SoundMuted { get => _onMuteSound.value; set => _onMuteSound.value = value; }
    private static readonly EventWrapper<Action> _onMuteSound = new(() => { });

    [AllowNull]
    public static Action SoundUnmuted { get => _onUnmuteSound.value; set => _onUnmuteSound.value = value; }
    private static readonly EventWrapper<Action> _onUnmuteSound = new(() => { });

    [AllowNull]
    public static Action UISoundMuted { get => _onMuteUISound.value; set => _onMuteUISound.value = value; }
    private static readonly EventWrapper<Action> _onMuteUISound = new(() => { });

    [AllowNull]
    public static Action UISoundUnmuted { get => _onUnmuteUISound.value; set => _onUnmuteUISound.value = value; }
    private static readonly EventWrapper<Action> _onUnmuteUISound = new(() => { });

    /// <summary>
    /// Easily confused with the ClickablesSound pair below. Both are plain Actions, so a handler
    /// attached to the wrong one still compiles.
    /// </summary>
    [AllowNull]
    public static Action ClickSoundMuted { get => _onMuteClickSound.value; set => _onMuteClickSound.value = value; }
    private static readonly EventWrapper<Action> _onMuteClickSound = new(() => { });

    [AllowNull]
    public static Action ClickSoundUnmuted { get => _onUnmuteClickSound.value; set => _onUnmuteClickSound.value = value; }
    private static readonly EventWrapper<Action> _onUnmuteClickSound = new(() => { });

    [AllowNull]
    public static Action ClickablesSoundMuted { get => _onMuteClickablesSound.value; set => _onMuteClickablesSound.value = value; }
    private static readonly EventWrapper<Action> _onMuteClickablesSound = new(() => { });

    [AllowNull]
    public static Action ClickablesSoundUnmuted { get => _onUnmuteClickablesSound.value; set => _onUnmuteClickablesSound.value = value; }
    private static readonly EventWrapper<Action> _onUnmuteClickablesSound = new(() => { });

    [AllowNull]
    public static Action MonsterSoundMuted { get => _onMuteMonsterSound.value; set => _onMuteMonsterSound.value = value; }
    private static readonly EventWrapper<Action> _onMuteMonsterSound = new(() => { });

    [AllowNull]
    public static Action MonsterSoundUnmuted { get => _onUnmuteMonsterSound.value; set => _onUnmuteMonsterSound.value = value; }
    private static readonly EventWrapper<Action> _onUnmuteMonsterSound = new(() => { });

    /// <summary>
    /// Takes no asset id, unlike PlaySFX, so the listener decides which sound belongs to a button
    /// click.
    /// </summary>
    [AllowNull]
    public static Action PlayButtonClick { get => _onPlayButtonClick.value; set => _onPlayButtonClick.value = value; }
    private static readonly EventWrapper<Action> _onPlayButtonClick = new(() => { });
}
