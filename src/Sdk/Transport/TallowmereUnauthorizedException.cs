/*
 * Adds only a type, so that callers can catch this case by itself.
 */
namespace TallowmereSdk;

public class TallowmereUnauthorizedException(TallowmereResponse response) : TallowmereNetworkException(response);
