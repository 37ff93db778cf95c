namespace TallowmereSdk;

/// <summary>The server doesn't take the code. Its message says why.</summary>
public class CouponRedeemException(TallowmereResponse response) : TallowmereNetworkException(response);
