using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>Says where the mail went that makes the account complete.</summary>
public sealed class VerifyEmailForm : Component
{
    public Label InstructionsText = null!;

    public event Action? ReadyButtonClicked;

    public string Email
    {
        get;
        set
        {
            field = value;
            TextFuncs.SetText(InstructionsText, TranslationManager.Instance.Get("@verify_email_instructions").Replace("{email}", value));
        }
    } = "";

    public void HandleReadyButtonClicked() => ReadyButtonClicked?.Invoke();

    protected override void OnStarted()
    {
        // Without a registration before it, nobody has told the address.
        if (Email == "")
            Email = TranslationManager.Instance.Get("your email");
    }
}
