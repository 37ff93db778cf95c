using Server.Hosting;

namespace Server.Accounts;

/// <summary>
/// The folder where mails wait for whoever delivers them: a mail program on a real server, the reader's own eyes on a
/// trial one. A mail appears under its name only when it is complete.
/// </summary>
public sealed class Outbox
{
    private readonly ServerClock _clock;

    internal Outbox(string dataFolder, ServerClock clock)
    {
        _clock = clock;
        Folder = Path.Combine(dataFolder, "outbox");
        ServerHost.CreatePrivateFolder(Folder);
    }

    public string Folder { get; }

    /// <summary>What links in mails begin with.</summary>
    public string Address { get; internal set; } = "";

    /// <summary>The newest mail to somebody, with its headers.</summary>
    public string? GetLastMail(string email) =>
        Directory.GetFiles(Folder, "*.eml").Order(StringComparer.Ordinal).Select(File.ReadAllText)
            .LastOrDefault(mail => mail.StartsWith($"To: {email}\n", StringComparison.OrdinalIgnoreCase));

    internal void Send(string email, string subject, string text)
    {
        string file = Path.Combine(Folder, Guid.CreateVersion7(_clock.Time).ToString());
        File.WriteAllText(file, $"To: {email}\nSubject: {subject}\nContent-Type: text/plain; charset=utf-8\n\n{text}\n");
        File.Move(file, file + ".eml");
    }
}
