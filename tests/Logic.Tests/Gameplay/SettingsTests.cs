/*
 * Checks the settings and audio controllers directly on a new UserDataModel, without starting a
 * game. The controllers read and write that save, take the layout from Machine.Display and
 * announce changes through events. A test sets up display and save, builds its controllers, flips
 * switches and compares the answers, the saved fields and the list of events.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Gameplay;

public class SettingsTests : LogicTest
{
    /// <summary>
    /// Controllers made in the same test share this object, so what one of them writes is seen by
    /// the other.
    /// </summary>
    private readonly UserDataModel _save;

    public SettingsTests() => _save = new UserDataModel();

    [Theory]
    [InlineData(DisplayKind.Desktop, true)]
    [InlineData(DisplayKind.Phone, false)]
    public void The_master_switch_of_the_effects_counts_on_phones_only(DisplayKind display, bool shown)
    {
        Machine.Display = display;
        var settings = new SettingsController(_save);
        settings.ToggleVFX();

        // One toggle turns the master switch off. On a phone that silences the eight effects, on a
        // desktop they stay on.
        Assert.Equal(Enumerable.Repeat(shown, 8),
        [
            settings.IsFloatingGoldTextEnabled(), settings.IsFloatingDamageTextEnabled(), settings.IsZoneEntryTextEnabled(),
            settings.IsZoneCompleteTextEnabled(), settings.AreLevelUpAnimationsEnabled(),
            settings.AreAnimatedAutoclickersEnabled(), settings.AreAnimatedMonstersEnabled(),
            settings.ArePrimalSoulNotificationsEnabled(),
        ]);
        // This answer doesn't follow the master switch: it is true even on a phone, where
        // AreAnimatedMonstersEnabled has just been false.
        Assert.True(settings.CanShowAnimatedMonsters());
    }

    [Fact]
    public void Some_options_are_fixed_by_the_layout()
    {
        _save.critShakeEnabled = true;
        var desktop = new SettingsController(_save);
        // A controller keeps the layout it was made with, so the first one goes on answering as a
        // desktop and both can be compared side by side.
        Machine.Display = DisplayKind.Phone;
        var phone = new SettingsController(_save);
        int toggles = 0;
        UserDataEvents.ToggleSortAncientsById += _ => toggles++;

        _save.sortAncientsByName = false;
        // On a desktop this does nothing: the sort counts as on whatever the save says, no event
        // comes and the saved false stays. The phone's toggle below can therefore turn it to true.
        desktop.ToggleSortAncientByName();
        Assert.Equal((true, false, true), (desktop.IsSortAncientByNameEnabled(), desktop.IsShowHeroDPSEnabled(), desktop.IsCriticalHitScreenShakeEnabled()));
        Assert.Equal((false, true, false), (phone.IsSortAncientByNameEnabled(), phone.IsShowHeroDPSEnabled(), phone.IsCriticalHitScreenShakeEnabled()));
        Assert.Equal(0, toggles);
        phone.ToggleSortAncientByName();
        Assert.Equal((1, true), (toggles, _save.sortAncientsByName));
    }

    [Fact]
    public void Modes_are_announced_when_they_change()
    {
        var settings = new SettingsController(_save);
        List<string> events = [];
        UserDataEvents.BackgroundModeChanged += on => events.Add("background " + on);
        ProgressModeEvents.ProgressModeUpdated += on => events.Add("progress " + on);

        SettingsController.EnableBackgroundMode();
        // The mode is already on, so the repeated call must stay silent.
        SettingsController.EnableBackgroundMode();
        // The toggle switches the mode on, so the enabling after it is no change. The next two
        // calls are changes and raise events, but numTimesProgressModeToggled counts only the
        // toggle.
        settings.ToggleProgressMode();
        settings.EnableProgressMode();
        settings.DisableProgressMode();
        settings.EnableProgressMode();

        Assert.Equal(["background True", "progress True", "progress False", "progress True"], events);
        Assert.Equal(1, _save.numTimesProgressModeToggled);
    }

    [Fact]
    public void A_notification_once_switched_off_is_remembered()
    {
        var settings = new SettingsController(_save);
        // Two rounds switch each notification off and on again, so the settings end as they began
        // and only the memory of the switching remains.
        for (int i = 0; i < 2; i++)
        {
            settings.ToggleGoldNotifications();
            settings.ToggleBossFailedNotifications();
        }
        Assert.Equal((true, true, false), (_save.hasToggledOffGoldNotifications, settings.AreGoldNotificationsEnabled(), settings.HasToggledOffAllMobileNotifications()));
        // Gold and failed bosses were switched off before, so the mercenaries complete the set,
        // although gold is enabled again by now.
        settings.ToggleMercenaryNotifications();
        Assert.True(settings.HasToggledOffAllMobileNotifications());
    }

    [Fact]
    public void A_channel_sounds_when_the_player_wants_it_and_nothing_mutes_it()
    {
        var audio = new AudioController(_save);
        List<string> events = [];
        AudioEvents.MusicMuted += () => events.Add("muted");
        AudioEvents.MusicUnmuted += () => events.Add("unmuted");

        audio.music.MuteGame();
        audio.music.MuteGame();
        audio.music.TogglePlayerSetting();
        audio.music.TogglePlayerSetting();
        // The player's wish and the mute are kept apart: two toggles bring the wish back to on,
        // yet the mute still blocks the sound.
        Assert.Equal((true, false), (audio.music.IsEnabled(), audio.music.CanPlayAudio()));
        // One call undoes both calls of MuteGame, so mutes are not counted.
        audio.music.UnmuteGame();

        Assert.True(audio.music.CanPlayAudio());
        Assert.Equal(["muted", "muted", "muted", "unmuted"], events);
    }

    [Fact]
    public void Each_kind_of_sound_has_its_switches()
    {
        // Category "wind" has no switch here and id 5 is not in the table. Both go on sounding
        // until background mode silences everything.
        StaticData.BuildTable<SoundEffectData>(
            """[{"id": 1, "category": "ui"}, {"id": 2, "category": "click"}, {"id": 3, "category": "music"}, {"id": 4, "category": "wind"}]""",
            false, null, false);
        var audio = new AudioController(_save);
        bool[] Playing() => [.. Enumerable.Range(1, 5).Select(id => audio.CanPlayAudio((uint)id))];

        // The switches add up: each step keeps the earlier ones off and silences one more id, in
        // the order of the array.
        audio.uiSounds.Toggle();
        Assert.Equal([false, true, true, true, true], Playing());
        audio.sfx.TogglePlayerSetting();
        Assert.Equal([false, false, true, true, true], Playing());
        audio.music.MuteGame();
        Assert.Equal([false, false, false, true, true], Playing());
        SettingsController.EnableBackgroundMode();
        Assert.DoesNotContain(true, Playing());
    }
}
