using System.Globalization;
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Who is signed in: name, points and picture. It asks the server for news of them when it opens.</summary>
public sealed class AccountCard : Component
{
    private bool _isEmpty = true;

    public Label usernameText = null!;
    public Label pointsText = null!;
    public Image avatarImage = null!;

    protected override void OnStarted()
    {
        if (AuthHandler.user is { } user)
            Show(user);
        if (!CloudBackupService.HasSession())
            return;
        if (_isEmpty)
            TextFuncs.SetText(usernameText, LTexts.loading_dot_dot_dot);
        Stage.Tasks.Forget(RefreshUserProfile());
    }

    private async Task RefreshUserProfile()
    {
        try
        {
            var user = await Tallowmere.Auth.GetProfileAsync();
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
            avatarImage.Object.Active = true;
        }
        catch (Exception failure)
        {
            string message = Refusals.Tell(failure);
            if (_isEmpty && this.Exists())
                TextFuncs.SetText(usernameText, message);
        }
    }

    private void Show(User user)
    {
        _isEmpty = false;
        TextFuncs.SetText(usernameText, TextFuncs.AsWritten(user.Username));
        TextFuncs.SetText(pointsText, PTexts.points_s.Localize(user.PointsBalance.ToString("N0", CultureInfo.CurrentCulture)));
    }
}
