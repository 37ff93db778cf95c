using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>One button for each language that the game speaks, written in itself.</summary>
public sealed class LanguageSelectPopupView : Component
{
    public SceneObject buttonHolder = null!;
    public Func<ButtonView> buttonPrefab = null!;

    protected override void OnCreated()
    {
        foreach (var language in LanguageManager.GetSpokenLanguages())
            if (Fonts.GetFont(language.langCode) != null)
                AddLanguage(language);
    }

    private void AddLanguage(LanguageData language)
    {
        var button = buttonPrefab();
        // The second half of a double click on "Language" must not choose one.
        button.SetCallback(() => SetLanguage(language.langCode)).Hesitate();
        TextFuncs.SetText(button.TextObject?.Get<Label>(), language.localizedLanguageName, language.langCode);
        buttonHolder.Children.Add(button.Object);
        if (language.langCode != LanguageManager.GetLangCode())
            return;
        button.Object.Require<ButtonLook>().IsChosen = true;
        Popup.FrameOf(this)?.FirstSelection = button.Object;
    }

    private void SetLanguage(string langCode)
    {
        var player = Controllers.userDataController;
        if (langCode == player.GetLanguage())
            player.RefreshLanguage(); // Whoever chooses it again hears of it, too.
        else
            player.SetLanguage(langCode);
        Popup.ClosePopup(this);
    }
}
