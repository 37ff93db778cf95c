/*
 * Lays out the registration form, from the user name down to the way back to login, with a row for
 * accepting the terms of service. Build creates the inputs and stores them in the view, whose
 * submit handler reads them.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

internal static class RegisterFormTemplate
{
    private const float BoxSize = 26;

    public static SceneObject Build(RegisterForm view)
    {
        // This row is built ahead of the others, because the text field needs its object before
        // UsernameField can be added to it.
        var username = FormParts.Field("Username", "User name", view.UsernameInput = new());
        view.UsernameInput.Object.Add(new UsernameField { InputField = view.UsernameInput });
        return FormParts.Form("Registration", view, view.HandleSubmitButtonClicked,
            username,
            FormParts.Field("Email", "E-mail", view.EmailInput = new()),
            FormParts.Password("Password", "Password", view.PasswordInput = new()),
            FormParts.Password("Confirmation", "Repeat the password", view.PasswordConfirmationInput = new()),
            BuildTerms(view.TermsOfServiceToggle = new()),
            FormParts.Submit("Create an account", view.HandleSubmitButtonClicked),
            FormParts.Other("Login", "I have an account already", view.HandleLoginButtonClicked));
    }

    private static SceneObject BuildTerms(Toggle toggle)
    {
        // The mark is 26 - 6 = 20 wide, which leaves 3 on either side in the middle of the box.
        var check = Icons.Of("check", BoxSize - 6);
        toggle.Mark = check;
        var text = Labels.Sentence();
        text.IsHitTarget = true;
        // The direction of the language is read once, while the form is built.
        return new("Terms", new Row { Spacing = 8, Align = Align.Middle, IsReversed = TranslationManager.Instance.IsRightToLeft })
        {
            Children =
            {
                new("Box", Frames.Of("check-box"), toggle)
                {
                    Box = { Size = new(BoxSize, BoxSize) },
                    Children = { new("Check", check) { Box = { Anchors = Anchors.Center } }, ThumbReach.Build() },
                },
                new("Text", text, new Translatable { Key = "@accept_terms" }, new TermsOfServiceOpener()) { Box = { Grow = 1 } },
            },
        };
    }
}
