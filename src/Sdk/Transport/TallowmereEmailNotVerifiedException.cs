/*
 * Chosen by the reason "auth:email-not-verified", whatever the status.
 */
namespace TallowmereSdk;

public class TallowmereEmailNotVerifiedException(TallowmereResponse response) : TallowmereForbiddenException(response);
