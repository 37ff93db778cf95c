/*
 * Shows the signed-in account. What AuthHandler already knows appears at once, and with a session
 * a background request then fetches the current profile and the picture. A failure there is only
 * logged, so whatever was shown before stays.
 */
using System.Globalization;
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Who is signed in: name, points and picture. It asks the server for news of them when it opens.</summary>
public sealed class AccountCard : Component
{
    public Label usernameText = null!;
    public Label pointsText = null!;
    public Image avatarImage = null!;

    protected override void OnStarted()
    {
        if (AuthHandler.user is { } user)
            Show(user);
        if (CloudBackupService.HasSession())
            Stage.Tasks.Forget(RefreshUserProfile());
    }

    private async Task RefreshUserProfile()
    {
        try
        {
            var user = await Tallowmere.Auth.GetProfileAsync();
            // The card may be closed while the server answers, so its existence is checked again
            // after each wait, before its labels or image are touched.
            if (user == null || !this.Exists())
                return;
            Show(user);
            if (string.IsNullOrEmpty(user.AvatarUrl))
                return;
            var image = new ImageData(AuthHandler.NormalizeAvatarUrl(user.AvatarUrl));
            await image.LoadAsync();
            if (!this.Exists())
                return;
            avatarImage.Picture = (Picture)image.Sprite;
            // The image is built inactive and turned on only now, when it has a picture to show.
            avatarImage.Object.Active = true;
        }
        catch (Exception failure)
        {
            Log.WriteError("The account's profile could not be shown: " + failure);
        }
    }

    private void Show(User user)
    {
        TextFuncs.SetText(usernameText, TextFuncs.AsWritten(user.Username));
        // The points are grouped in the manner of the player's culture, so 12345 reads 12,345 in
        // American English.
        TextFuncs.SetText(pointsText, PTexts.points_s.Localize(user.PointsBalance.ToString("N0", CultureInfo.CurrentCulture)));
    }
}
