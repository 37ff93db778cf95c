/*
 * Lays out the password reset form: a sentence of explanation, the address field, which is also
 * stored in the view, and the submit button.
 */
using Client.Ui;
using Engine.Scenes;

namespace Client.Account;

internal static class PasswordResetFormTemplate
{
    public static SceneObject Build(PasswordResetForm view) => FormParts.Form("Password reset", view, view.HandleSubmitButtonClicked,
        new("Text", Labels.Sentence("We will mail you a link to choose a new password."), new Translatable()),
        FormParts.Field("Email", "E-mail", view.EmailInput = new()),
        FormParts.Submit("Send the link", view.HandleSubmitButtonClicked));
}
