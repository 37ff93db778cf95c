using Client.Popups;
using Client.Ui;
using Logic.Content;
using Logic.Core;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>The mail that verifies the player's address, and the account's pages on the web.</summary>
public static partial class AuthHandler
{
    private const string AddressColor = "#00bbff";

    /// <summary>Offers to send the mail again, unless the address is verified.</summary>
    public static void ShowVerifyEmailPrompt()
    {
        if (user is not { IsEmailVerified: false })
            return;
        string address = StringFuncs.Colorize(TextFuncs.AsWritten(user.Email), AddressColor);
        Popup.ShowConfirmation(ITexts.in_order_to_use_this_feature_s.Localize(address), ResendEmailVerification);
        TallowmereAuthEvents.VerificationEmailSent -= OnVerificationEmailSentPrompt;
        TallowmereAuthEvents.VerificationEmailSent += OnVerificationEmailSentPrompt;
    }

    public static void ResendEmailVerification() => Forget(ResendEmailVerificationAsync());

    public static void OpenEditProfileLink() => OpenLink(user?.EditProfileLink, "AuthHandler user was not defined.");

    /// <summary>Known when the profile is loaded. Not every server has such a shop.</summary>
    public static bool HasPointsShop => user is { PointsShopLink.Length: > 0 };

    public static void OpenPointsShopLink() => OpenLink(user?.PointsShopLink, "AuthHandler user or PointsShopLink was not defined.");

    /// <summary>Generated avatars come as vector drawings unless a picture is asked for.</summary>
    public static string NormalizeAvatarUrl(string url)
    {
        string generator = Deployment.Current.AvatarGenerator;
        return generator.Length > 0 && url.Contains(generator) ? url.Replace("format=jpg", "format=png").Replace("format=svg", "format=png") : url;
    }

    private static async Task ResendEmailVerificationAsync()
    {
        try
        {
            TallowmereAuthEvents.VerificationEmailSent(await Tallowmere.Auth.ResendEmailVerificationAsync());
        }
        catch (Exception failure)
        {
            Log.WriteError("Resend e-mail verification failed: " + failure.Message);
            Popup.ShowMessage(Refusals.Tell(failure));
        }
    }

    private static void OnVerificationEmailSentPrompt(ResendEmailVerificationResponse response)
    {
        TallowmereAuthEvents.VerificationEmailSent -= OnVerificationEmailSentPrompt;
        Popup.ShowMessage(TextFuncs.FromServer(response.Message));
    }

    private static void OpenLink(string? link, string complaint)
    {
        if (WebLinks.Open(link))
            return;
        Log.WriteError(complaint);
        Popup.ShowMessage(FTexts.failed_s.Localize(""));
    }
}
