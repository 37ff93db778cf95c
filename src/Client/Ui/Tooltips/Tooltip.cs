/*
 * Connects code that wants something explained with the window that explains it, so that neither
 * needs a reference to the other. Callers invoke the static delegates; TooltipView adds its
 * methods to them when it starts and removes them when it is destroyed. ShownFor runs the other
 * way: the view writes it whenever it places itself, and others read it. A reset through
 * FreshProcess empties all of this shared state.
 */
using System.Diagnostics.CodeAnalysis;
using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

public enum TooltipHorizontalPosition { Left, Right, Center, Match, CenterScreen }
public enum TooltipVerticalPosition { Above, Below, Center, Match, CenterScreen }

public delegate void DelegateShowGameTooltip(string headerText, string bodyText, SceneObject? anchor);

public delegate void DelegateShowGameTooltipAt(
    string headerText, string bodyText, SceneObject? anchor, TooltipHorizontalPosition horizontal, TooltipVerticalPosition vertical);

/// <summary>
/// The view treats a missing provider as one that returns an empty text.
/// </summary>
public delegate void DelegateShowGameTooltipDynamic(Func<string>? headerProvider, Func<string>? bodyProvider, SceneObject? anchor);

/// <summary>Null hides whatever is shown; an anchor only its own tooltip.</summary>
public delegate void DelegateHideGameTooltip(SceneObject? targetAnchor);

/// <summary>Shows a tooltip beside an object. The one <see cref="TooltipView"/> of the scene listens; without it nothing happens.</summary>
public static class Tooltip
{
    /// <summary>What is explained at the moment.</summary>
    public static SceneObject? ShownFor { get; internal set; }

    /// <summary>
    /// The wrappers below are initialised before this body runs, so Clear finds them ready.
    /// </summary>
    static Tooltip() => FreshProcess.OnReset(Clear);

    /// <summary>
    /// The setter takes null because removing the last handler with -= yields null, and because
    /// Clear assigns it. Both += and -= read the property, combine and write the result back.
    /// </summary>
    [AllowNull]
    public static DelegateShowGameTooltip ShowTooltip { get => _showTooltip.value; set => _showTooltip.value = value; }
    private static readonly EventWrapper<DelegateShowGameTooltip> _showTooltip = new((_, _, _) => { });

    [AllowNull]
    public static DelegateShowGameTooltipAt ShowTooltipAt { get => _showTooltipAt.value; set => _showTooltipAt.value = value; }
    private static readonly EventWrapper<DelegateShowGameTooltipAt> _showTooltipAt = new((_, _, _, _, _) => { });

    [AllowNull]
    public static DelegateShowGameTooltipDynamic ShowTooltipDynamic { get => _showTooltipDynamic.value; set => _showTooltipDynamic.value = value; }
    private static readonly EventWrapper<DelegateShowGameTooltipDynamic> _showTooltipDynamic = new((_, _, _) => { });

    [AllowNull]
    public static DelegateHideGameTooltip Hide { get => _hide.value; set => _hide.value = value; }
    private static readonly EventWrapper<DelegateHideGameTooltip> _hide = new(_ => { });

    private static void Clear()
    {
        ShowTooltip = null;
        ShowTooltipAt = null;
        ShowTooltipDynamic = null;
        Hide = null;
        ShownFor = null;
    }
}
