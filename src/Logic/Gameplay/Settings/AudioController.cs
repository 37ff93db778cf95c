/*
 * Answers whether a sound may be played, from the options in the save, the temporary mutes and the
 * background mode. Music and sound effects are two separate channels, and each category of effects
 * adds a switch that counts only while the effects channel is open. The channels and categories
 * hold no copy of the options: their delegates read and write the save directly. Changes made
 * through them raise AudioEvents, while CanPlayAudio only answers and changes nothing.
 */
using Logic.Content;
using Logic.Core;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>Decides whether a sound may play. Whoever plays the sounds follows <see cref="AudioEvents"/>.</summary>
public sealed class AudioController : BaseController
{
    public AudioController(UserDataModel userData)
    {
        // A channel saves the option through its last callback and then calls one of the two
        // before it, so those only raise events. They also run for a temporary mute, which must
        // leave the player's choice in the save alone.
        music = new(
            () => userData.musicEnabled,
            () => AudioEvents.MusicMuted(),
            () => AudioEvents.MusicUnmuted(),
            enabled => userData.musicEnabled = enabled);
        sfx = new(
            () => userData.soundsEnabled,
            () => AudioEvents.SoundMuted(),
            () => AudioEvents.SoundUnmuted(),
            enabled => userData.soundsEnabled = enabled);
        // A category has no callback for saving, so its mute and unmute callbacks write the option
        // themselves, before the event, so that listeners already read the new value.
        uiSounds = new(
            () => userData.uiSFXEnabled,
            () =>
            {
                userData.uiSFXEnabled = false;
                AudioEvents.UISoundMuted();
            },
            () =>
            {
                userData.uiSFXEnabled = true;
                AudioEvents.UISoundUnmuted();
            });
        clickSounds = new(
            () => userData.clickSFXEnabled,
            () =>
            {
                userData.clickSFXEnabled = false;
                AudioEvents.ClickSoundMuted();
            },
            () =>
            {
                userData.clickSFXEnabled = true;
                AudioEvents.ClickSoundUnmuted();
            });
        clickableSounds = new(
            () => userData.clickableSFXEnabled,
            () =>
            {
                userData.clickableSFXEnabled = false;
                AudioEvents.ClickablesSoundMuted();
            },
            () =>
            {
                userData.clickableSFXEnabled = true;
                AudioEvents.ClickablesSoundUnmuted();
            });
        monsterSounds = new(
            () => userData.monsterSFXEnabled,
            () =>
            {
                userData.monsterSFXEnabled = false;
                AudioEvents.MonsterSoundMuted();
            },
            () =>
            {
                userData.monsterSFXEnabled = true;
                AudioEvents.MonsterSoundUnmuted();
            });
    }

    public AudioSettings music { get; }
    public AudioSettings sfx { get; }
    public CategoricalAudioSettings uiSounds { get; }
    public CategoricalAudioSettings clickSounds { get; }
    public CategoricalAudioSettings clickableSounds { get; }
    public CategoricalAudioSettings monsterSounds { get; }

    public bool CanPlayAudio(uint audioId)
    {
        if (SettingsController.IsBackgroundModeEnabled())
            return false;

        // A sound without data or with an unlisted category gets true, even while both channels
        // are muted.
        return StaticData.GetData<SoundEffectData>(audioId)?.category switch
        {
            "ui" => sfx.CanPlayAudio() && uiSounds.IsEnabled(),
            "clickable" => sfx.CanPlayAudio() && clickableSounds.IsEnabled(),
            "click" => sfx.CanPlayAudio() && clickSounds.IsEnabled(),
            "monster" => sfx.CanPlayAudio() && monsterSounds.IsEnabled(),
            "music" => music.CanPlayAudio(),
            _ => true,
        };
    }
}
