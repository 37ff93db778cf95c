/*
 * Shows the terms as a list of lines with a single button that accepts them all. Build creates the
 * frame with an empty entry holder, and OnStarted fills it through AddEntry in the order the lines
 * should appear. Accepting records consent through AcceptPrivacyPolicy and then closes the popup.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The terms, line by line, with links to the whole of them.</summary>
public sealed class PrivacyAndTermsOfUsePopupView : Component
{
    private static float Width => PopupSizes.FitWidth(480);

    public Label Header = null!;
    public Label Prompt = null!;
    public SceneObject EntryHolder = null!;
    public ButtonView AcceptButton = null!;

    public static SceneObject Build()
    {
        var view = new PrivacyAndTermsOfUsePopupView();
        return new("Terms", view, new Column { Spacing = 18, Align = Align.Middle })
        {
            Children =
            {
                new("Header", view.Header = Labels.Title()),
                new("Prompt", view.Prompt = Labels.Speech()) { Box = { Width = Width } },
                (view.EntryHolder = new("Entries", Frames.Inner(), new Column { Padding = new Edges(18, 14), Spacing = 10 }) { Box = { Width = Width } }),
                Buttons.Large("Accept", view.AcceptButton = new ButtonView(), isGreen: true),
            },
        };
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(Header, PTexts.privacy_and_terms_of_use);
        TextFuncs.SetText(Prompt, PTexts.please_consent_to_the_following_terms_of_use_to_continue);
        AddEntry(ITexts.i_am_at_least_16_years_of_age);
        AddEntry(ITexts.i_give_tallowmere_and_its_partners_permission, URLs.PRIVACY_POLICY_URL);
        AddEntry(ITexts.i_have_read_and_agree_to_the_tallowmere_terms_of_use, URLs.TERMS_OF_USE_URL);
        AddEntry(ITexts.i_consent_to_my_data_being_stored_and_processed);
        // There is no tick box for each line: this one press stands for all the entries above.
        AcceptButton.SetText(ATexts.accept_and_play_now).SetCallback(() =>
        {
            Controllers.userDataController.AcceptPrivacyPolicy();
            Popup.ClosePopup(this);
        });
    }

    /// <summary>
    /// Appends one line and, if a link is given, makes the whole line clickable and not just the
    /// coloured words. An empty link leaves plain text.
    /// </summary>
    private void AddEntry(string text, string link = "")
    {
        var label = Labels.Sentence();
        var entry = new SceneObject("Entry", label);
        EntryHolder.Children.Add(entry);
        // The texts mark links with url tags, which become colour tags here: "<url>terms</url>"
        // turns into "<color=#8FC1FF>terms</color>". This only paints the words; the click is
        // added below.
        TextFuncs.SetText(label, text.Replace("<url>", "<color=#8FC1FF>").Replace("</url>", "</color>"));
        if (link.Length == 0)
            return;
        // Lets the label receive the pointer, which both the finger cursor and the click depend
        // on.
        label.IsHitTarget = true;
        UIFuncs.ShowFingerCursorOnMouseOver(entry);
        entry.Require<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => Stage.Device.Open(link));
    }
}
