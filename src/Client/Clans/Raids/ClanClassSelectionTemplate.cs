/*
 * Lays out the class choice as a header, a row of three banners and a footer. Build makes the
 * screen, BuildBanner one column per class, and Picture the class image, which the player's box on
 * the fight page uses as well. The labels start empty, because the controllers set their texts.
 */
using Client.Panels;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Clans;

static class ClanClassSelectionTemplate
{
    private const float PictureWidth = 116;

    /// <summary>
    /// An assignment inside an argument creates a widget and hands it to the view at once, so a
    /// part dropped from the layout leaves its field null.
    /// </summary>
    public static ClanClassSelectionController Build()
    {
        var view = new ClanClassSelectionController();
        return ClanLayout.Screen("ClassSelection", view,
            new("Header", view.headerTF = Labels.Title("", TextAlign.Center)),
            new("Banners", new Row { Spacing = Theme.Grid })
            {
                Children =
                {
                    BuildBanner("Rogue", view.bannerA = new()),
                    BuildBanner("Mage", view.bannerB = new()),
                    BuildBanner("Priest", view.bannerC = new()),
                },
            },
            new("Footer", view.footerTF = Labels.Sentence("", TextAlign.Center)));
    }

    /// <summary>The picture of a raid class.</summary>
    internal static SceneObject Picture(ClanSpriteController view, float width)
    {
        // One picture is both the image shown first and the rogue sprite, so the rogue appears
        // until the picture is changed.
        var picture = Icons.Of("class-1", width);
        view._image = picture;
        view._rogueSprite = picture.Picture!;
        view._mageSprite = UiPictures.Sign("class-2", width);
        view._priestSprite = UiPictures.Sign("class-3", width);
        return new("Picture", picture, view);
    }

    private static SceneObject BuildBanner(string name, ClanClassSelectionBannerController view) =>
        new(name, view, Frames.Inner(), new Column { Padding = 12, Spacing = Theme.Grid })
        {
            Box = { Grow = 1 },
            Children =
            {
                new("Frame", new Row { Justify = Align.Middle }) { Children = { Picture(view.bannerSprite = new(), PictureWidth) } },
                new("Name", view.classNameTF = Labels.Title("", TextAlign.Center)),
                new("Description", view.classDescriptionTF = Labels.Sentence("", TextAlign.Center)) { Box = { Grow = 1, MinHeight = 110 } },
                ClanLayout.Primary("Select", view.selectButton = new ButtonView()),
            },
        };
}
