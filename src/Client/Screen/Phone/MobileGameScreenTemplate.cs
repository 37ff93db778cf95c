/*
 * Joins the phone's HUD, play field, panels and rewards into one scene tree. The HUD is built
 * first because the field needs its coin; the field then gives the scaler its background and the
 * panels their Fight and Monster objects. Parts are looked up by name, so renaming ZoneStrip,
 * Fight or Monster in their templates breaks the lookups here.
 */
using Client.Panels;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>The running game on a phone: the fight between the counters above and the tabs below.</summary>
public static class MobileGameScreenTemplate
{
    public static SceneObject Build()
    {
        var hud = MobileHUDTemplate.Build(out var coin, out var rubies);
        var view = hud.Require<MobileHUDController>();
        var field = PlayFieldTemplate.Build(coin, out var land);
        var zones = hud.Find("ZoneStrip")!;
        // The field's notice gets its room inside the HUD's zone strip, so both must be built by
        // now.
        field.GetInChildren<AchievementNotice>()!.roomAbovePanel = zones.Add(new MessageRoom());
        var layer = new SceneObject("Layer")
        {
            Box = { Anchors = Anchors.Fill },
            Children = { MobileHUDTemplate.BuildZoneInfo(), hud, MobilePanelTemplate.Build(field.Find("Fight")!, field.Find("Monster")!) },
        };
        return new("GameScreen", new MobileDisplayScaler { backgroundSprite = land, uiLayer = layer })
        {
            Children =
            {
                field,
                ZoneStripTemplate.BuildArrow(zones),
                new("Hud", new Canvas()) { Children = { layer } },
                new("Moments", new AscensionMoment { soulCounter = view.soulsIcon.Object }),
                GameScreenTemplate.BuildAbove(field, rubies, view.bubblePositions[0]),
                RewardTemplate.BuildForPhone(coin.Object, view.soulsText.Object, rubies),
            },
        };
    }
}
