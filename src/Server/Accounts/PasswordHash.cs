using System.Globalization;
using System.Security.Cryptography;

namespace Server.Accounts;

/// <summary>
/// Passwords as they are kept: "rounds:salt:hash". Slow on purpose, so that a stolen file cannot be tried out. Half of the
/// processor stays free for everybody else, however many sign in at once.
/// </summary>
internal sealed class PasswordHash(int rounds)
{
    private const int Length = 32;

    private readonly SemaphoreSlim _turns = new(Math.Max(1, Environment.ProcessorCount / 2));

    // Checked when nobody has the address, so that the answer takes as long as for a wrong password.
    private readonly string _nobodys = Write(RandomNumberGenerator.GetBytes(16), RandomNumberGenerator.GetBytes(Length), rounds);

    public async Task<string> CreateAsync(string password, CancellationToken cancellation)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(16);
        return Write(salt, await DeriveAsync(password, salt, rounds, cancellation), rounds);
    }

    /// <param name="kept">The hash that the account has; null when there is no account.</param>
    public async Task<bool> MatchesAsync(string password, string? kept, CancellationToken cancellation)
    {
        string[] parts = (kept ?? _nobodys).Split(':');
        int ownRounds = int.Parse(parts[0], CultureInfo.InvariantCulture);
        byte[] hash = await DeriveAsync(password, Convert.FromHexString(parts[1]), ownRounds, cancellation);
        return CryptographicOperations.FixedTimeEquals(hash, Convert.FromHexString(parts[2]));
    }

    private async Task<byte[]> DeriveAsync(string password, byte[] salt, int rounds, CancellationToken cancellation)
    {
        await _turns.WaitAsync(cancellation);
        try
        {
            return Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, Length);
        }
        finally
        {
            _turns.Release();
        }
    }

    private static string Write(byte[] salt, byte[] hash, int rounds) =>
        string.Create(CultureInfo.InvariantCulture, $"{rounds}:{Convert.ToHexStringLower(salt)}:{Convert.ToHexStringLower(hash)}");
}
