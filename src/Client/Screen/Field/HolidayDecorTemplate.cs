using Engine.Scenes;

namespace Client.Screen;

/// <summary>What the screen wears in each season.</summary>
static class HolidayDecorTemplate
{
    /// <summary>Snow, leaves, hearts or lanterns on the ground of every land.</summary>
    public static SceneObject BuildGround() => Build(BuildGround);

    /// <param name="season">Builds the decoration of one of them, which is named like it.</param>
    public static SceneObject Build(Func<string, SceneObject> season)
    {
        var view = new HolidayDecorView
        {
            winterDecor = season("winter"),
            valentinesDecor = season("valentines"),
            lunarNewYearDecor = season("lunar"),
            halloweenDecor = season("halloween"),
        };
        return new("HolidayDecor", view) { Children = { view.winterDecor, view.valentinesDecor, view.lunarNewYearDecor, view.halloweenDecor } };
    }

    private static SceneObject BuildGround(string name) =>
        new(name, new SeasonGround { Order = FieldPlaces.TileOrder + 1, Below = FieldPlan.Current.GroundBelow }) { Active = false };
}
