/*
 * Lets handlers see or log each answer, refusals included, before errors are thrown.
 */
namespace TallowmereSdk;

public class ResponseReceivedEventArgs(TallowmereResponse response) : EventArgs
{
    public TallowmereResponse Response => response;
    public TallowmereRequest Request => response.Request;

    public void LogResponse() => response.Log();
}
