using Client.Ui;
using Engine.Scenes;
using Engine.Typography;
using Logic.Core;

namespace Client.App;

/// <summary>Sets the font of every language. The language's code decides the shapes of Han letters and where a text starts.</summary>
public sealed class FontInitializer : Component
{
    protected override void OnCreated()
    {
        LanguageManager.Init();
        GameEvents.LanguageChanged += _ => TextFuncs.Retranslate(Stage);
        foreach (var language in LanguageManager.GetAllLanguageData())
            Fonts.SetFont(language.langCode, new Font(language.font, language.langCode));
    }
}
