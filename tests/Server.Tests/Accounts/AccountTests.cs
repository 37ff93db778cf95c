/*
 * Drives registration, verification, sign-in and password reset over HTTP against the test server,
 * checking statuses and texts. NewPlayer gives a player who has yet to register, NewMember one who
 * can already sign in. Links are taken from the last mail in the server's outbox, so a test reads
 * each mail before it causes the next. Server.Clock is moved by hand, which lets limits of
 * minutes, hours and days run out without waiting.
 */
using System.Text;

namespace Server.Tests;

public sealed class AccountTests : ServerTest
{
    [Fact]
    public async Task A_player_registers_verifies_and_signs_out_and_in_again()
    {
        var ada = NewPlayer("ada");
        await ada.Register();
        // An account can read its profile before the address is verified; the missing time of
        // verification is what tells the two states apart.
        Assert.Null(((await ada.Get("/profile")).Data)["email_verified_at"]);

        await ada.Verify();
        var profile = await ada.Get("/profile");
        Assert.Equal("ada", (string?)profile.Data["display_name"]);
        Assert.NotNull(profile.Data["email_verified_at"]);

        Assert.Equal(204, (await ada.Post("/logout")).Status);
        Assert.Equal(401, (await ada.Get("/profile")).Status);

        var wrong = await ada.SignIn("wrong horse");
        Assert.Equal((422, "The e-mail address or the password is wrong."), (wrong.Status, wrong.Message));
        // The token is taken out of the answer and put in place by hand, as the profile has been
        // refused since the logout.
        ada.Token = (string?)(await ada.SignIn()).Body!["token"];
        Assert.Equal(200, (await ada.Get("/profile")).Status);
    }

    [Theory]
    [InlineData("a b", "new@example.org", "long enough", "long enough", true, "username")]
    [InlineData("ADA", "new@example.org", "long enough", "long enough", true, "username")]
    [InlineData("new", "new example.org", "long enough", "long enough", true, "email")]
    [InlineData("new", "new@example.org\nBcc: x@example.org", "long enough", "long enough", true, "email")]
    [InlineData("new", "Ada@Example.org", "long enough", "long enough", true, "email")]
    [InlineData("ada", "ada@example.org", "long enough", "long enough", true, "email")]
    [InlineData("new", "new@example.org", "short", "short", false, "password")]
    [InlineData("new", "new@example.org", "long enough", "different", true, "password_confirmation")]
    [InlineData("new", "new@example.org", "long enough", "long enough", false, "terms_of_service")]
    public async Task A_registration_names_the_first_thing_that_is_wrong(
        string username, string email, string password, string confirmation, bool terms, string field)
    {
        // Ada has to exist first, or the rows that reuse her name or address would have nothing to
        // clash with.
        await NewPlayer("ada").Register();
        var answer = await NewPlayer("new").Post("/register", new
        {
            username,
            email,
            password,
            password_confirmation = confirmation,
            terms_of_service = terms,
        });

        Assert.Equal(422, answer.Status);
        // It is not enough that the field is among the errors: its first error must also be the
        // message of the whole answer.
        Assert.Equal(answer.Message, (string?)answer.Body!["errors"]![field]![0]);
    }

    [Fact]
    public async Task A_forgotten_password_is_replaced_by_a_link_that_works_once_and_for_an_hour()
    {
        var ada = await NewMember("ada");
        await ada.Post("/password/email", new { email = ada.Email });
        string late = Player.FindLink(Server.Outbox.GetLastMail(ada.Email)!);
        // One minute past the hour is enough to make the link unknown, which is answered with 404
        // and not with 422.
        Server.Clock.Advance(TimeSpan.FromMinutes(61));
        Assert.Equal(404, await ChoosePassword(late, "staple battery"));

        await ada.Post("/password/email", new { email = ada.Email });
        string link = Player.FindLink(Server.Outbox.GetLastMail(ada.Email)!);
        // A password that is refused does not use the link up, so the same link still works on the
        // next line; only success spends it.
        Assert.Equal(422, await ChoosePassword(link, "short"));
        Assert.Equal(200, await ChoosePassword(link, "staple battery"));
        Assert.Equal(404, await ChoosePassword(link, "somebody else's"));

        // The new password also ends the session from before it, and the old password no longer
        // signs in.
        Assert.Equal(401, (await ada.Get("/profile")).Status);
        Assert.Equal(422, (await ada.SignIn()).Status);
        Assert.Equal(200, (await ada.SignIn("staple battery")).Status);
    }

    [Fact]
    public async Task Nobody_learns_who_has_an_account()
    {
        var ada = await NewMember("ada");
        // Twelve rounds, so that the answers have to stay alike even if a limit steps in on the
        // way.
        for (int i = 0; i < 12; i++)
        {
            var known = await ada.Post("/password/email", new { email = ada.Email });
            // The unknown address is asked for by another sender, so that both senders have made
            // equally many requests in each round. From one sender, the second request would be
            // one ahead in the count and could differ for that reason alone.
            ada.Sender = "10.0.0.2";
            var unknown = await ada.Post("/password/email", new { email = "nobody@example.org" });
            ada.Sender = "127.0.0.1";
            Assert.Equal((known.Status, known.Text), (unknown.Status, unknown.Text));
        }
        // A wrong password for a real account and a sign-in without any account must read the same
        // to the letter.
        Assert.Equal((await ada.SignIn("wrong horse")).Text, (await NewPlayer("nobody").SignIn()).Text);
    }

