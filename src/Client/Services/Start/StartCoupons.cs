/*
 * Starts coupons and then pending rewards, provided that the SDK is initialized; otherwise
 * neither.
 */
using Client.App;
using TallowmereSdk;

namespace Client.Services;

sealed class StartCoupons : StartupProcedure
{
    protected override void OnStart()
    {
        finished = true;
        if (!Tallowmere.IsInitialized)
            return;
        CouponsHandler.Init();
        PendingRewardsHandler.Init();
    }
}
