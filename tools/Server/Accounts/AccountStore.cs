/*
 * Keeps accounts and sign-in tokens in the database. Registering or signing in creates a random
 * token, hands it to the caller and stores only its hash; later requests are matched by hashing
 * the token from their Authorization header again. Changes that must hold together run in one
 * session that ends with a commit, while single statements use a plain one.
 */
using Server.Data;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>Accounts, and the tokens of those who are signed in.</summary>
internal sealed class AccountStore(Database database, ServerClock clock, int passwordRounds)
{
    // Checked when nobody has the address, so that the answer takes as long as for a wrong password.
    private readonly string _nobodysPassword = PasswordHash.Create(Secret.Create(), passwordRounds);

    /// <summary>Answers the token of the new account.</summary>
    public string Register(Registration form)
    {
        // Must come first: the password is taken as not null below.
        form.Check();
        // Hashing is slow, so it is done before the session begins and doesn't hold the database
        // up.
        string password = PasswordHash.Create(form.Password!, passwordRounds);

        using var session = database.Begin();
        // Both checks share the session with the insert, and a refusal leaves before the commit,
        // so nothing is kept.
        if (session.Exists($"SELECT id FROM accounts WHERE username = {form.Username}"))
            throw Refusal.WrongInput("username", "Somebody else has that user name.");
        if (session.Exists($"SELECT id FROM accounts WHERE email = {form.Email}"))
            throw Refusal.WrongInput("email", "There is an account with that e-mail address.");

        long id = session.Insert(
            $"""
            INSERT INTO accounts (username, email, name, password, created_at, updated_at)
            VALUES ({form.Username}, {form.Email}, {form.Name}, {password}, {clock.Now}, {clock.Now})
            """);
        // Part of the same commit: there is no account without its first token, nor a token
        // without its account.
        string token = CreateToken(session, id, form.DeviceName);
        session.Commit();
        return token;
    }

    public string SignIn(string? email, string? password, string? device)
    {
        using var session = database.Open();
        var found = session.First(
            $"SELECT id, password FROM accounts WHERE email = {email}", row => new { Id = row.Number("id"), Password = row.Text("password") });
        // The order matters: the password is hashed before the test for null, so an unknown
        // address costs a derivation too. The null test then refuses it whatever the match said.
        if (!PasswordHash.Matches(password ?? "", found?.Password ?? _nobodysPassword) || found is null)
            throw Refusal.WrongInput("email", "The e-mail address or the password is wrong.");
        // Adds a token and leaves earlier ones alone, so a player can be signed in on several
        // devices.
        return CreateToken(session, found.Id, device);
    }

    public void SignOut(HttpRequest request)
    {
        using var session = database.Open();
        // Ends this one sign-in only. A token that is not in the table deletes nothing and is no
        // error.
        session.Execute($"DELETE FROM tokens WHERE hash = {Secret.Hash(GetToken(request))}");
    }

    /// <summary>Whoever signed in with the request's token.</summary>
    public Account GetAccount(HttpRequest request)
    {
        using var session = database.Open();
        return session.First(
            $"SELECT accounts.* FROM accounts JOIN tokens ON account_id = id WHERE hash = {Secret.Hash(GetToken(request))}", Account.Read)
            ?? throw new Refusal(StatusCodes.Status401Unauthorized, "Please sign in.");
    }

    /// <summary>The same, for what needs an address that is really theirs.</summary>
    public Account GetVerifiedAccount(HttpRequest request)
    {
        // Who is not signed in gets the 401 from here, before the 403 for an unverified address is
        // considered.
        var account = GetAccount(request);
        if (account.EmailVerifiedAt is null)
            throw new Refusal(StatusCodes.Status403Forbidden, "Please verify your e-mail address first.") { Reason = "auth:email-not-verified" };
        return account;
    }

    public Account? Find(string? email)
    {
        using var session = database.Open();
        return session.First($"SELECT * FROM accounts WHERE email = {email}", Account.Read);
    }

    public void MarkVerified(long id)
    {
        // The condition on null keeps the time of the first verification when this is called
        // again.
        using var session = database.Open();
        session.Execute(
            $"UPDATE accounts SET email_verified_at = {clock.Now}, updated_at = {clock.Now} WHERE id = {id} AND email_verified_at IS NULL");
    }

    /// <summary>Signs out everywhere: whoever knew the old password is out too.</summary>
    public void ChangePassword(long id, string password)
    {
        string kept = PasswordHash.Create(password, passwordRounds);
        using var session = database.Begin();
        // The new password and the removal of the tokens are committed together, so old sign-ins
        // can't outlast the change.
        session.Execute($"UPDATE accounts SET password = {kept}, updated_at = {clock.Now} WHERE id = {id}");
        session.Execute($"DELETE FROM tokens WHERE account_id = {id}");
        session.Commit();
    }

    private string CreateToken(Session session, long account, string? device)
    {
        // The plain token exists only in the return value; it can't be read back from the table.
        string token = Secret.Create();
        session.Execute(
            $"INSERT INTO tokens (hash, account_id, device, created_at) VALUES ({Secret.Hash(token)}, {account}, {device ?? ""}, {clock.Now})");
        return token;
    }

    private static string GetToken(HttpRequest request)
    {
        const string Start = "Bearer ";
        string header = request.Headers.Authorization.ToString();
        // "Bearer abc" gives "abc", with the scheme in any case. A missing header or another
        // scheme gives an empty token.
        return header.StartsWith(Start, StringComparison.OrdinalIgnoreCase) ? header[Start.Length..] : "";
    }
}
