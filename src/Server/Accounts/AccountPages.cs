/*
 * Serves the browser pages for verifying an address and choosing a new password. A password takes
 * three steps: ask for a mail at /password, open the mailed link to get the form, and post the
 * form. Nobody needs to be signed in, because the secret in the path stands for the account.
 * MailLinks finds the account for it, and AccountStore makes the change.
 */
using Server.Hosting;

namespace Server.Accounts;

/// <summary>The pages that the links in mails open.</summary>
internal sealed class AccountPages(AccountStore accounts, MailLinks links)
{
    private const string AskForm =
        """
        <form method="post">
        <label>Your e-mail address <input name="email" type="email" required autofocus></label>
        <button>Send me a link</button>
        </form>
        """;

    /// <summary>
    /// Without an action the form posts to the address it was opened at, which carries the secret
    /// along. The minlength repeats the limit in Registration, where CheckPassword decides.
    /// </summary>
    private const string PasswordForm =
        """
        <form method="post">
        <label>New password <input name="password" type="password" minlength="8" autocomplete="new-password" required autofocus></label>
        <label>Once more <input name="password_confirmation" type="password" autocomplete="new-password" required></label>
        <button>Save</button>
        </form>
        """;

    public void Map(IEndpointRouteBuilder site)
    {
        site.MapGet("/email/verify/{secret}", VerifyAsync);
        site.MapGet("/password", () => Page.Show("Choose a new password", "We mail you a link for it.", AskForm));
        site.MapPost("/password", AskForNewPassword);
        site.MapGet("/password/{secret}", ShowPasswordForm);
        site.MapPost("/password/{secret}", ChangePassword);
    }

    private async Task<IResult> VerifyAsync(string secret)
    {
        // The link stays good: mail programs open links before their readers do.
        await accounts.MarkVerifiedAsync(links.OpenVerification(secret));
        return Page.Show("Thank you", "Your e-mail address is verified. You can go back to the game.");
    }

    private async Task<IResult> AskForNewPassword(HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        // The address is not checked for its form here: whatever matches no account gets the same
        // page as a known one.
        await links.AnswerForgottenPasswordAsync(accounts.Find(form["email"].ToString()), request);
        return Page.Show("Choose a new password", "If there is an account with that address, a mail is on its way.");
    }

    private IResult ShowPasswordForm(string secret)
    {
        // Called only for its refusal, so that a dead link shows before somebody types a password.
        // The link is not used up.
        links.OpenNewPassword(secret);
        return Page.Show("Choose a new password", "You will have to sign in again everywhere.", PasswordForm);
    }

    private async Task<IResult> ChangePassword(string secret, HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        // Refuses a dead link before the password is judged and slowly hashed. ChangePasswordAsync
        // looks the link up again in its write, as it may be used in the meantime.
        links.OpenNewPassword(secret);
        string? password = form["password"];
        // Refuses null, so the password is there from here on.
        Registration.CheckPassword(password, form["password_confirmation"]);
        await accounts.ChangePasswordAsync(secret, password!, request.HttpContext.RequestAborted);
        return Page.Show("Done", "Sign in to the game with your new password.");
    }
}
