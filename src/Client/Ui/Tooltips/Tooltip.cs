using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

public enum TooltipHorizontalPosition { Left, Right, Center, Match, CenterScreen }
public enum TooltipVerticalPosition { Above, Below, Center, Match, CenterScreen }

public delegate void DelegateShowGameTooltip(string headerText, string bodyText, SceneObject? anchor);

public delegate void DelegateShowGameTooltipAt(
    string headerText, string bodyText, SceneObject? anchor, TooltipHorizontalPosition horizontal, TooltipVerticalPosition vertical);

public delegate void DelegateShowGameTooltipDynamic(Func<string>? headerProvider, Func<string>? bodyProvider, SceneObject? anchor);

/// <summary>Null hides whatever is shown; an anchor only its own tooltip.</summary>
public delegate void DelegateHideGameTooltip(SceneObject? targetAnchor);

/// <summary>Shows a tooltip beside an object. The one <see cref="TooltipView"/> of the scene listens; without it nothing happens.</summary>
public static class Tooltip
{
    static Tooltip() => FreshProcess.OnReset(Clear);

    public static DelegateShowGameTooltip ShowTooltip { get; set; } = ShowNothing;
    public static DelegateShowGameTooltipAt ShowTooltipAt { get; set; } = ShowNothingAt;
    public static DelegateShowGameTooltipDynamic ShowTooltipDynamic { get; set; } = ShowNothingDynamic;
    public static DelegateHideGameTooltip Hide { get; set; } = HideNothing;

    private static void Clear()
    {
        ShowTooltip = ShowNothing;
        ShowTooltipAt = ShowNothingAt;
        ShowTooltipDynamic = ShowNothingDynamic;
        Hide = HideNothing;
    }

    private static void ShowNothing(string header, string body, SceneObject? anchor) { }
    private static void ShowNothingAt(string header, string body, SceneObject? anchor, TooltipHorizontalPosition x, TooltipVerticalPosition y) { }
    private static void ShowNothingDynamic(Func<string>? header, Func<string>? body, SceneObject? anchor) { }
    private static void HideNothing(SceneObject? anchor) { }
}
