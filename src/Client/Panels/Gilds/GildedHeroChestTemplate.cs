/*
 * Builds one chest with its rays, hero and name, and holds the animation that reveals them. The
 * clips find the parts by the names "Chest", "Hero", "Rays" and "Name", so a child renamed in
 * Build must be renamed in the clips too. GildedHeroChestLogic starts the idle clip and sets the
 * trigger for the opening.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Panels;

/// <summary>The hero rises from behind the front of the chest while its lid swings up.</summary>
static class GildedHeroChestTemplate
{
    /// <summary>
    /// Also the size at which GildedHeroChestLogic.Setup asks for the hero's picture.
    /// </summary>
    internal const float HeroSize = 112;

    private const float Width = 200, Height = 232, ChestSize = 170, NameHeight = 40;

    /// <summary>Three chests are drawn smaller on a phone, with their names.</summary>
    private static float NameSize => Platform.IsMobileDisplay() ? Theme.TitleSize : Theme.BodySize;

    /// <summary>
    /// Idle rests until 1.5, rocks the chest and is back at 0 by 2, so the loop has no jump; it
    /// also keeps the hero, rays and name hidden. Opening squashes the chest and fades it out by
    /// 0.35, while the hero grows from 0.12, overshoots to 1.25 at 0.4 and settles at 1. The name
    /// follows from 0.4 to 0.6. The "opened" loop keeps the chest invisible and turns the rays once
    /// in 12.
    /// </summary>
    private static readonly ClipSet _clips = new()
    {
        new Clip(GildedHeroChestLogic.Idle, 2, isLoop: true)
        {
            { "Chest", Channel.Turn, (0, 0), (1.5f, 0), (1.58f, -3), (1.7f, 3), (1.82f, -2), (1.9f, 0), (2, 0) },
            { "Hero", Channel.Scale, (0, 0) },
            { "Rays", Channel.Alpha, (0, 0) },
            { "Name", Channel.Alpha, (0, 0) },
        },
        {
            new Clip(GildedHeroChestLogic.Open, 0.7f)
            {
                { "Chest", Channel.ScaleY, (0, 1), (0.08f, 0.86f), (0.2f, 1.08f), (0.35f, 1) },
                { "Chest", Channel.Alpha, (0, 1), (0.2f, 1), (0.35f, 0) },
                { "Hero", Channel.Scale, (0, 0), (0.12f, 0), (0.4f, 1.25f), (0.55f, 1) },
                { "Rays", Channel.Alpha, (0, 0), (0.15f, 0), (0.4f, 1) },
                { "Name", Channel.Alpha, (0, 0), (0.4f, 0), (0.6f, 1) },
            },
            "opened"
        },
        new Clip("opened", 12, isLoop: true)
        {
            { "Chest", Channel.Alpha, (0, 0) },
            { "Rays", Channel.Turn, (0, 0), (12, 360) },
        },
    };

    public static GildedHeroChestLogic Build(string name)
    {
        var chest = new GildedHeroChestLogic { _avatar = new Sprite(), _description = Labels.Outlined(size: NameSize), button = new ButtonView() };
        // The new object needs no variable, because callers reach it through chest.Object.
        new SceneObject(name, chest, new HitArea(), chest.button, new Animator(_clips))
        {
            // Rays, chest and hero share one centre, shifted by 40 / 2 = 20 for the strip that
            // holds the name.
            Box = { Size = new(Width, Height) },
            Children =
            {
                new("Rays", Icons.Of("primal-mark", Width)) { Box = { Anchors = Anchors.Center, Offset = new(0, NameHeight / 2) } },
                new("Chest", Icons.Of("hero-chest", ChestSize)) { Box = { Anchors = Anchors.Center, Offset = new(0, NameHeight / 2) } },
                new("Hero", chest._avatar) { Box = { Anchors = Anchors.Center, Offset = new(0, NameHeight / 2) } },
                new("Name", chest._description) { Box = { Anchors = Anchors.BottomMiddle, Width = Width } },
            },
        };
        return chest;
    }
}
