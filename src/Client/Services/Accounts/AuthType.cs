namespace Client.Services;

/// <summary>What can come of signing in and out.</summary>
public enum AuthType
{
    Login,
    LoginFailed,
    NoSession,
    Logout,
    LogoutFailed,
}
