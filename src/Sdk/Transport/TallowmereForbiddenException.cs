/*
 * Stands for status 403 when no known reason decides first.
 */
namespace TallowmereSdk;

public class TallowmereForbiddenException(TallowmereResponse response) : TallowmereNetworkException(response)
{
    public string Reason => ResponseData.GetText("reason") ?? "";
}
