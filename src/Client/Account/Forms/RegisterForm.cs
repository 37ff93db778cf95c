/*
 * Collects the details of a new account and sends them to the server through
 * QuellanManager.DoSumbitAsync, which shows network failures. After a success
 * RegistrationCompleted leads to the verification form, which is given the address from Email.
 */
using Engine.Scenes;
using Engine.Widgets;
using TallowmereSdk;

namespace Client.Account;

public sealed class RegisterForm : Component
{
    public QuellanManager AuthSceneManager = null!;
    public TextField EmailInput = null!;
    public TextField PasswordInput = null!;
    public TextField PasswordConfirmationInput = null!;
    public TextField UsernameInput = null!;
    public Toggle TermsOfServiceToggle = null!;

    public event Action? LoginButtonClicked;
    public event Action? RegistrationCompleted;

    /// <summary>
    /// Trimmed in one place, for the request and for the verification form that names the address
    /// later.
    /// </summary>
    public string Email => EmailInput.Text.Trim();

    public void HandleSubmitButtonClicked() => Stage.Tasks.Forget(AuthSceneManager.DoSumbitAsync(async () =>
    {
        // Both passwords go out as typed, while the address and the user name lose their outer
        // spaces.
        await Tallowmere.Auth.RegisterAsync(new()
        {
            Email = Email,
            Password = PasswordInput.Text,
            PasswordConfirmation = PasswordConfirmationInput.Text,
            Username = UsernameInput.Text.Trim(),
            TermsOfService = TermsOfServiceToggle.IsOn,
            DeviceName = Quellan.Instance.GetDeviceName(),
        });
        RegistrationCompleted?.Invoke();
    }));

    public void HandleLoginButtonClicked() => LoginButtonClicked?.Invoke();
}
