/*
 * Asks the server to mail a link for a new password and passes its translated answer on through
 * EmailSubmitted, which QuellanManager shows on the login form.
 */
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using TallowmereSdk;

namespace Client.Account;

public sealed class PasswordResetForm : Component
{
    public QuellanManager AuthSceneManager = null!;
    public TextField EmailInput = null!;

    /// <summary>Carries what the server has to say about the mail.</summary>
    public event Action<string>? EmailSubmitted;

    public void HandleSubmitButtonClicked() => Stage.Tasks.Forget(AuthSceneManager.DoSumbitAsync(async () =>
    {
        var answer = await Tallowmere.Auth.ResetPasswordAsync(new() { Email = EmailInput.Text.Trim() });
        // A failed request throws before this, so the player stays on this form.
        EmailSubmitted?.Invoke(Localizer.GetTranslation(answer.Message));
    }));
}
