using Logic.Machine;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>
/// The folder where mails wait for whoever delivers them: a mail program on a real server, the reader's own eyes on a
/// trial one. A mail appears under its name only when it is complete.
/// </summary>
public sealed class Outbox
{
    private readonly ServerClock _clock;
    private readonly Lock _lock = new();
    private long _lastTime;

    internal Outbox(string dataFolder, ServerClock clock)
    {
        _clock = clock;
        Folder = Path.Combine(dataFolder, "outbox");
        OwnFiles.CreateFolder(Folder);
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
        // Whoever clears old mails away may have taken the folder, too.
        OwnFiles.CreateFolder(Folder);
        string file = Path.Combine(Folder, CreateName());
        using (var mail = new StreamWriter(OwnFiles.Create(file)))
            mail.Write($"To: {email}\nSubject: {subject}\nContent-Type: text/plain; charset=utf-8\n\n{text}\n");
        File.Move(file, file + ".eml");
    }

    /// <summary>The time of the mail. Of two at the same moment the later one is a little later.</summary>
    private string CreateName()
    {
        lock (_lock)
        {
            _lastTime = Math.Max(_clock.Now, _lastTime + 1);
            return $"{_lastTime}-{Guid.NewGuid():N}";
        }
    }
}
