/*
 * Signs a player in with the address and password typed into its fields, and tells QuellanManager
 * through events what was pressed or completed. LoginFormTemplate creates the fields, and has to
 * do so before anything is submitted.
 */
using Engine.Scenes;
using Engine.Widgets;
using TallowmereSdk;

namespace Client.Account;

public sealed class LoginForm : Component
{
    public QuellanManager AuthSceneManager = null!;
    public TextField EmailInput = null!;
    public TextField PasswordInput = null!;

    public event Action? LoginCompleted;
    public event Action? RegisterButtonClicked;
    public event Action? ForgotPasswordButtonClicked;

    public void HandleSubmitButtonClicked() => Stage.Tasks.Forget(AuthSceneManager.DoSumbitAsync(async () =>
    {
        await Tallowmere.Auth.LoginAsync(new()
        {
            Email = EmailInput.Text.Trim(),
            Password = PasswordInput.Text,
            DeviceName = Quellan.Instance.GetDeviceName(),
        });
        // Reached only when LoginAsync has not thrown; a network failure is turned into a message
        // by DoSumbitAsync.
        LoginCompleted?.Invoke();
    }));

    public void HandleRegisterButtonClicked() => RegisterButtonClicked?.Invoke();
    public void HandleForgotPasswordButtonClicked() => ForgotPasswordButtonClicked?.Invoke();
}
