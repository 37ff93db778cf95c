/*
 * Lets handlers see or log a request before the transport gets it.
 */
namespace TallowmereSdk;

public class RequestSendingEventArgs(TallowmereRequest request) : EventArgs
{
    public TallowmereRequest Request => request;

    public void LogRequest() => request.Log();
}
