using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The save could not be loaded. What went wrong can be sent to those who may help.</summary>
public sealed class LoadErrorPopup : Component
{
    private string _errorMessage = "";

    public Label message = null!;
    public ButtonView copyErrorButton = null!;
    public ButtonView gotoEmailButton = null!;

    public static SceneObject Build(string errorMessage)
    {
        var view = new LoadErrorPopup { _errorMessage = errorMessage };
        return Notices.Build("LoadError", view, null, view.message = Labels.Speech(),
            view.copyErrorButton = new ButtonView(), view.gotoEmailButton = new ButtonView(), Deployment.Current.SupportEmail);
    }

    protected override void OnStarted()
    {
        string text = TTexts.there_was_a_problem_loading_your_save_data;
        // The other paragraphs tell how to write to the support.
        TextFuncs.SetText(message, EngineFuncs.HasSupportAddress ? text : text.Split("\n\n")[0]);
        copyErrorButton.SetText(CTexts.copy_error_message_to_clipboard).SetCallback(() =>
        {
            Stage.Device.Clipboard = _errorMessage;
            copyErrorButton.SetText(ETexts.error_message_copied_excl);
        });
        gotoEmailButton.SetText(OTexts.open_email_app).SetCallback(EngineFuncs.EmailSupport);
        gotoEmailButton.Object.Active = EngineFuncs.HasSupportAddress;
    }
}
