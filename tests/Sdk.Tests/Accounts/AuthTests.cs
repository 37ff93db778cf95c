/*
 * Checks signing in, signing out and reading the profile against the test server. Each test sets
 * the next reply with Answer, calls Tallowmere.Auth and then looks at LastRequest or at
 * IsLoggedIn, which follows the token the SDK holds.
 */
namespace Sdk.Tests.Accounts;

public sealed class AuthTests : SdkTest
{
    [Fact]
    public void Registering_signs_in() => Play(async () =>
    {
        Answer("{\"token\":\"t1\"}");
        // Password and confirmation differ on purpose: the body shows that each goes out in its
        // own field and that comparing them is left to the server.
        await Tallowmere.Auth.RegisterAsync(new() { Username = "ann", Email = "a@b.c", Password = "p", PasswordConfirmation = "q", DeviceName = "Desk" });

        Assert.Equal("POST /api/games/game-1/register", LastRequest.Line);
        Assert.Equal("""{"username":"ann","email":"a@b.c","password":"p","password_confirmation":"q","device_name":"Desk","terms_of_service":false}""", LastRequest.Body);
        Assert.True(Tallowmere.Auth.IsLoggedIn);
    });

    [Fact]
    public void Signing_out_counts_when_the_server_has_agreed() => Play(async () =>
    {
        Answer("{\"token\":\"t1\"}");
        // No device name is given here, so the SDK must make one up that ends in the platform.
        await Tallowmere.Auth.LoginAsync(new() { Email = "a@b.c", Password = "p" });
        Assert.EndsWith(" Desktop", LastRequest.Json["device_name"]!.GetValue<string>());

        Answer("{}", 500);
        // A failed sign-out must keep the token; otherwise the game would look signed out while
        // the server still honours the session.
        await Assert.ThrowsAsync<TallowmereNetworkException>(Tallowmere.Auth.LogoutAsync);
        Assert.True(Tallowmere.Auth.IsLoggedIn);

        Answer("", 204);
        await Tallowmere.Auth.LogoutAsync();
        Assert.False(Tallowmere.Auth.IsLoggedIn);
    });

    [Fact]
    public void An_answer_without_a_token_signs_out() => Play(async () =>
    {
        // The earlier token must not outlive a login that brought no new one.
        Tallowmere.AuthToken = "before";
        await Tallowmere.Auth.LoginAsync(new());
        Assert.False(Tallowmere.Auth.IsLoggedIn);
    });

    [Fact]
    public void The_profile_is_read_whole() => Play(async () =>
    {
        // The reply wraps the user in "data", leaves one field null and has one the SDK does not
        // know; neither may stop the reading. IsEmailVerified follows from the date being there.
        Answer("""
            {"data":{"id":7,"display_name":"Ann","gender":"non_binary_other","email_verified_at":"2026-01-02T03:04:05Z",
            "avatar_url":"http://x/y.png","points_balance":12,"points_shop_link":null,"something_new":[1]}}
            """);
        var user = (await Tallowmere.Auth.GetProfileAsync())!;
        Assert.Equal((7, "Ann", Gender.NonBinaryOther, true, 12), (user.Id, user.DisplayName, user.Gender, user.IsEmailVerified, user.PointsBalance));
        Assert.Equal("http://x/y.png", user.Avatar!.Url);
        // Avatar must hand out the same object each time, so that whatever is loaded into it is
        // still there at the next read.
        Assert.Same(user.Avatar, user.Avatar);
    });
}
