/*
 * Answers which visual effects to show and toggles them. Most questions pass the saved option
 * through CheckVisualSetting, which adds the master switch on the phone layout, while the toggles
 * change only the saved option. An effect can therefore stay hidden after its own option was
 * turned on. Toggles for things already on the screen also raise an event.
 */
using Logic.Core;

namespace Logic.Gameplay;

public sealed partial class SettingsController
{
    /// <summary>On the phone layout one master switch turns off all visual effects.</summary>
    public bool CheckVisualSetting(bool isSettingEnabled) =>
        isSettingEnabled && (!isMobile || persistentVars.allVisualEffects);

    public bool AreVFXEnabled() => persistentVars.allVisualEffects;
    /// <summary>
    /// On the phone layout the answers for animated autoclickers and monsters depend on this switch
    /// too, so their listeners are notified along with those of the effects. On other layouts those
    /// two follow their own options alone.
    /// </summary>
    public void ToggleVFX()
    {
        bool enabled = Flip(ref persistentVars.allVisualEffects);
        if (isMobile)
        {
            UserDataEvents.AnimatedAutoclickersToggled(enabled);
            UserDataEvents.AnimatedMonstersToggled(enabled);
        }
        GameEvents.VFXToggled(enabled);
    }

    /// <summary>
    /// The save holds that the texts are disabled, so the value is negated here and the toggle
    /// flips the negative field. The damage texts work the same way.
    /// </summary>
    public bool IsFloatingGoldTextEnabled() => CheckVisualSetting(!userDataModel.goldFloatersDisabled);
    public void ToggleFloatingGoldText() => Flip(ref userDataModel.goldFloatersDisabled);

    public bool IsFloatingDamageTextEnabled() => CheckVisualSetting(!userDataModel.damageFloatersDisabled);
    public void ToggleFloatingDamageText() => Flip(ref userDataModel.damageFloatersDisabled);

    public bool IsZoneEntryTextEnabled() => CheckVisualSetting(userDataModel.showEnteringZoneText);
    public void ToggleZoneEntryText() => Flip(ref userDataModel.showEnteringZoneText);

    public bool IsZoneCompleteTextEnabled() => CheckVisualSetting(userDataModel.showZoneCompleteText);
    public void ToggleZoneCompleteText() => Flip(ref userDataModel.showZoneCompleteText);

    public bool AreLevelUpAnimationsEnabled() => CheckVisualSetting(userDataModel.animatedLevelUps);
    public void ToggleLevelUpAnimations() => Flip(ref userDataModel.animatedLevelUps);

    /// <summary>
    /// The phone layout never shakes the screen, whatever is saved. The toggle still changes the
    /// option there, and it shows on another layout.
    /// </summary>
    public bool IsCriticalHitScreenShakeEnabled() => !isMobile && userDataModel.critShakeEnabled;
    public void ToggleCriticalHitScreenShake() => Flip(ref userDataModel.critShakeEnabled);

    public bool AreAnimatedAutoclickersEnabled() => CheckVisualSetting(userDataModel.animatedAutoclickers);
    public void ToggleAnimatedAutoclickers() =>
        UserDataEvents.AnimatedAutoclickersToggled(Flip(ref userDataModel.animatedAutoclickers));

    /// <summary>
    /// Not tied to the master switch, unlike the animation of the autoclickers.
    /// </summary>
    public bool IsTransparentAutoclickersEnabled() => userDataModel.transparentAutoclickerMode;
    public void ToggleTransparentAutoclickersEnabled() =>
        UserDataEvents.TransparentAutoclickersToggled(Flip(ref userDataModel.transparentAutoclickerMode));

    public bool AreAnimatedMonstersEnabled() => CheckVisualSetting(userDataModel.animatedMonsters);

    /// <summary>The player's choice, whatever the master switch says.</summary>
    public bool CanShowAnimatedMonsters() => userDataModel.animatedMonsters;
    public void ToggleAnimatedMonsters() =>
        UserDataEvents.AnimatedMonstersToggled(Flip(ref userDataModel.animatedMonsters));

    public bool AreTinyMonstersEnabled() => userDataModel.tinyMonsters;
    public void ToggleTinyMonsters() => UserDataEvents.TinyMonstersToggled(Flip(ref userDataModel.tinyMonsters));
}
