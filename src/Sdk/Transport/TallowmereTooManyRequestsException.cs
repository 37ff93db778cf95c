/*
 * Adds only a type of its own, so callers can catch this case apart.
 */
namespace TallowmereSdk;

public class TallowmereTooManyRequestsException(TallowmereResponse response) : TallowmereNetworkException(response);
