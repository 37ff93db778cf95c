/*
 * Builds the column of door buttons and fills the fields of the given UIButtonController on the
 * way. Each assignment inside a call stores a new ButtonView there and hands the same object to
 * the sign, so the controller and the scene share it. The doors come out inactive.
 */
using Client.Panels;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>The column of buttons at the left of the play field. It is short: hardly any two have a reason at the same time.</summary>
static class DoorTemplate
{
    private const float Size = 44, BadgeSize = 22;

    public static SceneObject Build(UIButtonController buttons)
    {
        var shop = Buttons.Sign("ShopDoor", buttons.ShopButton = new ButtonView(), "tab-shop", Size);
        // The badge is kept in ShopAttention as well as in the tree, so it can be reached apart
        // from its door.
        shop.Children.Add(buttons.ShopAttention = new("News", Frames.Badge())
        {
            Box = { Size = new(BadgeSize, BadgeSize), IsFloating = true, Anchors = Anchors.TopRight, Offset = new(6, 6) },
            Children = { new("Mark", new Label { Text = "!", Style = Theme.Body }) },
        });
        var bundle = Buttons.Sign("BundleDoor", buttons.BundlesButton = new ButtonView(), "shop-heropack1", Size);
        var timer = new OfferTimer { timer = Labels.Outlined(size: Theme.SmallSize) };
        // The style is copied with one change, so other labels that use the same style keep
        // theirs.
        timer.timer.Style = timer.timer.Style with { Wraps = false };
        // The time floats beside the button: 44 + 4 puts its offset 48 from the left edge, a gap
        // of 4 past the sign.
        bundle.Children.Add(new("TimeLeft", timer, timer.timer) { Box = { IsFloating = true, Anchors = Anchors.MiddleLeft, Offset = new(Size + 4, 0) } });
        var community = Buttons.Sign("CommunityDoor", buttons.CommunityButton = new ButtonView(), "chat", Size);
        // It never goes away, so it stands in the corner above and leaves the column to the others.
        (community.Box.IsFloating, community.Box.Anchors, community.Box.Offset) = (true, Anchors.TopLeft, new(0, 236));
        SceneObject[] doors =
        [
            Buttons.Sign("AscensionDoor", buttons.AscensionButton = new ButtonView(), "hero-soul", Size),
            Buttons.Sign("HeroGiftDoor", buttons.GildedHeroesGiftButton = new ButtonView(), "hero-chest", Size),
            Buttons.Sign("PresentDoor", buttons.YulbrightPresentButton = new ButtonView(), "present", Size),
            BonusButtons.BuildSpikedNog("SpikedNogDoor", buttons.SpikedNogButton = new ButtonView(), Size),
            BonusButtons.BuildFasterRespawn("FasterRespawnDoor", buttons.FasterMonsterSpawnButton = new ButtonView(), Size),
            bundle,
            shop,
            community,
        ];
        // A door left out of the array would miss this step and the column alike. Each one stays
        // hidden until something sets it active.
        foreach (var door in doors)
        {
            door.Active = false;
            door.Add(new KeepsClear());
        }
        return new("Doors", new HideInRaidZone(), new Column { Spacing = 3 }) { Children = { doors } };
    }
}
