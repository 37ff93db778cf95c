/*
 * Lays out the form that ends a registration: a title, the instructions and a button to go on. The
 * instructions get no text here, because VerifyEmailForm writes them whenever its Email is set.
 */
using Client.Ui;
using Engine.Scenes;

namespace Client.Account;

internal static class VerifyEmailFormTemplate
{
    public static SceneObject Build(VerifyEmailForm view)
    {
        // Players type their address themselves, and may type anything.
        view.InstructionsText = Labels.Sentence();
        view.InstructionsText.Style = Theme.Sentence with { ReadsTags = false };
        return FormParts.Form("Verification", view, view.HandleReadyButtonClicked,
            new("Title", Labels.Title("Almost done"), new Translatable()),
            new("Text", view.InstructionsText),
            FormParts.Submit("Continue", view.HandleReadyButtonClicked));
    }
}
