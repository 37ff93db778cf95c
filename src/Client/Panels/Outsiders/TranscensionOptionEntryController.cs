/*
 * Labels the transcend button, relabels it when the language changes, and opens the transcension
 * popup on a click.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The button that asks whether to transcend.</summary>
public sealed class TranscensionOptionEntryController : Component
{
    public ButtonView button = null!;

    protected override void OnCreated()
    {
        button.SetCallback(() => Popup.ShowTranscensionPopup());
        SetText("");
        GameEvents.LanguageChanged += SetText;
    }

    protected override void OnDestroyed() => GameEvents.LanguageChanged -= SetText;

    /// <summary>
    /// The language is not used; it is there to fit the event.
    /// </summary>
    private void SetText(string language) => button.SetText(TTexts.transcend);
}
