using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.App;

/// <summary>The save is read, and the rules are built upon it.</summary>
sealed class WaitForControllerInitialization : StartupProcedure
{
    protected override void OnStart()
    {
        Log("Waiting for controller initialization...");
        StartupEvents.SetStatus(SaveManager.loadError ? "" : GTexts.game_data_loaded_initializing_controllers);
    }

    public override void Update() => finished = Controllers.initialized;
}
