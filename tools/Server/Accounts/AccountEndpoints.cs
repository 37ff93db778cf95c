/*
 * Answers the account requests of the game over HTTP. Each handler turns a request into calls to
 * the account store, which keeps accounts and tokens, and to the mail links, which send the mails.
 * Sign-up and sign-in return a token, and the handlers that take the whole request afterwards know
 * the player by it. Refusals leave the handlers as exceptions.
 */
using Server.Hosting;

namespace Server.Accounts;

/// <summary>Registering, signing in and out, and the profile.</summary>
internal sealed class AccountEndpoints(AccountStore accounts, MailLinks links, Throttle throttle, Outbox outbox)
{
    private const int TriesInAMinute = 10;

    public void Map(IEndpointRouteBuilder game)
    {
        game.MapPost("/register", Register);
        game.MapPost("/login", SignIn);
        game.MapPost("/logout", SignOut);
        game.MapPost("/password/email", SendNewPassword);
        game.MapPost("/email/verification-notification", SendVerification);
        game.MapGet("/profile", GetProfile);
    }

    private IResult Register(Registration form, HttpRequest request)
    {
        // Counted by network address, at 30 a minute, since several players may share one. It
        // comes before the store does its slow hashing.
        throttle.Count($"registration from {request.HttpContext.Connection.RemoteIpAddress}", TriesInAMinute * 3);
        string token = accounts.Register(form);
        // The store has committed the account by now, so it is found and can't be null here.
        links.SendVerification(accounts.Find(form.Email)!);
        return Results.Json(new { token });
    }

    private IResult SignIn(Credentials form)
    {
        throttle.Count("sign-in as " + form.Email?.ToUpperInvariant(), TriesInAMinute);
        return Results.Json(new { token = accounts.SignIn(form.Email, form.Password, form.DeviceName) });
    }

    private IResult SignOut(HttpRequest request)
    {
        accounts.SignOut(request);
        return Results.NoContent();
    }

    private IResult SendNewPassword(Credentials form)
    {
        if (!Registration.IsEmail(form.Email))
            throw Refusal.WrongInput("email", "That is no e-mail address.");
        if (accounts.Find(form.Email) is { } account)
            links.SendNewPassword(account);
        // The same answer either way: it does not tell who has an account.
        return Results.Json(new { message = "If there is an account with that address, a mail is on its way." });
    }

    private IResult SendVerification(HttpRequest request)
    {
        // Without a valid token this throws a 401, so mail goes only to the address of the
        // signed-in account.
        var account = accounts.GetAccount(request);
        if (account.EmailVerifiedAt is not null)
            return Results.Json(new { message = "Your e-mail address is verified already." });
        links.SendVerification(account);
        return Results.Json(new { message = "A new mail is on its way." });
    }

    private IResult GetProfile(HttpRequest request)
    {
        var account = accounts.GetAccount(request);
        // A blank name shows the user name instead, while Name itself stays as kept, or empty for
        // null. The fixed values keep their fields in the answer although nothing is stored for
        // them.
        var profile = new
        {
            account.Id,
            DisplayName = string.IsNullOrWhiteSpace(account.Name) ? account.Username : account.Name,
            Name = account.Name ?? "",
            account.Username,
            account.Email,
            Gender = (string?)null,
            DateOfBirth = (DateTimeOffset?)null,
            account.EmailVerifiedAt,
            account.CreatedAt,
            account.UpdatedAt,
            EditProfileLink = outbox.Address + "/password",
            PointsShopLink = (string?)null,
            AvatarUrl = "",
            PointsBalance = 0,
        };
        return Results.Json(new { data = profile });
    }

    /// <summary>
    /// Sign-in reads all of it, the request for a new password only the address. Any field may be
    /// missing from the body, hence the nulls.
    /// </summary>
    private sealed record Credentials(string? Email, string? Password, string? DeviceName);
}
