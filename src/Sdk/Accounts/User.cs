/*
 * Data of an account as it is read from JSON, with two members derived from it that JSON ignores.
 * A null EmailVerifiedAt means that the address is not verified yet.
 */
using System.Text.Json.Serialization;

namespace TallowmereSdk;

/// <summary>The account that is signed in.</summary>
public record User
{
    public int Id { get; set; }
    public string DisplayName { get; set; } = "";
    public string Name { get; set; } = "";
    public string Username { get; set; } = "";
    public string Email { get; set; } = "";
    public Gender? Gender { get; set; }
    public DateTime? DateOfBirth { get; set; }
    public DateTime? EmailVerifiedAt { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
    public string? EditProfileLink { get; set; }
    public string? PointsShopLink { get; set; }
    public string AvatarUrl { get; set; } = "";
    public int PointsBalance { get; set; }

    [JsonIgnore] public bool IsEmailVerified => EmailVerifiedAt != null;

    /// <summary>
    /// Null without an address; otherwise made on first reading and kept, so later readings share
    /// one ImageData.
    /// </summary>
    [JsonIgnore] public ImageData? Avatar => string.IsNullOrEmpty(AvatarUrl) ? null : field ??= new(AvatarUrl);
}
