/*
 * Builds the scene objects of a relic chest and ties them to a RelicChestLogic. Build creates the
 * animators and the item entry inside the logic first and then puts the same instances into the
 * tree, so that the logic drives what is shown. BuildChest can also be used alone, with any
 * drawing that has the same named parts.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

static class RelicChestTemplate
{
    private const float Size = 150;

    public static RelicChestLogic Build()
    {
        var view = new RelicChestLogic
        {
            chestAnimation = new Animator(ChestClips.Chest),
            beamAnimation = new Animator(ChestClips.Beam),
            itemView = ItemEntryTemplate.Build(),
        };
        view.itemView.Object.Box.Anchors = Anchors.TopMiddle;
        view.itemView.Object.Box.Margin = new(0, 6, 0, 0);
        new SceneObject("Chest", view, new HitArea())
        {
            // 150 wide and 210 high: the chest is a square at the bottom, and the other 60 leave
            // room above it for the item.
            Box = { Size = new(Size, Size + 60) },
            Children =
            {
                BuildChest("relic-chest", Size, view.chestAnimation),
                new("Beam", Icons.Of("chest-beam", Size * 0.8f), view.beamAnimation) { Box = { Anchors = Anchors.BottomMiddle, Margin = new(0, 0, 0, Size * 0.4f), Height = Size } },
                view.itemView.Object,
            },
        };
        return view;
    }

    /// <summary>The chest's parts lie exactly above each other; the lid turns about its hinge.</summary>
    public static SceneObject BuildChest(string drawing, float size, Animator animator)
    {
        var chest = UiPictures.Load(drawing);
        return new("Box", animator)
        {
            Box = { Anchors = Anchors.BottomMiddle, Size = new(size, size) },
            Children =
            {
                BuildPart("Back", ["lid", "front"], new(0.5f, 0.5f)),
                BuildPart("Lid", ["back", "front"], new(0.12f, 0.55f)),
                BuildPart("Front", ["back", "lid"], new(0.5f, 0.5f)),
            },
        };

        // Each part is the whole drawing with the other two hidden, so all three line up by
        // filling the same box.
        SceneObject BuildPart(string name, string[] hidden, System.Numerics.Vector2 pivot) =>
            new(name, new Sprite { Picture = new(chest.With(hidden: hidden), size) }) { Box = { Anchors = Anchors.Fill, Pivot = pivot } };
    }
}
