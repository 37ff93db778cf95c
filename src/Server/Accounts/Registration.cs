/*
 * Holds the fields of a registration and the rules for user names, addresses and passwords. Check
 * applies them to a new account and throws a refusal that names the field. The static methods
 * serve signing in, asking for mails and changing a password as well, so a changed limit affects
 * existing accounts, too.
 */
using System.Diagnostics.CodeAnalysis;
using System.Net.Mail;
using System.Text.RegularExpressions;
using Logic.Texts;
using Server.Hosting;

namespace Server.Accounts;

/// <summary>What somebody typed to get an account.</summary>
internal sealed partial record Registration(
    string? Name, string? Username, string? Email, string? Password, string? PasswordConfirmation, string? DeviceName, bool TermsOfService)
{
    private const int LongestEmail = 254;
    private const int ShortestPassword = 8; // The refusal names it, too.
    private const int LongestPassword = 200;

    /// <summary>Refuses with the first thing that is wrong.</summary>
    public void Check()
    {
        if (!AllowedUsername().IsMatch(Username ?? ""))
            throw Refusal.WrongInput("username", ATexts.a_user_name_has_3_to_30_letters);
        // No name at all is fine: null > 100 is false.
        if (Name?.Length > 100)
            throw Refusal.WrongInput("name", "That name is too long.");
        if (!IsEmail(Email))
            throw Refusal.WrongInput("email", PTexts.please_enter_a_valid_email_address);
        CheckPassword(Password, PasswordConfirmation);
        if (!TermsOfService)
            throw Refusal.WrongInput("terms_of_service", PTexts.please_accept_the_terms_of_service);
    }

    /// <summary>
    /// The length is judged before the confirmation, so "abc" with "abd" is refused as too short.
    /// Whoever returns from here has a password that is not null.
    /// </summary>
    public static void CheckPassword(string? password, string? confirmation)
    {
        if (password is null || password.Length < ShortestPassword)
            throw Refusal.WrongInput("password", ATexts.a_password_needs_at_least_8_characters);
        if (password.Length > LongestPassword)
            throw Refusal.WrongInput("password", TTexts.that_password_is_too_long);
        if (password != confirmation)
            throw Refusal.WrongInput("password_confirmation", TTexts.the_two_passwords_differ);
    }

    /// <summary>Whether the text can be anybody's password at all.</summary>
    public static bool IsPassword([NotNullWhen(true)] string? text) => text?.Length is >= ShortestPassword and <= LongestPassword;

    /// <summary>
    /// TryCreate also accepts "Ann &lt;ann@host&gt;", but its Address is then just "ann@host" and
    /// differs from the text. Refusing white space keeps line breaks out of the mail's To line.
    /// Null is no address, as null &lt;= 254 is false.
    /// </summary>
    public static bool IsEmail([NotNullWhen(true)] string? text) =>
        text?.Length <= LongestEmail && MailAddress.TryCreate(text, out var address)
        && address.Address == text && !text.Any(char.IsWhiteSpace);

    /// <summary>
    /// Ends with \z because $ would also match before a final line break and let "ann\n" pass.
    /// </summary>
    [GeneratedRegex("^[a-zA-Z0-9_-]{3,30}\\z")]
    private static partial Regex AllowedUsername();
}
