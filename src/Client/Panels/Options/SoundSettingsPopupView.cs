/*
 * Binds four checkboxes to the switches of the audio controller, one per SoundType. Each box gets
 * a toggle and a state reader built from the same type, so ToggleSettings writes what
 * AreSoundsEnabled reads back. The sfx switch stands above the other three.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Which sounds a phone plays.</summary>
public sealed class SoundSettingsPopupView : Component
{
    public enum SoundType
    {
        All,
        Click,
        UI,
        Monster,
    }

    public CheckboxButtonView checkboxA = null!;
    public CheckboxButtonView checkboxB = null!;
    public CheckboxButtonView checkboxC = null!;
    public CheckboxButtonView checkboxD = null!;

    private static AudioController Audio => Controllers.audioController;

    public static void ToggleSettings(SoundType type)
    {
        switch (type)
        {
            case SoundType.All:
                Audio.sfx.TogglePlayerSetting();
                break;
            case SoundType.Click:
                Audio.clickSounds.Toggle();
                break;
            case SoundType.UI:
                Audio.uiSounds.Toggle();
                break;
            case SoundType.Monster:
                Audio.monsterSounds.Toggle();
                break;
        }
    }

    /// <summary>
    /// The sfx switch is tested first: while it is off every type reads as off, though the other
    /// switches keep their own value. With sfx off and clickSounds on, Click reads false, and true
    /// again once sfx is back on. All needs no further test and falls to the default.
    /// </summary>
    public static bool AreSoundsEnabled(SoundType type) => Audio.sfx.IsEnabled() && type switch
    {
        SoundType.Click => Audio.clickSounds.IsEnabled(),
        SoundType.UI => Audio.uiSounds.IsEnabled(),
        SoundType.Monster => Audio.monsterSounds.IsEnabled(),
        _ => true,
    };

    protected override void OnStarted()
    {
        Setup(checkboxA, STexts.sound_effects_enabled, SoundType.All);
        Setup(checkboxB, CTexts.click_sounds_enabled, SoundType.Click);
        Setup(checkboxC, UTexts.ui_sounds_enabled, SoundType.UI);
        Setup(checkboxD, MTexts.monster_sounds_enabled, SoundType.Monster);
    }

    private static void Setup(CheckboxButtonView box, GameText label, SoundType type)
    {
        box.SetLabel(label);
        box.Setup(() => ToggleSettings(type), () => AreSoundsEnabled(type));
    }
}
