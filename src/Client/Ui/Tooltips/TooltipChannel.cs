using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>
/// Tooltips of one kind of list entry. They go where <see cref="Tooltip"/> goes when the kind is first used,
/// unless the layout sends them elsewhere.
/// </summary>
public abstract class TooltipChannel<TKind> where TKind : TooltipChannel<TKind>
{
    static TooltipChannel() => FreshProcess.OnReset(() => (ShowTooltip, Hide) = (null, null));

    [AllowNull]
    public static DelegateShowGameTooltip ShowTooltip { get => field ??= Tooltip.ShowTooltip; set; }

    [AllowNull]
    public static DelegateHideGameTooltip Hide { get => field ??= Tooltip.Hide; set; }
}

public sealed class HeroTooltip : TooltipChannel<HeroTooltip>;

public sealed class AncientTooltip : TooltipChannel<AncientTooltip>;

public sealed class OutsiderTooltip : TooltipChannel<OutsiderTooltip>;

public sealed class MercenaryTooltip : TooltipChannel<MercenaryTooltip>;
