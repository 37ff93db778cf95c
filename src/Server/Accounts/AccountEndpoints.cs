/*
 * Serves the game's JSON routes for accounts: registering, signing in and out, asking for mails,
 * and the profile. Registering and signing in check their input first, then count against the
 * throttle, and only then reach the slow password work in AccountStore. Mails go through
 * MailLinks. Signed-in callers are known by the token of their request, and refusals are thrown,
 * not returned.
 */
using Logic.Texts;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>Registering, signing in and out, and the profile.</summary>
internal sealed class AccountEndpoints(AccountStore accounts, MailLinks links, Throttle throttle, Outbox outbox)
{
    private const int RegistrationsOfOneSender = 30;

    // A whole household may sit behind one sender.
    private const int SignInsOfOneSender = 30;
    /// <summary>
    /// The twenty senders named below follow from this: 200 / 10.
    /// </summary>
    private const int SignInsOfOneSenderToAnAccount = 10;

    // Many senders together must not guess for ever. Meanwhile twenty of them can keep out the account's owner.
    private const int SignInsToAnAccount = 200;

    public void Map(IEndpointRouteBuilder game)
    {
        game.MapPost("/register", Register);
        game.MapPost("/login", SignIn);
        game.MapPost("/logout", SignOut);
        game.MapPost("/password/email", SendNewPassword);
        game.MapPost("/email/verification-notification", SendVerification);
        game.MapGet("/profile", GetProfile);
    }

    /// <summary>
    /// The account exists once RegisterAsync returns, so a mail that fails must not fail the
    /// request: TrySendVerificationAsync logs the error and the token is still answered. The
    /// account is read back because RegisterAsync gives only the token.
    /// </summary>
    private async Task<IResult> Register(Registration form, HttpRequest request)
    {
        form.Check();
        throttle.Count("registrations of " + request.GetSender(), RegistrationsOfOneSender);
        throttle.CountMail(request);
        string token = await accounts.RegisterAsync(form, request.HttpContext.RequestAborted);
        await links.TrySendVerificationAsync(accounts.Find(form.Email!)!);
        return Results.Json(new { token });
    }

    private async Task<IResult> SignIn(Credentials form, HttpRequest request)
    {
        // Input that fits no account gets the same refusal as a wrong password, without being
        // counted or hashed.
        if (!Registration.IsEmail(form.Email) || !Registration.IsPassword(form.Password))
            throw AccountStore.WrongCredentials();

        // In upper case, so that other spellings of an address, such as ANN and ann, share one
        // count.
        string sender = request.GetSender(), account = form.Email.ToUpperInvariant();
        // Counted before the password is checked, so successful sign-ins count as well.
        throttle.Count("sign-ins of " + sender, SignInsOfOneSender);
        throttle.Count($"sign-ins of {sender} as {account}", SignInsOfOneSenderToAnAccount);
        throttle.Count("sign-ins as " + account, SignInsToAnAccount);
        return Results.Json(new
        {
            token = await accounts.SignInAsync(form.Email, form.Password, form.DeviceName, request.HttpContext.RequestAborted),
        });
    }

    private async Task<IResult> SignOut(HttpRequest request)
    {
        await accounts.SignOutAsync(request);
        return Results.NoContent();
    }

    private async Task<IResult> SendNewPassword(Credentials form, HttpRequest request)
    {
        if (!Registration.IsEmail(form.Email))
            throw Refusal.WrongInput("email", PTexts.please_enter_a_valid_email_address);
        await links.AnswerForgottenPasswordAsync(accounts.Find(form.Email), request);
        // The same answer either way: it does not tell who has an account.
        return Results.Json(new { message = ITexts.if_there_is_an_account_with_that_address_a_mail_is_on_its_way.GetUntranslatedText() });
    }

    private async Task<IResult> SendVerification(HttpRequest request)
    {
        // Throws when nobody is signed in. An address that is verified already is answered before
        // the counting, so it uses up none of the mail limits.
        var account = accounts.GetAccount(request);
        if (account.EmailVerifiedAt is not null)
            return Results.Json(new { message = YTexts.your_email_address_is_verified_already.GetUntranslatedText() });
        throttle.CountMail(request);
        await links.SendVerificationAsync(account);
        return Results.Json(new { message = ATexts.a_new_mail_is_on_its_way.GetUntranslatedText() });
    }

    private IResult GetProfile(HttpRequest request)
    {
        var account = accounts.GetAccount(request);
        // DisplayName falls back to the user name, Name does not: without a name, "ann" gets
        // DisplayName "ann" and Name "". The members with constant values have no counterpart in
        // Account.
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
    /// Serves two routes; the one for a forgotten password reads only Email. Members may be null,
    /// so handlers check them before use.
    /// </summary>
    private sealed record Credentials(string? Email, string? Password, string? DeviceName);
}
