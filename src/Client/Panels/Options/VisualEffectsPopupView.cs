using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What moves and flies on a phone. Without any effects all but the tiny monsters read as off.</summary>
public sealed class VisualEffectsPopupView : Component
{
    public SceneObject holder = null!;
    public CheckboxButtonView tinyMonsterToggle = null!;
    public CheckboxButtonView vfxToggle = null!;
    public Func<CheckboxButtonView> checkboxPrefab = null!;

    private static SettingsController Settings => Controllers.settingsController;

    public static void SetupCheckbox(CheckboxButtonView checkbox, GameText label, Action toggle, Func<bool> state)
    {
        checkbox.SetLabel(label);
        checkbox.Setup(toggle, state);
    }

    public void AddCheckbox(GameText label, Action toggle, Func<bool> state)
    {
        var checkbox = checkboxPrefab();
        holder.Children.Add(checkbox.Object);
        SetupCheckbox(checkbox, label, toggle, state);
    }

    protected override void OnStarted()
    {
        SetupCheckbox(tinyMonsterToggle, TTexts.tiny_monsters_purely_aesthetic, () => Settings.ToggleTinyMonsters(), () => Settings.AreTinyMonstersEnabled());
        SetupCheckbox(vfxToggle, VTexts.visual_effects, () => Settings.ToggleVFX(), () => Settings.AreVFXEnabled());
        AddCheckbox(STexts.show_gold_text, () => Settings.ToggleFloatingGoldText(), () => Settings.IsFloatingGoldTextEnabled());
        AddCheckbox(STexts.show_damage_text, () => Settings.ToggleFloatingDamageText(), () => Settings.IsFloatingDamageTextEnabled());
        AddCheckbox(STexts.show_entering_zone_text, () => Settings.ToggleZoneEntryText(), () => Settings.IsZoneEntryTextEnabled());
        AddCheckbox(STexts.show_zone_complete_text, () => Settings.ToggleZoneCompleteText(), () => Settings.IsZoneCompleteTextEnabled());
        AddCheckbox(STexts.show_primal_souls_text, () => Settings.TogglePrimalSoulNotifications(), () => Settings.ArePrimalSoulNotificationsEnabled());
        AddCheckbox(LTexts.level_up_animations, () => Settings.ToggleLevelUpAnimations(), () => Settings.AreLevelUpAnimationsEnabled());
        AddCheckbox(ATexts.animated_auto_clickers, () => Settings.ToggleAnimatedAutoclickers(), () => Settings.AreAnimatedAutoclickersEnabled());
        AddCheckbox(ATexts.animated_monsters, () => Settings.ToggleAnimatedMonsters(), () => Settings.AreAnimatedMonstersEnabled());
    }
}
