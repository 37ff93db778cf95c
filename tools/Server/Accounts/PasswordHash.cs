/*
 * Turns passwords into salted PBKDF2 hashes and checks passwords against them. The kept text
 * carries its own rounds and salt, so checking needs no settings.
 */
using System.Globalization;
using System.Security.Cryptography;

namespace Server.Accounts;

/// <summary>A password as it is kept: "rounds:salt:hash". Slow on purpose, so that a stolen file cannot be tried out.</summary>
internal static class PasswordHash
{
    private const int Length = 32;

    public static string Create(string password, int rounds)
    {
        // A new salt each time gives equal passwords different hashes.
        byte[] salt = RandomNumberGenerator.GetBytes(16);
        return string.Create(CultureInfo.InvariantCulture,
            $"{rounds}:{Convert.ToHexStringLower(salt)}:{Convert.ToHexStringLower(Derive(password, salt, rounds))}");
    }

    public static bool Matches(string password, string kept)
    {
        string[] parts = kept.Split(':');
        // Uses the rounds kept in the text, so older hashes still match after the setting changes.
        byte[] hash = Derive(password, Convert.FromHexString(parts[1]), int.Parse(parts[0], CultureInfo.InvariantCulture));
        return CryptographicOperations.FixedTimeEquals(hash, Convert.FromHexString(parts[2]));
    }

    private static byte[] Derive(string password, byte[] salt, int rounds) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, rounds, HashAlgorithmName.SHA256, Length);
}
