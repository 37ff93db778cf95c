/*
 * Lays out the language popup as an empty grid of three columns, with cells sized for touch on
 * mobile displays. The view fills it through BuildButton.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Machine;

namespace Client.Panels;

static class LanguageSelectPopupTemplate
{
    public static SceneObject Build()
    {
        var grid = Platform.IsMobileDisplay()
            ? new Grid { Columns = 3, Cell = new(137, Buttons.TouchSize), Spacing = 6 }
            : new Grid { Columns = 3, Cell = new(164, 48), Spacing = 12 };
        var view = new LanguageSelectPopupView { buttonPrefab = BuildButton };
        return new("LanguageSelect", view, new Stack())
        {
            Children = { (view.buttonHolder = new("Languages", grid)) },
        };
    }

    private static ButtonView BuildButton()
    {
        var view = new ButtonView();
        Buttons.Secondary("Language", view);
        // Returns the view instead of the scene object: the caller sets the callback on it and
        // reaches the object through it.
        return view;
    }
}
