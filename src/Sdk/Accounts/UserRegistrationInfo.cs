/*
 * Input for RegisterAsync, which copies each field into the request; only Name may be null, and an
 * empty DeviceName is replaced.
 */
namespace TallowmereSdk;

public record UserRegistrationInfo
{
    public string? Name { get; set; }
    public string Username { get; set; } = "";
    public string Email { get; set; } = "";
    public string Password { get; set; } = "";
    public string PasswordConfirmation { get; set; } = "";
    public string DeviceName { get; set; } = "";
    public bool TermsOfService { get; set; }
}
