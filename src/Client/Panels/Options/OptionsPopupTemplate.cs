/*
 * Builds the options menu in two forms, a row for the desktop and a scrollable arrangement in one
 * column for phones. Each form fills an OptionsPopupView with its own set of buttons, and both
 * share the save group, the version lines and the grid in BuildGroup. The private Build then adds
 * the account part if accounts are offered. A button that one form leaves out stays unset in its
 * view.
 */
using System.Numerics;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

static class OptionsPopupTemplate
{
    /// <summary>
    /// Also used for the widths of the texts below the groups, so these follow when the number of
    /// columns changes.
    /// </summary>
    private const int Columns = 2;
    private const float ButtonWidth = 200, ButtonHeight = 46, MessageHeight = 84;

    /// <summary>
    /// The phone counterpart of ButtonWidth and ButtonHeight. It is a static field because a
    /// Vector2 cannot be a constant.
    /// </summary>
    private static readonly Vector2 _phoneCell = new(194, Buttons.TouchSize);

    /// <summary>
    /// In a row the account part stands beside the menu, aligned to its top.
    /// </summary>
    public static SceneObject Build() => Build(new Row { Spacing = 12, Align = Align.Start }, BuildOptions());

    /// <summary>Puts one group below the other. With all services there is more than a small phone can show at once.</summary>
    public static SceneObject BuildForPhone() =>
        FitsContent.Build("PhoneMenu", Build(new Column { Spacing = 12, Align = Align.Middle }, BuildOptionsForPhone()));

    /// <summary>
    /// Shared by both forms; only the arrangement decides whether the account part comes beside or
    /// below the menu.
    /// </summary>
    private static SceneObject Build(LayoutGroup arrangement, SceneObject menu)
    {
        var options = new SceneObject("Menu", arrangement) { Children = { menu } };
        // Asked each time the menu is built. Without accounts the menu is the only child.
        if (AccountOptions.AreOffered)
            options.Children.Add(AccountOptionsTemplate.Build());
        return options;
    }

