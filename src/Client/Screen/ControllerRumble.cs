using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>The game controller trembles at the player's own critical hits and at the fall of a boss.</summary>
public sealed class ControllerRumble : Component
{
    protected override void OnStarted()
    {
        MonsterEvents.ShowMonsterDamage += OnShowMonsterDamage;
        MonsterEvents.ShowMonsterDeath += OnShowMonsterDeath;
    }

    protected override void OnDestroyed()
    {
        MonsterEvents.ShowMonsterDamage -= OnShowMonsterDamage;
        MonsterEvents.ShowMonsterDeath -= OnShowMonsterDeath;
    }

    /// <summary>Autoclickers would never let it rest.</summary>
    private void OnShowMonsterDamage(BigNumber damage, bool isCritical)
    {
        if (isCritical && ControllerInput.IsHeld(ControllerAction.ClickMonster))
            Rumble(0.35f, 0.1f);
    }

    private void OnShowMonsterDeath(MonsterModel monster)
    {
        if (monster.isBoss)
            Rumble(0.7f, 0.3f);
    }

    private void Rumble(float strength, float seconds)
    {
        if (InputModeManager.IsControllerMode && Controllers.settingsController.IsControllerRumbleEnabled())
            Stage.Device.Rumble(strength, seconds);
    }
}
