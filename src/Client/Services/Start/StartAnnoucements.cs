/*
 * Starts the announcements if the SDK is initialized, and otherwise finishes without them.
 */
using Client.App;
using TallowmereSdk;

namespace Client.Services;

sealed class StartAnnoucements : StartupProcedure
{
    protected override void OnStart()
    {
        finished = true;
        if (Tallowmere.IsInitialized)
            AnnouncementHandler.Init();
    }
}
