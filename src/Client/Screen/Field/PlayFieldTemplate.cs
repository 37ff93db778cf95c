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
    /// <param name="goldIcon">The sign of the player's gold, which collected coins fly to.</param>
    /// <param name="land">The background.</param>
    public static SceneObject Build(Image goldIcon, out Image land)
    {
        var plan = FieldPlan.Current;
        var ground = new SceneObject("Tile", new TileViewController(), new LandPicture { Order = FieldPlaces.TileOrder, Below = plan.GroundBelow })
        {
            LocalPosition = FieldPlaces.At(plan.Ground),
            Scale = plan.GroundSize,
            Children = { HolidayDecorTemplate.BuildGround() },
        };
        var background = new ZoneBackgroundController { ground = ground, outsidersBackground = UiPictures.Sign("outsiders-realm", 1136) };
        var middle = plan.Autoclickers - plan.View / 2;
        var autoclickers = new SceneObject("MonsterAutoclickers") { Box = { Offset = new(middle.X, -middle.Y) } };
        var board = new MessageBoard();
        var monster = MonsterTemplate.Build(FieldPlaces.At(plan.Feet), plan.MonsterSize, autoclickers);
        return new("PlayField", new BossSounds(), new MomentSounds())
        {
            Children =
            {
                new("Fight")
                {
                    Children =
                    {
                        // The looks of autoclickers come before whatever autoclickers can stand on.
                        new("Autoclickers", new AutoclickerAssets()),
                        new("Background", background, land = new LandPicture { Order = FieldPlaces.BackgroundOrder, Below = plan.GroundBelow }),
                        ground,
                        new("SkillLight", new SkillMoment()) { LocalPosition = FieldPlaces.At(plan.Feet) },
                        monster,
                        new("BesideMonster", new Canvas { Order = FieldPlaces.AutoclickerOrder }) { Children = { autoclickers } },
                        CoinTemplate.BuildSpawnPoint(FieldPlaces.At(plan.Coins)),
                        ClickableTemplate.Build(),
                        ClickableTemplate.BuildFloater(),
                        FlyingTextTemplate.Build(board),
                    },
                },
                MonsterInfoTemplate.Build(FieldPlaces.At(plan.Life)),
                new("Messages", board),
                AchievementNoticeTemplate.Build(board, monster.GetInChildren<MonsterAvatarController>()!),
                CoinTemplate.BuildFloaters(goldIcon),
            },
        };
    }
}
