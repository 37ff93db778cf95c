/*
 * Checks how a refused answer becomes an exception. Each story sets a body and status, sends a
 * request and looks at what is thrown: the status and the "reason" choose the type, the "message"
 * becomes the text for the player, and "meta" and "errors" fill the details of special types. A
 * 401 may also clear the token.
 */
using System.Text;

namespace Sdk.Tests.Transport;

public sealed class ErrorTests : SdkTest
{
    /// <summary>
    /// A known reason goes before the status: 401 with client:outdated isn't Unauthorized. Bodies
    /// of an odd shape still give the right type: an array, an object as message or a doubled key
    /// just leave the text null, while the number 7 becomes "7". The stock phrase "Service
    /// Unavailable" isn't shown to the player, but "Back at noon" is. Of these rows, 429, 500 and
    /// 503 may be tried again.
    /// </summary>
    [Theory]
    [InlineData(400, "{\"message\":\"No.\"}", typeof(TallowmereNetworkException), "No.", false)]
    [InlineData(401, "[1]", typeof(TallowmereUnauthorizedException), null, false)]
    [InlineData(401, "{\"reason\":\"client:outdated\"}", typeof(TallowmereClientOutdatedException), null, false)]
    [InlineData(403, "{\"reason\":{}}", typeof(TallowmereForbiddenException), null, false)]
    [InlineData(403, "{\"reason\":\"auth:email-not-verified\",\"message\":7}", typeof(TallowmereEmailNotVerifiedException), "7", false)]
    [InlineData(409, "{\"message\":{}}", typeof(TallowmereConflictException), null, false)]
    [InlineData(422, "{\"message\":\"a\",\"message\":\"b\"}", typeof(TallowmereValidationException), null, false)]
    [InlineData(429, "", typeof(TallowmereTooManyRequestsException), null, true)]
    [InlineData(500, "<html>", typeof(TallowmereNetworkException), null, true)]
    [InlineData(503, "{\"message\":\"Service Unavailable\"}", typeof(TallowmereMaintenanceException), null, true)]
    [InlineData(503, "{\"message\":\"Back at noon\"}", typeof(TallowmereMaintenanceException), "Back at noon", true)]
    public void Each_refusal_has_its_kind(int status, string body, Type kind, string? message, bool shouldRetry) => Play(async () =>
    {
        Answer(body, status);
        // ThrowsAny lets subclasses through, so that IsType can then compare the exact type.
        var failure = await Assert.ThrowsAnyAsync<TallowmereNetworkException>(() => TallowmereHttpClient.SendJsonAsync("GET", Server.Address));
        Assert.IsType(kind, failure);
        Assert.Equal((status, message, shouldRetry), (failure.Status, failure.LocalizedDisplayMessage, failure.ShouldRetry));
    });

    /// <summary>
    /// The body decides, not its label: JSON sent as text/html still signs out, but a 401 with an
    /// HTML page leaves the token alone.
    /// </summary>
    [Theory]
    [InlineData("application/problem+json", "{\"message\":\"No.\"}", true)]
    [InlineData("text/html", "{\"message\":\"No.\"}", true)]
    [InlineData("text/html", "<html>", false)]
    public void Only_the_services_sign_out(string contentType, string body, bool isSignedOut) => Play(async () =>
    {
        Tallowmere.AuthToken = "token";
        Server.Answers = _ => new(Encoding.UTF8.GetBytes(body), 401, contentType);
        await Assert.ThrowsAnyAsync<TallowmereNetworkException>(() => TallowmereHttpClient.SendJsonAsync("GET", Server.Address));
        Assert.Equal(isSignedOut, Tallowmere.AuthToken == null);
    });

    [Fact]
    public void Details_are_read_from_the_answer() => Play(async () =>
    {
        Answer("""{"reason":"reward:incompatible","meta":{"reward_type":"gold","code":"X1"}}""", 409);
        // The reason also wins over the coupon call's own exception type.
        var incompatible = await Assert.ThrowsAsync<TallowmereRewardIncompatibleException>(() => Tallowmere.Coupons.RedeemAsync(new()));
        Assert.Equal(("reward:incompatible", "gold", "X1"), (incompatible.Reason, incompatible.RewardType, incompatible.Code));

        // The "name" entry is a text where a list belongs; it must not keep the errors for "email"
        // from being read.
        Answer("""{"errors":{"email":["Missing.","Too short."],"name":"odd"}}""", 422);
        var invalid = await Assert.ThrowsAsync<TallowmereValidationException>(() => Tallowmere.Auth.LoginAsync(new()));
        Assert.Equal(["Missing.", "Too short."], invalid.Errors["email"]);
    });
}
