/*
 * Input for ResetPasswordAsync, which sends just the address.
 */
namespace TallowmereSdk;

public record UserPasswordResetInfo
{
    public string Email { get; set; } = "";
}
