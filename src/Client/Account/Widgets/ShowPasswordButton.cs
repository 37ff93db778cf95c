/*
 * Switches a password between hidden and readable. The field's IsSecret is the only state, and the
 * setter brings both icons into line with it.
 */
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

public sealed class ShowPasswordButton : Component
{
    public TextField PasswordInput = null!;
    public Image ShowPasswordIcon = null!;
    public Image HidePasswordIcon = null!;

    public bool IsPasswordVisible
    {
        get => !PasswordInput.IsSecret;
        set
        {
            PasswordInput.IsSecret = !value;
            ShowPasswordIcon.Enabled = !value;
            HidePasswordIcon.Enabled = value;
        }
    }

    public void TogglePasswordVisibility()
    {
        IsPasswordVisible = !IsPasswordVisible;
        // Gives the field the focus, so that typing can go on after the press.
        PasswordInput.Focus();
    }
}
