/*
 * Names the forms that QuellanManager can show; Default gives the login form.
 */
namespace Client.Account;

public enum QuellanScreen
{
    Default,
    Login,
    Register,
    PasswordReset,
    VerifyEmail,
}
