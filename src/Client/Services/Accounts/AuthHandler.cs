using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Who is signed in. A screen says with <see cref="Setup"/> what it wants to hear; an answer to a login or a logout
/// reaches it once, until it asks again.
/// </summary>
public static partial class AuthHandler
{
    private static readonly Dictionary<AuthType, AuthStats> authSetup = [];
    private static bool isLoggedIn;
    private static bool firstAttempt = true;

    static AuthHandler() => FreshProcess.OnReset(Clear);

    public static bool initialized { get; private set; }

    /// <summary>The account as the server last described it.</summary>
    public static User? user { get; private set; }

    /// <summary>Whether the next login of somebody without a verified address offers the mail for it.</summary>
    public static bool showResendEmailMessage { get; set; } = true;

    /// <summary>The player wants to leave the account, and the server has not answered yet.</summary>
    public static bool IsLoggingOut { get; private set; }

    /// <summary>Forgets what screens wanted to hear.</summary>
    public static void Init()
    {
        authSetup.Clear();
        foreach (var type in Enum.GetValues<AuthType>())
            authSetup[type] = new();
        initialized = true;
    }

    public static bool IsLoggedIn() => initialized && isLoggedIn;

    /// <summary>What is left out stays as it was. The first call also asks who is signed in.</summary>
    public static void Setup(Action<User>? login = null, Action<string>? loginFailed = null, Action? noSession = null,
        Action? logout = null, Action<string>? logoutFailed = null)
    {
        if (!initialized || !Tallowmere.IsInitialized)
            return;
        foreach (var (type, stats) in authSetup)
        {
            if (stats.IsSetup())
                continue;
            Listen(type, true);
            stats.isSetup = true;
            stats.callback = type switch
            {
                AuthType.Login => login,
                AuthType.LoginFailed => loginFailed,
                AuthType.NoSession => noSession,
                AuthType.Logout => logout,
                _ => (Delegate?)logoutFailed,
            } ?? stats.callback;
        }
        if (!firstAttempt)
            return;
        firstAttempt = false;
        RetrieveUserProfile();
    }

    public static void RetrieveUserProfile() => Forget(RetrieveUserProfileAsync());

    /// <summary>Once at a time: the player may open the account again while the server is slow.</summary>
    public static void Logout()
    {
        if (!IsLoggingOut)
            Forget(LogoutAsync());
    }

    public static async Task RetrieveUserProfileAsync()
    {
        string? token = Tallowmere.AuthToken;
        try
        {
            var profile = await Tallowmere.Auth.GetProfileAsync() ?? throw new InvalidDataException("The server answered without a profile.");
            if (token != Tallowmere.AuthToken)
                return; // Somebody else has signed in meanwhile.
            isLoggedIn = true;
            TallowmereAuthEvents.UserRetrieved(profile);
        }
        catch (TallowmereUnauthorizedException failure)
        {
            Log.Write("Unauthorized operation (usually expired session): " + failure.Message);
            if (Tallowmere.AuthToken != null)
                return; // That was about the session before.
            isLoggedIn = false;
            TallowmereAuthEvents.NoSessionFound();
        }
        catch (Exception failure)
        {
            Log.WriteError("Failed to get user profile: " + failure.Message);
            if (Tallowmere.AuthToken != null && token != Tallowmere.AuthToken)
                return; // Somebody else has signed in meanwhile.
            isLoggedIn = false;
            TallowmereAuthEvents.UserRetrieveFailed(Refusals.Tell(failure));
        }
    }

    private static async Task LogoutAsync()
    {
        string? token = Tallowmere.AuthToken;
        IsLoggingOut = true;
        try
        {
            await CloudBackupService.BackUpBeforeLogoutAsync();
            if (token == Tallowmere.AuthToken)
                await Tallowmere.Auth.LogoutAsync();
        }
        catch (TallowmereUnauthorizedException)
        {
            // The server had ended the session already.
        }
        catch (Exception failure)
        {
            Log.WriteError("Logout failed: " + failure.Message);
            TallowmereAuthEvents.LogoutFailed(Refusals.Tell(failure));
            return;
        }
        finally
        {
            IsLoggingOut = false;
        }
        if (Tallowmere.AuthToken != null)
            return; // Somebody else has signed in meanwhile.
        isLoggedIn = false;
        TallowmereAuthEvents.Logout();
    }

    /// <summary>Each handler stands on its event once, however often this is called.</summary>
    private static void Listen(AuthType type, bool isOn)
    {
        switch (type)
        {
            case AuthType.Login:
                TallowmereAuthEvents.UserRetrieved -= OnUserRetrieved;
                TallowmereAuthEvents.UserRetrieved += isOn ? OnUserRetrieved : null;
                break;
            case AuthType.LoginFailed:
                TallowmereAuthEvents.UserRetrieveFailed -= OnUserRetrieveFailed;
                TallowmereAuthEvents.UserRetrieveFailed += isOn ? OnUserRetrieveFailed : null;
                break;
            case AuthType.NoSession:
                TallowmereAuthEvents.NoSessionFound -= OnNoSessionFound;
                TallowmereAuthEvents.NoSessionFound += isOn ? OnNoSessionFound : null;
                break;
            case AuthType.Logout:
                TallowmereAuthEvents.Logout -= OnUserLogout;
                TallowmereAuthEvents.Logout += isOn ? OnUserLogout : null;
                break;
            case AuthType.LogoutFailed:
                TallowmereAuthEvents.LogoutFailed -= OnUserLogoutFailed;
                TallowmereAuthEvents.LogoutFailed += isOn ? OnUserLogoutFailed : null;
                break;
        }
    }

    private static void OnUserRetrieved(User profile)
    {
        user = profile;
        if (Controllers.initialized)
            Controllers.userDataController.SetTallowmereAccountLogin();
        Tell(AuthType.Login, profile);
    }

    private static void OnUserLogout()
    {
        user = null;
        Tell(AuthType.Logout, null);
    }

    private static void OnUserRetrieveFailed(string error) => Tell(AuthType.LoginFailed, error);
    private static void OnNoSessionFound() => Tell(AuthType.NoSession, null);
    private static void OnUserLogoutFailed(string error) => Tell(AuthType.LogoutFailed, error);

    private static void Tell(AuthType type, object? argument)
    {
        Listen(type, false);
        var stats = authSetup[type];
        stats.Invoke(argument);
        stats.isSetup = false;
        if (type is AuthType.LoginFailed or AuthType.NoSession or AuthType.LogoutFailed)
            Setup();
    }

    private static void Forget(Task work) => Stage.Current.Tasks.Forget(work);

    private static void Clear()
    {
        authSetup.Clear();
        (initialized, isLoggedIn, IsLoggingOut, user) = (false, false, false, null);
        firstAttempt = showResendEmailMessage = true;
    }
}
