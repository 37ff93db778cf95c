/*
 * Puts together the whole game screen: play field, counters, side panel, skills, buttons,
 * controller glyphs and popups. BuildForDisplay chooses the phone layout or the one built here.
 * Build first makes the parts that others refer to, then wires them together through properties,
 * and last hangs them into the tree. The layers above everything come from BuildAbove, which takes
 * the field and the ruby counter so that other layouts can use it, too.
 */
using Client.Clans;
using Client.Panels;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Screen;

/// <summary>Everything that is to be seen while the game runs.</summary>
public static class GameScreenTemplate
{
    /// <summary>In the layout that was chosen.</summary>
    public static SceneObject BuildForDisplay() => Platform.IsMobileDisplay() ? MobileGameScreenTemplate.Build() : Build();

    public static SceneObject Build()
    {
        // The counter comes before the field, because the field is built with the counter's coin.
        var gold = GoldCounterTemplate.Build(out var coin);
        var buttons = new UIButtonController();
        var rubies = RubyCounterTemplate.Build();
        var field = PlayFieldTemplate.Build(coin, out _);
        var tray = AutoclickerTrayTemplate.Build();
        // The tray stands in for an ordinary button here, so the button controller has to be given
        // it by hand.
        buttons.AutoclickerButton = tray;
        var side = SidePanelTemplate.Build(ClanPanelTemplate.Build);
        var skills = SkillBarTemplate.Build();
        var panel = side.Require<MainPanelController>();
        // The field must hold a monster hit controller: the controller HUD and the autoclicker
        // placement below both work on this one instance.
        var monster = field.GetInChildren<MonsterHitController>()!;
        var zones = ZoneStripTemplate.Build();
        // This glyph is kept in a variable because it is used twice: the catcher holds it, and the
        // HUD has it as a child.
        var special = ControllerGlyphTemplate.Build(ControllerAction.ClickSpecial);
        var controller = new ControllerHud { monster = monster, panel = panel, zones = zones.Require<ZoneSelectorUIController>() };
        var catcher = new ClickableCatcher
        {
            glyph = special,
            clickables = field.GetInChildren<ClickableSpawnController>()!.Object,
            floater = field.GetInChildren<FloatingClickableAnimationController>()!,
        };
        // The controllers of the HUD sit on its root, and each part appears below it once. Parts
        // that were built earlier are only given their place here.
        var hud = new SceneObject("Hud", new Canvas(), buttons, controller, catcher, new ControllerRumble())
        {
            Children =
            {
                side,
                gold.AtLeftEdge(32, 72),
                tray.Object.AtLeftEdge(518, 532),
                zones.OverMonster(6),
                ZoneInfoTemplate.Build(SwitchTemplate.BuildMode(buttons)).OverMonster(80),
                rubies.AtRightEdge(10, 12),
                skills.AtRightEdge(8, 88),
                SwitchTemplate.BuildSound(buttons),
                DoorTemplate.Build(buttons).AtLeftEdge(514, 248),
                ControllerGlyphTemplate.Build(ControllerAction.ClickMonster).OverMonster(584, aside: -158),
                ControllerGlyphTemplate.Build(ControllerAction.PreviousZone, beside: zones).OverMonster(64, aside: -182),
                ControllerGlyphTemplate.Build(ControllerAction.NextZone, beside: zones).OverMonster(64, aside: 182),
                special,
            },
        };
        // The field comes first and what lies above everything last. The placement gets the
        // finished HUD and field, so it can only be made after both.
        return new("GameScreen")
        {
            Children =
            {
                field,
                ZoneStripTemplate.BuildArrow(zones),
                hud,
                AutoclickerPlacementTemplate.Build(new AutoclickerPlacement
                {
                    tray = tray, monster = monster, panel = panel, skills = skills.Require<SkillBarController>(), hud = hud, field = field,
                }),
                new("Moments", new AscensionMoment { soulCounter = side.Find("HeroSouls")!.Find("Sign")! }),
                BuildAbove(field, rubies),
            },
        };
    }

    /// <summary>What flies or lies above everything else, in every layout.</summary>
    /// <param name="videos">Where videos are offered.</param>
    internal static SceneObject[] BuildAbove(SceneObject field, SceneObject rubies, SceneObject? videos = null) =>
    [
        RewardTemplate.BuildRubies(rubies, videos),
        AutoclickerTrayTemplate.BuildDragged(field.GetInChildren<MonsterHitController>()!),
        PopupRootTemplate.Build(),
        WaitToCatchUpPopupTemplate.Build(),
        new("Tooltips", new Canvas { Order = PopupRootTemplate.Order + 1 }) { Children = { TooltipTemplate.Build().Object } },
    ];
}
