using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>A line of the help: a sign and what it means, or a setting that helps.</summary>
public sealed class HelpEntryController : Component
{
    public Label description = null!;
    public Sprite icon = null!;
    public CheckboxButtonView radioButton = null!;

    public void Setup(string text, string sign, float size)
    {
        TextFuncs.SetText(description, text);
        icon.Picture = UiPictures.Sign(sign, size);
        radioButton.Object.Active = false;
    }

    public void SetupToggle(string text, Func<bool> check, Action toggle)
    {
        TextFuncs.SetText(description, text);
        radioButton.Setup(toggle, check);
        icon.Object.Active = false;
    }
}
