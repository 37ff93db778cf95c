using Client.App;
using Logic.Gameplay;

namespace Client.Services;

sealed class StartAnalytics : StartupProcedure
{
    protected override void OnStart()
    {
        finished = true;
        AnalyticsHandler.Init();
        TenjinHandler.Start();
        if (Controllers.userDataController.HasAcceptedPrivacyPolicy())
            SentryHandler.Initialize();
    }
}
