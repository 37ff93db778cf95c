using Client.Ui;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>Snow, leaves, hearts or lanterns on the ground of every land.</summary>
static class HolidayDecorTemplate
{
    private const float Width = 1136;

    public static SceneObject Build()
    {
        var view = new HolidayDecorView
        {
            winterDecor = BuildSeason("winter"),
            valentinesDecor = BuildSeason("valentines"),
            lunarNewYearDecor = BuildSeason("lunar"),
            halloweenDecor = BuildSeason("halloween"),
        };
        return new("HolidayDecor", view) { Children = { view.winterDecor, view.valentinesDecor, view.lunarNewYearDecor, view.halloweenDecor } };
    }

    private static SceneObject BuildSeason(string name) =>
        new(name, new SeasonPicture { Order = FieldPlaces.TileOrder + 1, Below = FieldPlan.Current.GroundBelow }) { Active = false };

    /// <summary>Only the season's own picture is ever drawn.</summary>
    private sealed class SeasonPicture : LandPicture
    {
        protected override void OnEnabled()
        {
            Picture ??= UiPictures.Sign("season-" + Object.Name, Width);
            base.OnEnabled();
        }
    }
}
