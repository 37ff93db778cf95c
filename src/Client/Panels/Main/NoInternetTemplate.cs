/*
 * Builds the mark and its controller on one floating object; the controller gets the mark to show
 * or hide, and the sign below to tint.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>Lies over a sign whose door leads into the internet.</summary>
public static class NoInternetTemplate
{
    public static SceneObject BuildOver(Image sign)
    {
        var mark = Icons.Of("no-internet", 20);
        return new("NoInternet", mark, new NoInternetDisplayController { tintIcon = sign, wifiIcon = mark })
        {
            Box = { IsFloating = true, Anchors = Anchors.BottomRight, Offset = new(4, -4) },
        };
    }
}
