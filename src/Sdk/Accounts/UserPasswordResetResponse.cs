/*
 * The server's answer to a password reset request, as text.
 */
namespace TallowmereSdk;

public record UserPasswordResetResponse
{
    public string Message { get; set; } = "";
}
