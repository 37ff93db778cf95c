/*
 * Creates, mails and looks up links whose secret shows that somebody reads an account's mail. The
 * secret goes out only in the mail, while the table keeps its hash, account, purpose and expiry.
 * Both kinds are made by SendAsync and looked up by Find, which compares the purpose, so a
 * verification link cannot change a password. Verification links work until they expire; a
 * password link is deleted on use.
 */
using Microsoft.Extensions.Logging;
using Server.Data;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>Links that prove that somebody reads the account's mails.</summary>
internal sealed class MailLinks(Database database, ServerClock clock, Throttle throttle, Outbox outbox, ILogger logger)
{
    /// <summary>
    /// Shared by both kinds of mail, which count under the same key.
    /// </summary>
    private const int MailsToAnAddress = 5;
    private const int ForgottenPasswordsOfOneSender = 10;
    /// <summary>
    /// Stored with each link: changing either text makes links already mailed unusable.
    /// </summary>
    private const string Verification = "verification";
    private const string NewPassword = "new password";

    /// <summary>Longer than it takes to write a mail.</summary>
    private static readonly TimeSpan _timeToAnswer = TimeSpan.FromMilliseconds(250);

    public Task SendVerificationAsync(Account account)
    {
        throttle.Count("mail to " + account.Email, MailsToAnAddress);
        // The text must end with the beginning of the link, because SendAsync appends the secret.
        return SendAsync(
            account, Verification, TimeSpan.FromDays(7), "Verify your e-mail address",
            $"Hello {account.Username},\n\nopen this page to verify your e-mail address:\n\n{outbox.Address}/email/verify/");
    }

    /// <summary>Goes on without the mail when it cannot be written. Its reader can ask for another one.</summary>
    public Task TrySendVerificationAsync(Account account) => TryAsync(() => SendVerificationAsync(account));

    /// <param name="account">Null when nobody has the address. Neither the outcome nor the time that it takes tells that.</param>
    public Task AnswerForgottenPasswordAsync(Account? account, HttpRequest request)
    {
        // These two counts do not depend on whether there is an account, so they tell nothing
        // about it.
        throttle.Count("forgotten passwords of " + request.GetSender(), ForgottenPasswordsOfOneSender);
        throttle.CountMail(request);
        // TryCount and not Count: a refusal at this point could only happen for an existing
        // account and would give it away.
        bool isSent = account is not null && throttle.TryCount("mail to " + account.Email, MailsToAnAddress);
        // Ends with the slower of the two, so a mail written in 40 ms still takes 250 ms to
        // answer, as does an unknown address. TryAsync keeps a failed mail from showing.
        return Task.WhenAll(Task.Delay(_timeToAnswer), isSent ? TryAsync(() => SendNewPasswordAsync(account!)) : Task.CompletedTask);
    }

    public long OpenVerification(string secret) => Open(secret, Verification);

    /// <summary>
    /// Only looks the link up, which stays usable until UseNewPassword deletes it.
    /// </summary>
    public long OpenNewPassword(string secret) => Open(secret, NewPassword);

    /// <summary>Closes this link and all others for a new password that were mailed to the account, and answers whose it is.</summary>
    public static long UseNewPassword(Session session, string secret, long now)
    {
        // Uses the caller's session, so that closing the links belongs to the same write as the
        // new password. Throws before anything is deleted when the link is not valid.
        long account = Find(session, secret, NewPassword, now);
        session.Execute($"DELETE FROM mail_links WHERE account_id = {account} AND purpose = {NewPassword}");
        return account;
    }

    private long Open(string secret, string purpose)
    {
        using var session = database.Open();
        return Find(session, secret, purpose, clock.Now);
    }

    /// <summary>
    /// Unknown, expired and wrong-purpose links get the same refusal. A link that expires at 1000
    /// is refused at 1000 already, which agrees with the &lt;= of the cleanup in SendAsync.
    /// </summary>
    private static long Find(Session session, string secret, string purpose, long now) => session.Number(
        $"SELECT account_id FROM mail_links WHERE hash = {Secret.Hash(secret)} AND purpose = {purpose} AND expires_at > {now}")
        ?? throw new Refusal(StatusCodes.Status404NotFound, "This link is too old or was used already. If it hasn't done its work, please ask for a new one.");

    /// <summary>
    /// The hour stands in the lifetime and in the text; change both together.
    /// </summary>
    private Task SendNewPasswordAsync(Account account) => SendAsync(
        account, NewPassword, TimeSpan.FromHours(1), "Choose a new password",
        $"Hello {account.Username},\n\nchoose a new password here, within an hour. If you did not ask for it, do nothing.\n\n{outbox.Address}/password/");

    private async Task SendAsync(Account account, string purpose, TimeSpan lifetime, string subject, string text)
    {
        string secret = Secret.Create();
        // Stored before the mail is written, so that the link works as soon as somebody can read
        // it. If the mail fails, the row stays until a cleanup after its expiry.
        await database.WriteAsync(session =>
        {
            session.Execute($"DELETE FROM mail_links WHERE expires_at <= {clock.Now}");
            // Times count in milliseconds: an hour adds 3,600,000.
            session.Execute(
                $"""
                INSERT INTO mail_links (hash, account_id, purpose, expires_at)
                VALUES ({Secret.Hash(secret)}, {account.Id}, {purpose}, {clock.Now + (long)lifetime.TotalMilliseconds})
                """);
        });
        outbox.Send(account.Email, subject, text + secret);
    }

    /// <summary>
    /// Takes a function and not a task, so that it also catches what is thrown before there is a
    /// task, as SendVerificationAsync can do.
    /// </summary>
    private async Task TryAsync(Func<Task> send)
    {
        try
        {
            await send();
        }
        catch (Exception error)
        {
            logger.LogError(error, "A mail could not be written");
        }
    }
}
