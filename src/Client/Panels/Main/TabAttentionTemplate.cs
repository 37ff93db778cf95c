/*
 * Builds the mark inactive and returns its component rather than its scene object, which callers
 * reach through the component's Object.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Panels;

/// <summary>The mark in the corner of a tab behind which something is new.</summary>
public static class TabAttentionTemplate
{
    private const float Size = 18;

    /// <summary>
    /// The height goes from 0 to 5 and back to 0 at 0.8, where the clip ends, so the loop closes
    /// without a jump.
    /// </summary>
    private static readonly ClipSet _waving = new() { new Clip("wave", 0.8f, isLoop: true) { { "", Channel.Y, (0, 0), (0.4f, 5), (0.8f, 0) } } };

    public static TabAttentionComponent Build(TabButtonType tab)
    {
        var view = new TabAttentionComponent { tabButtonType = tab };
        var ground = Frames.Badge();
        // The badge takes no hits itself, so it does not catch a press meant for the tab.
        ground.IsHitTarget = false;
        new SceneObject("News", view, ground, new Animator(_waving))
        {
            Active = false,
            Box = { Anchors = Anchors.TopRight, Size = new(Size, Size), IsFloating = true },
            Children = { new("Sign", Labels.Small("!", TextAlign.Center)) { Box = { Anchors = Anchors.Fill } } },
        };
        return view;
    }
}
