/*
 * Fills the phone's page of visual effects when it starts. Two boxes that are already in place are
 * bound to the tiny monsters and to the effects as a whole; the others are made from the prefab,
 * one for each VisualSetting marked for phones, in list order.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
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
        // Settings is read inside the lambdas, so each call asks the controller of that moment
        // instead of one kept from the start.
        SetupCheckbox(tinyMonsterToggle, TTexts.tiny_monsters_purely_aesthetic, () => Settings.ToggleTinyMonsters(), () => Settings.AreTinyMonstersEnabled());
        SetupCheckbox(vfxToggle, VTexts.visual_effects, () => Settings.ToggleVFX(), () => Settings.AreVFXEnabled());
        foreach (var setting in VisualSetting.All.Where(setting => setting.IsOnPhones))
            AddCheckbox(setting.Label, setting.Toggle, setting.IsEnabled);
    }
}
