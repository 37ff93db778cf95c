using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>News of the maker. What they say and show comes from the server, and any part may be missing.</summary>
public sealed class AnnouncementPopupView : Component
{
    private bool _wasClicked;

    public Announcement announcement = null!;
    public Label header = null!;
    public Label message = null!;
    public Image image = null!;
    public ButtonView button = null!;

    protected override void OnStarted()
    {
        AnnouncementHandler.MarkAnnouncementSeen(announcement.Id);
        SetLine(header, announcement.Title);
        SetLine(message, announcement.Body);
        button.Object.Active = !string.IsNullOrEmpty(announcement.Link);
        button.SetText(string.IsNullOrEmpty(announcement.Button) ? OTexts.okay : TextFuncs.AsWritten(announcement.Button)).SetCallback(OnClicked);
    }

    /// <summary>However the popup closes, it makes room for the next one.</summary>
    protected override void OnDestroyed()
    {
        if (_wasClicked)
            AnnouncementHandler.MarkAnnouncementClicked(announcement.Id);
        else
            AnnouncementHandler.MarkAnnoucementDismissed(announcement.Id);
    }

    private static void SetLine(Label line, string? text)
    {
        line.Object.Active = !string.IsNullOrEmpty(text);
        TextFuncs.SetText(line, TextFuncs.AsWritten(text ?? ""));
    }

    private void OnClicked()
    {
        _wasClicked = true;
        Popup.ClosePopup(this);
    }
}
