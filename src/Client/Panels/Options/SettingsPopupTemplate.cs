/*
 * Builds the settings window, with tabs, controller glyphs and version on the left and the page
 * with its header on the right. Tabs and checkboxes are not placed here: the view gets BuildTab
 * and BuildCheckbox as factories, and empty holders for what they make.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

static class SettingsPopupTemplate
{
    /// <summary>
    /// Side and page with the gap of 16 come to 586 across. The page height is a minimum, so a long
    /// page can grow.
    /// </summary>
    private const float TabWidth = 150, TabHeight = 48, PageWidth = 420, PageHeight = 430;

    public static SceneObject Build()
    {
        var view = new SettingsPopupView { _settingsCategoryEntryPrefab = BuildTab, _checkboxPrefab = BuildCheckbox };
        return new("Settings", view, new Row { Spacing = 16 })
        {
            Children =
            {
                new("Side", new Column { Spacing = 12 })
                {
                    // The growing gap among the children pushes the version down to the foot of
                    // the column.
                    Box = { Width = TabWidth },
                    Children =
                    {
                        (view._categoryHolder = new("Tabs", new Column { Spacing = 10 })),
                        new("TurnOver", new Row { Spacing = Theme.Grid, Align = Align.Middle })
                        {
                            Children = { TabGlyph(ControllerAction.PreviousTab), TabGlyph(ControllerAction.NextTab) },
                        },
                        new("Gap") { Box = { Grow = 1 } },
                        new("Version", view._versionLabel = Labels.Small()),
                    },
                },
                new("Page", Frames.Inner(), new Column { Spacing = 12, Padding = new Edges(20, 16) })
                {
                    Box = { Width = PageWidth, MinHeight = PageHeight },
                    Children =
                    {
                        new("Header", view._header = Labels.Title(align: TextAlign.Left)),
                        (view._pageHolder = new("Boxes", new Column { Spacing = 4, Align = Align.Start })),
                    },
                },
            },
        };
    }

    private static SceneObject TabGlyph(ControllerAction action)
    {
        var glyph = ControllerGlyphTemplate.Build(action);
        // Not floating, so that the two glyphs take their places in the row.
        glyph.Box.IsFloating = false;
        return glyph;
    }

    private static SettingsCategoryEntry BuildTab()
    {
        var view = new SettingsCategoryEntry { button = new ButtonView() };
        var tab = Buttons.Secondary("Tab", view.button);
        // The entry looks for its ButtonLook on its own object, so it has to be added to the
        // button's object and not to one around it.
        tab.Add(view);
        tab.Box.Height = TabHeight;
        return view;
    }

    /// <summary>
    /// Returns the view and not the object that Buttons.Checkbox makes; callers reach that through
    /// the view's Object. The effects popup of the phones uses this factory too.
    /// </summary>
    internal static CheckboxButtonView BuildCheckbox()
    {
        var view = new CheckboxButtonView();
        Buttons.Checkbox("Setting", view);
        return view;
    }
}
