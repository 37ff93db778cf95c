using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>
/// Everything of the fight, in world units: the land, the monster and its hit area, coins, flying texts and the info bar.
/// Panels and counters lie on a canvas above it.
/// </summary>
public static class PlayFieldTemplate
{
    private const float FeetX = 790, FeetY = 535;

    /// <param name="goldIcon">The sign of the player's gold, which collected coins fly to.</param>
    public static SceneObject Build(Image goldIcon)
    {
        var ground = new SceneObject("Tile", new TileViewController(), new LandPicture { Order = FieldPlaces.TileOrder })
        {
            LocalPosition = FieldPlaces.At(568, 530),
        };
        var background = new ZoneBackgroundController { ground = ground, outsidersBackground = UiPictures.Sign("outsiders-realm", 1136) };
        var autoclickers = new SceneObject("MonsterAutoclickers").OverMonster(498, aside: -172);
        return new("PlayField", new BossSounds())
        {
            Children =
            {
                // Before whatever they can stand on.
                new("Autoclickers", new AutoclickerAssets()),
                new("Background", background, new LandPicture { Order = FieldPlaces.BackgroundOrder }),
                ground,
                MonsterTemplate.Build(FieldPlaces.At(FeetX, FeetY), autoclickers),
                new("BesideMonster", new Canvas { Order = FieldPlaces.AutoclickerOrder }) { Children = { autoclickers } },
                MonsterInfoTemplate.Build(FieldPlaces.At(FeetX, 606)),
                CoinTemplate.BuildSpawnPoint(FieldPlaces.At(FeetX, 528)),
                ClickableTemplate.Build(),
                ClickableTemplate.BuildFloater(),
                FlyingTextTemplate.Build(),
                CoinTemplate.BuildFloaters(goldIcon),
            },
        };
    }
}
