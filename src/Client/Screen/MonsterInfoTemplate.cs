using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The name of the monster above its life.</summary>
static class MonsterInfoTemplate
{
    private const float Width = 260, Height = 22, Edge = 3;

    /// <summary>The colours of the monster's life: red, and hot when the end is near.</summary>
    private static readonly ColorGradient _gradient = new((0.1f, new SKColor(0xE0, 0x6A, 0x2C)), (0.35f, Theme.Life));

    /// <param name="place">The middle of the bar.</param>
    public static SceneObject Build(Vector3 place)
    {
        var info = new MonsterInfoController { healthGradient = _gradient };
        var life = new Bar { TrackColor = SKColors.Transparent, GleamColor = SKColors.White.WithAlpha(0x60), IsHitTarget = false, Order = FieldPlaces.InfoOrder };
        info.healthSlider = life;
        info.healthFill = life;
        // An empty bar lies as exactly as the filling. A picture on whole pixels would lose its lower edge in small windows.
        var back = Bars.Life();
        (back.Order, back.IsHitTarget) = (FieldPlaces.InfoOrder, false);
        return new("MonsterInfo", info)
        {
            LocalPosition = place,
            Children =
            {
                new("Back", back, new KeepsClear()) { Box = { Width = Width, Height = Height } },
                new("Life", life) { Box = { Width = Width - 2 * Edge, Height = Height - 2 * Edge } },
                new("Heart", FieldSigns.Of("heart", 30, FieldPlaces.InfoOrder)) { LocalPosition = new(-Width / 200, 0, 0) },
                BuildHealthText(info),
                Text("Name", info.nameText = Labels.Outlined(), 0.28f),
                Text("PrimalName", info.primalNameText = Labels.Outlined(), 0.28f),
                Text("Transcendent", info.transcendentNameText = Labels.Outlined(size: Theme.SmallSize), -0.2f),
            },
        };
    }

    private static SceneObject BuildHealthText(MonsterInfoController info)
    {
        var text = info.healthText = new FieldText { number = Numbers.Outlined(), label = Labels.Outlined(size: Theme.BodySize) };
        text.number.Order = text.label.Order = FieldPlaces.InfoOrder;
        return new("Health", text, text.number, text.label);
    }

    private static SceneObject Text(string name, Label label, float y)
    {
        label.Order = FieldPlaces.InfoOrder;
        return new(name, label) { LocalPosition = new(0, y, 0) };
    }
}
