using Client.App;

namespace Client.Services;

/// <summary>What the services add to the start of the game.</summary>
public static class ServiceSteps
{
    public static void Register()
    {
        StartupServices.ServiceClient = () => new StartTallowmereSDK();
        StartupServices.AfterStart.AddRange([() => new StartAnnoucements(), () => new StartCoupons()]);
    }
}
