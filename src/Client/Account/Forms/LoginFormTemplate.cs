/*
 * Lays out the login form: address, password, a submit button and two ways to other forms. The
 * text fields are created along with their rows and stored in the view, whose submit handler reads
 * them.
 */
using Engine.Scenes;

namespace Client.Account;

internal static class LoginFormTemplate
{
    public static SceneObject Build(LoginForm view) => FormParts.Form("Login", view, view.HandleSubmitButtonClicked,
        FormParts.Field("Email", "E-mail", view.EmailInput = new()),
        FormParts.Password("Password", "Password", view.PasswordInput = new()),
        FormParts.Submit("Log in", view.HandleSubmitButtonClicked),
        FormParts.Other("Register", "Create an account", view.HandleRegisterButtonClicked),
        FormParts.Other("Forgot", "Forgot your password?", view.HandleForgotPasswordButtonClicked));
}
