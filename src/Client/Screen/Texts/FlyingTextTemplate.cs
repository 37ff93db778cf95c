using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The looks of all flying texts, and the places that they start from.</summary>
static class FlyingTextTemplate
{
    private const float DamageSize = 27, CriticalSize = 38, GoldSize = 16, MessageSize = 20;

    /// <summary>Numbers jump out large and get out of the way of the next ones.</summary>
    private static readonly ClipSet _pop = new()
    {
        new Clip("fly", 0.8f) { { "", Channel.Scale, (0, 0.6f), (0.07f, 1.15f), (0.16f, 1), (0.35f, 1), (0.75f, 0.7f) } },
    };

    private static readonly ClipSet _criticalPop = new()
    {
        new Clip("fly", 0.8f)
        {
            { "", Channel.Scale, (0, 0.5f), (0.08f, 1.3f), (0.18f, 1), (0.8f, 1) },
            { "Burst", Channel.Scale, (0, 0.3f), (0.08f, 1.1f), (0.3f, 0) },
            { "Burst", Channel.Turn, (0, -20), (0.3f, 25) },
        },
    };

    public static SceneObject Build()
    {
        var texts = new FlyingTextController
        {
            damageTextPrefab = () => BuildNumber("Damage", DamageSize, Theme.TextGold, FieldPlaces.DamageOrder, _pop),
            criticalDamageTextPrefab = BuildCritical,
            flyingGoldPrefab = () => BuildNumber("Gold", GoldSize, Theme.TextGold, FieldPlaces.MessageOrder, null),
            genericMessagePrefab = BuildMessage,
        };
        return new("FlyingTexts")
        {
            Children =
            {
                new("Shown", texts)
                {
                    Children =
                    {
                        (texts.monsterTextOrigin = new("DamageOrigin") { LocalPosition = FieldPlaces.At(755, 345) }),
                        (texts.zoneStatusTextOrigin = new("ZoneOrigin") { LocalPosition = FieldPlaces.At(790, 200) }),
                        (texts.achievementStatusTextOrigin = new("AchievementOrigin") { LocalPosition = FieldPlaces.At(790, 190) }),
                        (texts.primalSoulsTextOrigin = new("SoulsOrigin") { LocalPosition = FieldPlaces.At(790, 160) }),
                        (texts.upgradesOrigin = new("UpgradesOrigin") { LocalPosition = FieldPlaces.At(790, 240) }),
                    },
                },
                (texts.cacheHolder = new("Idle")),
            },
        };
    }

    private static FieldText BuildCritical()
    {
        var text = BuildNumber("Critical", CriticalSize, SKColors.White, FieldPlaces.DamageOrder + 1, _criticalPop);
        var burst = Icons.Of("hit-burst-3", 96);
        burst.Order = FieldPlaces.DamageOrder;
        text.Object.Children.Add(new("Burst", burst));
        return text;
    }

    private static FieldText BuildNumber(string name, float size, SKColor color, int order, ClipSet? clips)
    {
        var style = Theme.Title with { Size = size, Align = TextAlign.Center };
        float outline = size / 7;
        var text = new FieldText
        {
            number = new NumberLabel(style, new Ink(color) { Outline = Theme.Ink, OutlineWidth = outline }) { Order = order },
            label = new Label { Style = style, Color = color, OutlineColor = Theme.Ink, OutlineWidth = outline, Order = order },
        };
        var item = new SceneObject(name, text, text.number, text.label);
        if (clips != null) item.Add(new Animator(clips));
        return text;
    }

    private static FieldText BuildMessage()
    {
        var text = new FieldText { label = Labels.Outlined(size: MessageSize) };
        text.label.Order = FieldPlaces.MessageOrder;
        _ = new SceneObject("Message", text, text.label) { Box = { MaxWidth = 500 } };
        return text;
    }
}
