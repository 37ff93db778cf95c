namespace TallowmereSdk;

public class TallowmereMaintenanceException(TallowmereResponse response) : TallowmereNetworkException(response)
{
    /// <summary>Null also for the bare words that servers answer by themselves.</summary>
    public override string? LocalizedDisplayMessage => base.LocalizedDisplayMessage is "" or "Service Unavailable" ? null : base.LocalizedDisplayMessage;
}
