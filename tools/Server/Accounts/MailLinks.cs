/*
 * Sends mails with a secret link and later finds the account that a secret belongs to. Only the
 * secret's hash is stored, with a purpose and a time of expiry. Opening a link does not spend it:
 * the caller has to use it up once its work is done.
 */
using Server.Data;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>Links that prove that somebody reads the account's mails.</summary>
internal sealed class MailLinks(Database database, ServerClock clock, Throttle throttle, Outbox outbox)
{
    private const int MailsInAMinute = 5;
    private const string Verification = "verification";
    private const string NewPassword = "new password";

    /// <summary>
    /// The text must end with the path, because the secret is appended straight to it.
    /// </summary>
    public void SendVerification(Account account) => Send(
        account, Verification, TimeSpan.FromDays(7), "Verify your e-mail address",
        $"Hello {account.Username},\n\nopen this page to verify your e-mail address:\n\n{outbox.Address}/email/verify/");

    public void SendNewPassword(Account account) => Send(
        account, NewPassword, TimeSpan.FromHours(1), "Choose a new password",
        $"Hello {account.Username},\n\nchoose a new password here, within an hour. If you did not ask for it, do nothing.\n\n{outbox.Address}/password/");

    public long OpenVerification(string secret) => Open(secret, Verification);

    public long OpenNewPassword(string secret) => Open(secret, NewPassword);

    /// <summary>From now on the link leads nowhere.</summary>
    public void Use(string secret)
    {
        using var session = database.Open();
        session.Execute($"DELETE FROM mail_links WHERE hash = {Secret.Hash(secret)}");
    }

    private long Open(string secret, string purpose)
    {
        using var session = database.Open();
        // The purpose must match as well, so a verification link, which lives for 7 days, can't
        // set a new password.
        return session.Number(
            $"SELECT account_id FROM mail_links WHERE hash = {Secret.Hash(secret)} AND purpose = {purpose} AND expires_at > {clock.Now}")
            ?? throw new Refusal(StatusCodes.Status404NotFound, "This link is too old or was used already. Please ask for a new one.");
    }

    private void Send(Account account, string purpose, TimeSpan lifetime, string subject, string text)
    {
        // Both kinds of mail share this count, as the key holds only the address.
        throttle.Count("mail to " + account.Email, MailsInAMinute);
        string secret = Secret.Create();
        using (var session = database.Open())
        {
            // Each sending also clears expired links of all accounts. Earlier links that are still
            // valid stay so.
            session.Execute($"DELETE FROM mail_links WHERE expires_at <= {clock.Now}");
            // Expiry is in milliseconds like the clock: an hour adds 3,600,000.
            session.Execute(
                $"""
                INSERT INTO mail_links (hash, account_id, purpose, expires_at)
                VALUES ({Secret.Hash(secret)}, {account.Id}, {purpose}, {clock.Now + (long)lifetime.TotalMilliseconds})
                """);
        }
        // Sent only after the link is stored, so a mail never arrives before its link works.
        outbox.Send(account.Email, subject, text + secret);
    }
}
