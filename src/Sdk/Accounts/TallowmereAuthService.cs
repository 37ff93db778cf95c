/*
 * Talks to the account endpoints over TallowmereHttpClient and keeps the resulting token in the
 * static Tallowmere.AuthToken, not in the instance. Registering and logging in both run through
 * SignInAsync, which stores the token; logging out clears it. The other calls only send a request
 * and unpack the answer.
 */
namespace TallowmereSdk;

/// <summary>Accounts: sign up, in and out, and who is signed in.</summary>
public class TallowmereAuthService
{
    private readonly string _url;

    internal TallowmereAuthService(TallowmereConfig config) => _url = config.GetServiceUrl("");

    public bool IsLoggedIn => !string.IsNullOrEmpty(AuthToken);
    public string? AuthToken => Tallowmere.AuthToken;

    /// <summary>
    /// Registration signs the player in as well, since the answer's token is stored just as after a
    /// login.
    /// </summary>
    public Task RegisterAsync(UserRegistrationInfo info) => SignInAsync("/register", new
    {
        info.Name,
        info.Username,
        info.Email,
        info.Password,
        info.PasswordConfirmation,
        DeviceName = NameDevice(info.DeviceName),
        info.TermsOfService,
    });

    public Task LoginAsync(UserLoginInfo info) =>
        SignInAsync("/login", new { info.Email, info.Password, DeviceName = NameDevice(info.DeviceName) });

    public async Task LogoutAsync()
    {
        // The token is dropped only after the request returns; if it throws, the player stays
        // signed in locally.
        await TallowmereHttpClient.SendJsonAsync("POST", _url + "/logout");
        Tallowmere.AuthToken = null;
    }

    public async Task<UserPasswordResetResponse> ResetPasswordAsync(UserPasswordResetInfo info)
    {
        var response = await TallowmereHttpClient.SendJsonAsync("POST", _url + "/password/email", new { info.Email });
        return response.GetResult<UserPasswordResetResponse>();
    }

    public async Task<User?> GetProfileAsync()
    {
        var response = await TallowmereHttpClient.SendJsonAsync("GET", _url + "/profile");
        // The profile arrives wrapped in a Resource, whose Data may be null.
        return response.GetResult<Resource<User>>().Data;
    }

    public async Task<ResendEmailVerificationResponse> ResendEmailVerificationAsync()
    {
        var response = await TallowmereHttpClient.SendJsonAsync("POST", _url + "/email/verification-notification");
        return response.GetResult<ResendEmailVerificationResponse>();
    }

    private async Task SignInAsync(string path, object body)
    {
        var response = await TallowmereHttpClient.SendJsonAsync("POST", _url + path, body);
        // Reached only when the request and the reading of its result succeed, so a failed sign-in
        // leaves the earlier token alone.
        Tallowmere.AuthToken = response.GetResult<AuthResponse>().Token;
    }

    /// <summary>
    /// A name given by the caller wins. Otherwise an operating system called "Linux" gives "Linux
    /// Desktop", and an unknown one gives "Device".
    /// </summary>
    private static string NameDevice(string? name)
    {
        if (!string.IsNullOrEmpty(name))
            return name;
        string? system = Tallowmere.Config.Host.Device.OperatingSystemName;
        return system == null ? "Device" : system + " Desktop";
    }

    private record AuthResponse(string? Token);
}
