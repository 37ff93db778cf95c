/*
 * Keeps accounts and sign-in tokens in the database, and has passwords hashed and checked. A token
 * is handed out in clear once, after registering or signing in; the table holds only its hash, and
 * later requests are matched by hashing what they bring. The slow password work is done before a
 * write session opens, so what may have changed meanwhile is checked inside it.
 */
using Logic.Texts;
using Server.Data;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>Accounts, and the tokens of those who are signed in.</summary>
internal sealed class AccountStore(Database database, ServerClock clock, PasswordHash passwords)
{
    /// <summary>
    /// Longer names are cut, not refused.
    /// </summary>
    private const int LongestDevice = 100;

    /// <summary>Answers the token of the new account.</summary>
    public async Task<string> RegisterAsync(Registration form, CancellationToken cancellation)
    {
        // Hashed before the write, which stays short that way. The form must have passed Check,
        // since the password is taken as not null.
        string password = await passwords.CreateAsync(form.Password!, cancellation);
        return await database.WriteAsync(session =>
        {
            // Whoever registers again because the answer was lost is nobody else.
            if (session.Exists($"SELECT id FROM accounts WHERE username = {form.Username} AND email <> {form.Email}"))
                throw Refusal.WrongInput("username", STexts.somebody_else_has_that_user_name);
            // A repeated registration with the same user name and address passes the check above
            // and ends here, so the refusal names the address and not the user name.
            if (session.Exists($"SELECT id FROM accounts WHERE email = {form.Email}"))
                throw Refusal.WrongInput("email", TTexts.there_is_an_account_with_that_email_address);

            long id = session.Insert(
                $"""
                INSERT INTO accounts (username, email, name, password, created_at, updated_at)
                VALUES ({form.Username}, {form.Email}, {form.Name}, {password}, {clock.Now}, {clock.Now})
                """);
            return CreateToken(session, id, form.DeviceName);
        });
    }

    public async Task<string> SignInAsync(string email, string password, string? device, CancellationToken cancellation)
    {
        var found = FindPassword(email);
        // The password is checked even when nobody has the address; PasswordHash then uses a hash
        // of its own and takes as long. Testing for null first would let the time tell which
        // addresses have accounts.
        if (!await passwords.MatchesAsync(password, found?.Password, cancellation) || found is null)
            throw WrongCredentials();
        return await database.WriteAsync(session =>
        {
            // The password may have been replaced while it was checked.
            if (!session.Exists($"SELECT 1 FROM accounts WHERE id = {found.Id} AND password = {found.Password}"))
                throw WrongCredentials();
            return CreateToken(session, found.Id, device);
        });
    }

    /// <summary>
    /// The same refusal for an unknown address and a wrong password, so that it doesn't tell which
    /// it was.
    /// </summary>
    public static Refusal WrongCredentials() => Refusal.WrongInput("email", TTexts.the_email_address_or_the_password_is_wrong);

    /// <summary>
    /// Only this request's token goes; other devices stay signed in.
    /// </summary>
    public Task SignOutAsync(HttpRequest request) =>
        database.WriteAsync(session => session.Execute($"DELETE FROM tokens WHERE hash = {Secret.Hash(GetToken(request))}"));

    /// <summary>Whoever signed in with the request's token.</summary>
    public Account GetAccount(HttpRequest request)
    {
        using var session = database.Open();
        // A token counts as long as its row exists. Signing out and changing the password work by
        // deleting rows, which takes effect with the next lookup.
        return session.First(
            $"SELECT accounts.* FROM accounts JOIN tokens ON account_id = id WHERE hash = {Secret.Hash(GetToken(request))}", Account.Read)
            ?? throw new Refusal(StatusCodes.Status401Unauthorized, LTexts.log_in_to_your_tallowmere_account_first);
    }

    /// <summary>The account of whoever signed in with the request's token, for what needs a verified address.</summary>
    public Account GetVerifiedAccount(HttpRequest request)
    {
        // Nobody signed in gives 401 from here; the 403 below is only for a known account.
        var account = GetAccount(request);
        if (account.EmailVerifiedAt is null)
            throw new Refusal(StatusCodes.Status403Forbidden, YTexts.you_need_to_verify_your_email_first) { Reason = "auth:email-not-verified" };
        return account;
    }

    public Account? Find(string email)
    {
        using var session = database.Open();
        return session.First($"SELECT * FROM accounts WHERE email = {email}", Account.Read);
    }

    /// <summary>
    /// The condition on NULL keeps the time of the first verification when the link is opened
    /// again.
    /// </summary>
    public Task MarkVerifiedAsync(long id) => database.WriteAsync(session => session.Execute(
        $"UPDATE accounts SET email_verified_at = {clock.Now}, updated_at = {clock.Now} WHERE id = {id} AND email_verified_at IS NULL"));

    /// <summary>Signs out everywhere: whoever knew the old password is out too.</summary>
    /// <param name="secret">The secret of a mailed link, which is used up.</param>
    public async Task ChangePasswordAsync(string secret, string password, CancellationToken cancellation)
    {
        string kept = await passwords.CreateAsync(password, cancellation);
        await database.WriteAsync(session =>
        {
            // Comes first because it throws for a link that is expired or used, before the
            // password or the tokens are touched. Taking the account's id from the link means that
            // callers cannot name another account.
            long id = MailLinks.UseNewPassword(session, secret, clock.Now);
            session.Execute($"UPDATE accounts SET password = {kept}, updated_at = {clock.Now} WHERE id = {id}");
            session.Execute($"DELETE FROM tokens WHERE account_id = {id}");
        });
    }

    /// <summary>
    /// Reads the hash into a record of its own, so that Account doesn't have to carry it.
    /// </summary>
    private Credentials? FindPassword(string email)
    {
        using var session = database.Open();
        return session.First(
            $"SELECT id, password FROM accounts WHERE email = {email}", row => new Credentials(row.Number("id"), row.Text("password")));
    }

    /// <summary>
    /// Works in the caller's write session, so the token is stored along with the checks or the new
    /// account it depends on. The returned text is the only clear copy; the table cannot give it
    /// back.
    /// </summary>
    private string CreateToken(Session session, long account, string? device)
    {
        string token = Secret.Create();
        // A name of 120 characters keeps its first 100; null becomes an empty text.
        string name = device is { Length: > LongestDevice } ? device[..LongestDevice] : device ?? "";
        session.Execute(
            $"INSERT INTO tokens (hash, account_id, device, created_at) VALUES ({Secret.Hash(token)}, {account}, {name}, {clock.Now})");
        return token;
    }

    /// <summary>
    /// "Bearer abc" gives "abc", with the first word in any letter case. A missing header or
    /// another scheme gives an empty text.
    /// </summary>
    private static string GetToken(HttpRequest request)
    {
        const string Start = "Bearer ";
        string header = request.Headers.Authorization.ToString();
        return header.StartsWith(Start, StringComparison.OrdinalIgnoreCase) ? header[Start.Length..] : "";
    }

    private sealed record Credentials(long Id, string Password);
}
