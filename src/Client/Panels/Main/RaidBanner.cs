using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Panels;

/// <summary>Hangs in the panel while a raid is fought, in the colours of the boss.</summary>
public sealed class RaidBanner : Component
{
    public Image portrait = null!;
    public Image cloth = null!;
    public Image trim = null!;

    /// <summary>Everything that unfolds as soon as the colours are known.</summary>
    public SceneObject banner = null!;

    protected override void OnDisabled() => banner.Active = false;

    protected override void OnUpdate()
    {
        if (banner.Active || Game.Instance.currentMonster is not { } boss || !boss.isTitan && !boss.isNewImmortal)
            return;
        portrait.Picture = Sprites.GetTitanPortrait(boss.id)?.At(RaidBannerTemplate.PortraitWidth).Without("shadow");
        if (portrait.Picture is not { IsReady: true } picture)
            return;
        (cloth.Color, trim.Color) = FindColors(picture.Image);
        banner.Active = true;
    }

    /// <summary>The two colours that most of the picture has, apart from its ink and white.</summary>
    private static (SKColor Most, SKColor Second) FindColors(SKImage image)
    {
        const int Apart = 130;
        using var bitmap = SKBitmap.FromImage(image);
        SKColor[] colors = [.. bitmap.Pixels.Where(IsColorful).CountBy(color => color).OrderByDescending(color => color.Value).Select(color => color.Key)];
        var most = colors.Length > 0 ? colors[0] : Theme.Button;
        return (most, colors.Where(color => Distance(color, most) > Apart).Append(Theme.GoldEdge).First());

        static bool IsColorful(SKColor color)
        {
            color.ToHsv(out _, out float saturation, out float value);
            return color.Alpha == 255 && value > 45 && saturation > 12;
        }

        static int Distance(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
    }
}
