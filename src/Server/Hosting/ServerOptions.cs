using Microsoft.Extensions.Logging;

namespace Server.Hosting;

public sealed record ServerOptions
{
    /// <summary>Where the data file and the outgoing mails lie.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Where the server listens. Port 0 takes any free one; <see cref="ServerHost.Address"/> tells which.</summary>
    public string Address { get; init; } = "http://127.0.0.1:0";

    /// <summary>
    /// How players reach the server from outside, for the links in mails. Empty when that is <see cref="Address"/>.
    /// </summary>
    public string PublicAddress { get; init; } = "";

    /// <summary>
    /// Whether phones may keep their older copies here. These ask for no password: whoever knows a player's id reads and
    /// replaces that save.
    /// </summary>
    public bool TakesPhoneSaves { get; init; }

    /// <summary>What is written to the console. Tests in which something breaks on purpose turn it off.</summary>
    public LogLevel Log { get; init; } = LogLevel.Warning;

    /// <summary>How slow guessing a password is made. Tests that sign in a lot take fewer rounds.</summary>
    public int PasswordRounds { get; init; } = 600_000;
}
