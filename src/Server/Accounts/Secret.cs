using System.Security.Cryptography;
using System.Text;

namespace Server.Accounts;

/// <summary>Long random texts that open something. The server remembers only their hashes.</summary>
internal static class Secret
{
    public static string Create() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));

    /// <summary>Fast, which is safe for texts that nobody can guess. Passwords take <see cref="PasswordHash"/>.</summary>
    public static string Hash(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    /// <summary>Takes as long for a nearly right text as for a wrong one.</summary>
    public static bool Matches(string secret, string hash) =>
        CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(Hash(secret)), Encoding.ASCII.GetBytes(hash));
}
