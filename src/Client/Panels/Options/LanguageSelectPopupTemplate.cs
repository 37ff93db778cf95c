using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class LanguageSelectPopupTemplate
{
    private const int Columns = 3;

    public static SceneObject Build()
    {
        var view = new LanguageSelectPopupView { buttonPrefab = BuildButton };
        return new("LanguageSelect", view, new Stack())
        {
            Children = { (view.buttonHolder = new("Languages", new Grid { Columns = Columns, Cell = new(164, 48), Spacing = 12 })) },
        };
    }

    private static ButtonView BuildButton()
    {
        var view = new ButtonView();
        Buttons.Secondary("Language", view);
        return view;
    }
}
