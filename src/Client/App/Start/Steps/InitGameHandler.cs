/*
 * Sets off the game handler's loading and then asks it in each Update whether it is ready.
 */
using Logic.Texts;

namespace Client.App;

/// <summary>Loads the content and the save.</summary>
sealed class InitGameHandler : StartupProcedure
{
    protected override void OnStart()
    {
        // No loading text when the handler is ready already.
        if (!GameHandler.IsReady)
            StartupEvents.SetStatus(LTexts.loading_save_data);
        GameHandler.Init();
    }

    public override void Update() => finished = GameHandler.IsReady;
}
