/*
 * Registers one exhibit for each of four motions, showing the monsters whose `motion` equals that
 * word as a grid of animated figures. Register only stores a callback, so Build picks the
 * monsters, loads their art and lays out the grid when it is called.
 */
using Client.App;
using Engine.Animation;
using Engine.Graphics;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;

namespace Gallery.Pages;

/// <summary>All monsters that move alike, side by side. Best seen as film strips.</summary>
static class MonstersPage
{
    public static void Register(Exhibits exhibits)
    {
        foreach (string motion in (string[])["stands", "hovers", "swings", "rocks"])
            exhibits.Add(new($"monsters-{motion}", "Who waits like that; --size 2272x1280 shows them well", _ => Build(motion)) { Save = _ => { } });
    }

    private static SceneObject Build(string motion)
    {
        var page = new SceneObject("Monsters", new Shape { Color = Sheet.Card }) { Box = { Anchors = Anchors.Fill } };
        var monsters = StaticData.GetAllData<AssetData>().Where(asset => asset.motion == motion).ToArray();
        // Adds columns until the square cells fit a height of 640 at a width of 1136. Ten monsters
        // in four columns need 3 rows of 284 (852), in five 2 rows of 227.2 (454.4), so five it
        // is. Without monsters it stays at one.
        int columns = 1;
        while (Math.Ceiling(monsters.Length / (double)columns) * 1136 / columns > 640)
            columns++;
        float size = 1136f / columns;
        foreach (var (index, asset) in monsters.Index())
        {
            var animation = new MonsterAnimation(Drawing.Load(Path.Combine(AppContext.BaseDirectory, $"content/Art/Monsters/{asset.fileName}.svg")).ToFigure(0.8f));
            page.Children.Add(new(asset.name, new FigureView { Figure = animation.Figure }, new Animator(animation.Clips))
            {
                Box = { Area = (index % columns * size, index / columns * size, size, size) },
            });
        }
        return page;
    }
}
