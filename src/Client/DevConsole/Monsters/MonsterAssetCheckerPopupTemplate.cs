/*
 * Builds the scene of the monster checker: a grid of cells above a bar of buttons, with the popup
 * root beside them. The widgets are created inside the tree's own expressions and stored in the
 * same step in the fields of the view or of the cell's controller. Those two find their widgets
 * only through these fields. The buttons get no callbacks here; the view sets them once the
 * content is ready.
 */
using Client.Popups;
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;

namespace Client.DevConsole;

/// <summary>Monsters in rows, and below them the buttons that let all of them move at once.</summary>
public static class MonsterAssetCheckerPopupTemplate
{
    /// <summary>
    /// Their product is also the size of a page, as the view steps by the length of its array: 5
    /// times 2 gives 10 monsters a page, and 100 for the buttons that skip ten pages.
    /// </summary>
    private const int Columns = 5, Rows = 2;
    private const float FigureSize = 156;

    public static SceneObject Build()
    {
        // The array starts with empty slots, and the loop below must fill each of them, as the
        // view calls its cells without a check for null.
        var view = new MonsterAssetCheckerPopupView { anims = new MonsterAssetCheckerController[Columns * Rows] };
        var cells = new SceneObject("Monsters", new Grid { Columns = Columns, Spacing = 8 });
        // The same controller goes into the array and onto the cell, so the order of the slots is
        // the order of the children in the grid, and sorted monsters appear sorted.
        for (int i = 0; i < view.anims.Length; i++)
            cells.Children.Add(BuildCell(view.anims[i] = new MonsterAssetCheckerController()));
        return new("MonsterChecker", view)
        {
            Children =
            {
                new("Screen", new Canvas(), new Column { Padding = 12, Spacing = 12, Justify = Align.Middle })
                {
                    Children = { cells, BuildButtons(view) },
                },
                PopupRootTemplate.Build(allowPrompts: false),
            },
        };
    }

    private static SceneObject BuildCell(MonsterAssetCheckerController cell) =>
        new("Monster", Frames.Inner(), cell, new Column { Padding = 8, Spacing = 2 })
        {
            // The fixed heights keep cells alike whether they are empty, loading or full: 24 + 156
            // + 18 + 46 makes 244, three gaps of 2 and the padding of 8 above and below bring it
            // to 266. The icon shares its place with the figure, so showing it moves nothing.
            Children =
            {
                new("Name", cell.monsterName = Labels.Body(align: TextAlign.Center)) { Box = { Height = 24 } },
                new("Place", new Stack())
                {
                    Box = { Height = FigureSize },
                    Children =
                    {
                        new("Figure", cell.monsterView = new FigureView(), cell.animator = new Animator()) { Box = { Width = FigureSize, Height = FigureSize } },
                        (cell.loadingIcon = Hourglass.Build()),
                    },
                },
                new("Id", cell.monsterId = Labels.Small(align: TextAlign.Center)) { Box = { Height = 18 } },
                new("File", cell.fileName = BuildAddress()) { Box = { Height = 46 } },
            },
        };

    private static Label BuildAddress()
    {
        var address = Labels.Small(align: TextAlign.Center);
        // The style is copied with a smaller size, so other small labels keep theirs.
        address.Style = address.Style with { Size = 10 };
        return address;
    }

    private static SceneObject BuildButtons(MonsterAssetCheckerPopupView view) =>
        new("Buttons", Frames.Small(), new Row { Padding = new Edges(12, 8, 12, 8), Spacing = 8, Align = Align.Middle, Justify = Align.Middle })
        {
            // The page label has a fixed width, so the buttons stay in place when its text grows
            // from 1/9 to 10/12. The button named Attack is the view's damageButton, which plays
            // the animation called "damage".
            Children =
            {
                Buttons.Secondary("PreviousTen", view.prevButton2 = new ButtonView(), "<<"),
                Buttons.Secondary("Previous", view.prevButton = new ButtonView(), "<"),
                new("Page", view.pageLabel = Labels.Body(align: TextAlign.Center)) { Box = { Width = 70 } },
                Buttons.Secondary("Next", view.nextButton = new ButtonView(), ">"),
                Buttons.Secondary("NextTen", view.nextButton2 = new ButtonView(), ">>"),
                Buttons.Primary("Idle", view.idleButton = new ButtonView(), "Idle"),
                Buttons.Primary("Attack", view.damageButton = new ButtonView(), "Attack"),
                Buttons.Primary("Death", view.deathButton = new ButtonView(), "Death"),
                Buttons.Checkbox("Tiny", view.tinyMonstersToggle = new CheckboxButtonView(), "Show Tiny Monster Assets"),
            },
        };
}
