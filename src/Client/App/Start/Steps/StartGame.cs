/*
 * Starts the game unless it is running already, and finishes within OnStart without waiting for an
 * Update.
 */
using Logic.Gameplay;
using Logic.Texts;

namespace Client.App;

sealed class StartGame : StartupProcedure
{
    protected override void OnStart()
    {
        Log("Starting game...");
        if (!Game.Instance.started)
        {
            StartupEvents.SetStatus(STexts.starting_game);
            Game.Instance.Start();
        }
        finished = true;
    }
}
