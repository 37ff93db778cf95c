using Client.Ui;
using Engine.Scenes;
using Engine.Typography;
using Logic.Core;

namespace Client.App;

/// <summary>Chooses the font of every language. The language's code decides the shapes of Han letters and where a text starts.</summary>
public sealed class FontInitializer : Component
{
    private static readonly string[] _latinAndCyrillic =
    [
        "de-de", "ru-ru", "es-es", "pt-br", "fr-fr", "tr-tr", "id-id", "cs-cs", "pl-pl", "vi-vn",
        "hu-hu", "tl-ph", "ro-ro", "nl-nl", "it-it", "no-no", "sv-se",
    ];

    protected override void OnCreated()
    {
        LanguageManager.Init();
        GameEvents.LanguageChanged += _ => TextFuncs.Retranslate(Stage);
        Fonts.SetFont("en-us", Font.Default);
        foreach (string language in _latinAndCyrillic)
            Set(language, "Noto Sans");
        Set("zh-cn", "Noto Sans CJK SC");
        Set("zh-tw", "Noto Sans CJK TC");
        Set("ja-jp", "Noto Sans CJK JP");
        Set("ko-kr", "Noto Sans CJK KR");
        Set("ar-sa", "Noto Sans Arabic");
        Set("th-th", "Noto Sans Thai");
        Set("hi-in", "Noto Sans Devanagari");
    }

    private static void Set(string language, string family) => Fonts.SetFont(language, new Font(family, language));
}
