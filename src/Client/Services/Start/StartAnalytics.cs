using Client.App;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Services;

sealed class StartAnalytics : StartupProcedure
{
    protected override void OnStart()
    {
        finished = true;
        TellOfFailures(Stage.Current);
        AnalyticsHandler.Init();
        TenjinHandler.Start();
        if (Controllers.userDataController.HasAcceptedPrivacyPolicy())
            SentryHandler.Initialize();
    }

    /// <summary>Tells of each failure once: what fails in one frame fails in the next one, too.</summary>
    private static void TellOfFailures(Stage stage)
    {
        var write = stage.FailureLog;
        HashSet<string> told = [];
        stage.FailureLog = (message, failure) =>
        {
            write(message, failure);
            string error = $"{message} ({failure.GetType().Name})"; // The words of a failure may name files of the player.
            if (told.Add(error))
                GameEvents.RuntimeError(error);
        };
    }
}