    [Fact]
    public async Task Guessing_a_password_is_stopped_for_a_minute()
    {
        var ada = await NewMember("ada");
        for (int i = 0; i < 10; i++)
            await ada.SignIn("first guess " + i);
        // The eleventh attempt has the right password and is refused all the same, so a guesser
        // cannot tell that he has hit on it.
        Assert.Equal(429, (await ada.SignIn()).Status);

        // What a sender says of itself stands before what the proxy adds.
        ada.Sender = "10.0.0.2, 127.0.0.1";
        Assert.Equal(429, (await ada.SignIn()).Status);
        ada.Sender = "10.0.0.2";
        // The limit holds for the account and the sender together: from another address ada gets
        // in at once.
        Assert.Equal(200, (await ada.SignIn()).Status);

        ada.Sender = "127.0.0.1";
        Server.Clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(200, (await ada.SignIn()).Status);
    }

    [Fact]
    public async Task Trying_many_accounts_is_stopped_too()
    {
        var eve = NewPlayer("eve");
        // Each account is tried once, so a limit on guesses at one account is not reached; what
        // stops the 31st attempt is the number from one sender.
        Task<Answer> Try(int account) => eve.Post("/login", new { email = $"player{account}@example.org", password = "password123" });
        for (int i = 0; i < 30; i++)
            Assert.Equal(422, (await Try(i)).Status);
        Assert.Equal(429, (await Try(30)).Status);
    }

    [Fact]
    public async Task Strangers_get_few_mails_that_one_sender_asked_for()
    {
        var eve = NewPlayer("eve");
        // Goes on by a minute, then asks for ten addresses at once. Single throws unless all ten
        // answers have the same status, so a limit that is reached halfway through a round fails
        // the test.
        async Task<int> AskTenTimes()
        {
            Server.Clock.Advance(TimeSpan.FromMinutes(1));
            var answers = await Task.WhenAll(Enumerable.Range(0, 10).Select(i => eve.Post("/password/email", new { email = $"player{i}@example.org" })));
            return answers.Select(answer => answer.Status).Distinct().Single();
        }

        for (int minute = 0; minute < 5; minute++)
            Assert.Equal(200, await AskTenTimes());
        // Five rounds of ten make fifty requests that are granted. The sixth round is refused as a
        // whole although a minute has passed again, and only the day that follows opens the way.
        Assert.Equal(429, await AskTenTimes());
        Server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(200, await AskTenTimes());
    }

    [Fact]
    public async Task A_new_password_closes_all_links_for_one()
    {
        var ada = await NewMember("ada");
        async Task<string> Ask()
        {
            await ada.Post("/password/email", new { email = ada.Email });
            return Player.FindLink(Server.Outbox.GetLastMail(ada.Email)!);
        }

        // The second request waits for the first, as Ask reads whatever mail came last and would
        // otherwise mix up the links.
        string first = await Ask(), second = await Ask();
        Assert.Equal(200, await ChoosePassword(second, "staple battery"));
        // The first link was never used and is not an hour old; it is closed because a password
        // was chosen through the second.
        Assert.Equal(404, await ChoosePassword(first, "somebody else's"));
    }

    [Fact]
    public async Task The_data_file_holds_no_password_and_no_token()
    {
        var ada = await NewMember("ada");
        string link = Player.FindLink(Server.Outbox.GetLastMail(ada.Email)!);
        // The pattern also takes in files beside the database whose names begin the same, where
        // recent writes may lie.
        string kept = string.Concat(Directory.GetFiles(DataFolder, "server.db*").Select(Read));

        // Finding the address proves that the right files were read; without it the search for
        // secrets would also pass on empty text.
        Assert.Contains(ada.Email, kept);
        // Of the link only the part after the last slash is secret, so that part is looked for and
        // not the whole address.
        foreach (string secret in (string[])["correct horse", ada.Token!, link[(link.LastIndexOf('/') + 1)..]])
            Assert.DoesNotContain(secret, kept);

        // The server is still running and has the files open, so they must be opened with sharing
        // for reading and writing.
        static string Read(string file)
        {
            using FileStream stream = new(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // Latin1 turns each byte into one character, so plain text between binary data is
            // found unchanged and no byte is lost to decoding.
            using var reader = new StreamReader(stream, Encoding.Latin1);
            return reader.ReadToEnd();
        }
    }

    /// <summary>
    /// Sends the form behind a mailed link with a client of its own, so no token of a player goes
    /// along and the link alone has to be enough. The password also serves as its confirmation,
    /// which leaves its own quality as the thing to be refused.
    /// </summary>
    private static async Task<int> ChoosePassword(string link, string password)
    {
        using var http = new HttpClient();
        using var form = new FormUrlEncodedContent(
            new Dictionary<string, string> { ["password"] = password, ["password_confirmation"] = password });
        using var response = await http.PostAsync(link, form);
        return (int)response.StatusCode;
    }
}