    /// <summary>
    /// Here music, sound and effects have no switches of their own; the Settings button stands in
    /// the group instead.
    /// </summary>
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
                    Buttons.Secondary("ControllerBindings", view.ControllerBindingsButton = new ButtonView()),
                    Buttons.Secondary("Community", view.CommunityButton = new ButtonView()),
                    Buttons.Secondary("PrivacyPolicy", view.PrivacyPolicyButton = new ButtonView())),
                BuildSaves(view),
                new("Messages", view.AdditionalMessages = Labels.Small(align: TextAlign.Center))
                {
                    Box = { Width = ButtonWidth * Columns, MinHeight = MessageHeight },
                },
                BuildVersion(view),
            },
        };
    }

    /// <summary>
    /// Has switches and phone services that the desktop form lacks, and no buttons for Settings or
    /// controller bindings. "News" fills the same PatchNotesButton as "PatchNotes" on the desktop,
    /// so the view treats both alike.
    /// </summary>
    private static SceneObject BuildOptionsForPhone()
    {
        var view = new OptionsPopupView();
        return new("Options", view, new Column { Spacing = 10, Align = Align.Middle })
        {
            Children =
            {
                BuildGroup("Play",
                    Switch("Music", view.MusicToggleButton = new ButtonView(), out view.musicStrikeThrough),
                    Switch("Sound", view.SoundToggleButton = new ButtonView(), out view.soundStrikeThrough),
                    Switch("Effects", view.EffectsToggleButton = new ButtonView(), out view.effectsStrikeThrough),
                    Buttons.Secondary("Notifications", view.NotificationsToggleButton = new ButtonView()),
                    Buttons.Secondary("Statistics", view.StatsButton = new ButtonView()),
                    Buttons.Secondary("Leaderboard", view.LeaderboardButton = new ButtonView()),
                    Buttons.Secondary("GamesService", view.GamesServiceButton = new ButtonView()),
                    Buttons.Secondary("EarnRubies", view.EarnRubiesButton = new ButtonView()),
                    Switch("PreloadAds", view.PreloadAdsButton = new ButtonView(), out view.preloadAdsStrikeThrough),
                    Buttons.Secondary("Language", view.LanguageButton = new ButtonView()),
                    Buttons.Secondary("Help", view.HelpButton = new ButtonView()),
                    Buttons.Secondary("News", view.PatchNotesButton = new ButtonView()),
                    Buttons.Secondary("Community", view.CommunityButton = new ButtonView()),
                    Buttons.Secondary("PrivacyPolicy", view.PrivacyPolicyButton = new ButtonView()),
                    Buttons.Secondary("PrivacyOptions", view.PrivacyOptionsButton = new ButtonView()),
                    Buttons.Secondary("Console", view.ConsoleButton = new ButtonView())),
                BuildSaves(view),
                new("Messages", view.AdditionalMessages = Labels.Sentence(align: TextAlign.Center)) { Box = { MaxWidth = _phoneCell.X * Columns } },
                new("Player", view.UsernameText = Labels.Small(align: TextAlign.Center)) { Box = { MaxWidth = _phoneCell.X * Columns } },
                BuildVersion(view),
            },
        };
    }

    /// <summary>A button whose text is struck through while its setting is off.</summary>
    private static SceneObject Switch(string name, ButtonView view, out SceneObject? off)
    {
        // Comes first because it gives the view its TextObject, to which the line is attached
        // below.
        var button = Buttons.Secondary(name, view);
        // As a child of the text the line spans the words and not the whole button. It is no hit
        // target, so a press on it still belongs to the button. The out parameter hands it to the
        // view, which can then show or hide it.
        view.TextObject!.Children.Add(off = new("Off", new Shape { Color = Theme.TextBad, Radius = 1, IsHitTarget = false })
        {
            Box = { Anchors = Anchors.MiddleRow, Height = 3 },
        });
        return button;
    }

    /// <summary>The version and the user's number, which the support asks for.</summary>
    private static SceneObject BuildVersion(OptionsPopupView view) => new("About", new Column { Spacing = 4, Align = Align.Middle })
    {
        // The user's number is a button without the usual look, so its TextObject is set by hand
        // here; Buttons.Secondary does that for the others. The version is a plain label with a
        // hit area, so that it can be pressed too.
        Children =
        {
            new("Version", view.VersionText = Labels.Small(), new HitArea()) { Children = { ThumbReach.Build() } },
            new("UserId", view.UserIdButton = new ButtonView(), new HitArea(), new Stack())
            {
                Children = { (view.UserIdButton.TextObject = new("Text", Labels.Small(align: TextAlign.Center)) { Box = { MaxWidth = ButtonWidth * Columns } }) },
            },
        },
    };

    /// <summary>
    /// The same five buttons for both forms; BuildGroup alone adapts their size to the display.
    /// </summary>
    private static SceneObject BuildSaves(OptionsPopupView view) => BuildGroup("Saves",
        Buttons.Secondary("Save", view.SaveButton = new ButtonView()),
        Buttons.Secondary("Load", view.LoadButton = new ButtonView()),
        Buttons.Secondary("Recover", view.SaveRecoveryButton = new ButtonView()),
        Buttons.Secondary("Reset", view.ResetButton = new ButtonView()),
        Buttons.Secondary("Quit", view.QuitGameButton = new ButtonView()));

    /// <summary>
    /// Puts the buttons into a framed grid in the order given. An odd number leaves the last row
    /// half filled: the seven desktop buttons of "Play" make four rows, the last with one button.
    /// </summary>
    private static SceneObject BuildGroup(string name, params IEnumerable<SceneObject> buttons)
    {
        bool isPhone = Platform.IsMobileDisplay();
        // Two cells, the gap and the padding on both sides make 2 * 200 + 10 + 2 * 14 = 438 on the
        // desktop and 2 * 194 + 6 + 2 * 10 = 414 on a phone.
        var grid = new Grid
        {
            Columns = Columns,
            Cell = isPhone ? _phoneCell : new(ButtonWidth, ButtonHeight),
            Spacing = isPhone ? 6 : 10,
            Padding = isPhone ? 10 : 14,
        };
        return new(name, Frames.Inner(), grid) { Children = { buttons } };
    }
}
