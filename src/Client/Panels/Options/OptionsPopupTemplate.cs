using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class OptionsPopupTemplate
{
    private const int Columns = 2;
    private const float ButtonWidth = 200, ButtonHeight = 46, MessageHeight = 58;

    public static SceneObject Build()
    {
        var options = new SceneObject("Menu", new Row { Spacing = 12, Align = Align.Start }) { Children = { BuildOptions() } };
        if (AccountOptions.AreOffered)
            options.Children.Add(AccountOptionsTemplate.Build());
        return options;
    }

    private static SceneObject BuildOptions()
    {
        var view = new OptionsPopupView();
        return new("Options", view, new Column { Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                BuildGroup("Play",
                    Buttons.Secondary("Settings", view.SettingsButton = new ButtonView()),
                    Buttons.Secondary("Language", view.LanguageButton = new ButtonView()),
                    Buttons.Secondary("Help", view.HelpButton = new ButtonView()),
                    Buttons.Secondary("PatchNotes", view.PatchNotesButton = new ButtonView()),
                    Buttons.Secondary("Community", view.CommunityButton = new ButtonView()),
                    Buttons.Secondary("PrivacyPolicy", view.PrivacyPolicyButton = new ButtonView())),
                BuildGroup("Saves",
                    Buttons.Secondary("Save", view.SaveButton = new ButtonView()),
                    Buttons.Secondary("Load", view.LoadButton = new ButtonView()),
                    Buttons.Secondary("Recover", view.SaveRecoveryButton = new ButtonView()),
                    Buttons.Secondary("Reset", view.ResetButton = new ButtonView()),
                    Buttons.Secondary("Quit", view.QuitGameButton = new ButtonView())),
                new("Messages", view.AdditionalMessages = Labels.Sentence(align: TextAlign.Center)) { Box = { Width = ButtonWidth * Columns, Height = MessageHeight } },
                new("Version", view.VersionText = Labels.Small()),
            },
        };
    }

    private static SceneObject BuildGroup(string name, params IEnumerable<SceneObject> buttons) =>
        new(name, Frames.Inner(), new Grid { Columns = Columns, Cell = new(ButtonWidth, ButtonHeight), Spacing = 10, Padding = 14 })
        {
            Children = { buttons },
        };
}
