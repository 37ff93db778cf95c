/*
 * Spreads changes to the player's currencies, options and modes to whoever subscribed. The code
 * that made a change invokes the matching property, and the handlers run one after another on the
 * caller's thread. An exception from one handler ends the call, so later handlers are not reached
 * and the sender receives the exception. Some delegates carry a value and others only signal that
 * something happened, in which case the handler reads the state itself. Because the lists are
 * static, a short-lived listener has to remove itself with -=.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Economy;

namespace Logic.Core;

/// <summary>The player's currencies, options and modes, told after the save holds the new value.</summary>
public static class UserDataEvents
{
    /// <summary>Carries the new ruby total.</summary>
    [AllowNull]
    public static Action<double> RubyAmountChanged { get => _onRubyAmountChanged.value; set => _onRubyAmountChanged.value = value; }
    /// <summary>
    /// The empty lambda stays first in the list while handlers are added with +=, and disappears
    /// when = assigns a new delegate.
    /// </summary>
    private static readonly EventWrapper<Action<double>> _onRubyAmountChanged = new(_ => { });

    /// <summary>Carries the rubies added and where they came from.</summary>
    [AllowNull]
    public static Action<double, RubiesOrigin> RubyAmountChangedWithOrigin { get => _onRubyAmountChangedWithOrigin.value; set => _onRubyAmountChangedWithOrigin.value = value; }
    /// <summary>
    /// Has the same signature as RubiesAdded but a wrapper of its own, so a handler on one is not
    /// called through the other.
    /// </summary>
    private static readonly EventWrapper<Action<double, RubiesOrigin>> _onRubyAmountChangedWithOrigin = new((_, _) => { });

    /// <summary>Carries the rubies added and where they came from.</summary>
    [AllowNull]
    public static Action<double, RubiesOrigin> RubiesAdded { get => _onRubiesAdded.value; set => _onRubiesAdded.value = value; }
    /// <summary>
    /// Holds the amount added and not the total; a handler that shows the balance should use
    /// RubyAmountChanged.
    /// </summary>
    private static readonly EventWrapper<Action<double, RubiesOrigin>> _onRubiesAdded = new((_, _) => { });

    /// <summary>
    /// Tells of the amount, whereas SpikedNogConsumed tells of the use; a sender that consumes one
    /// has to raise both if both kinds of listener are to react.
    /// </summary>
    [AllowNull]
    public static UIntEventDelegate SpikedNogAmountChanged { get => _onSpikedNogAmountChanged.value; set => _onSpikedNogAmountChanged.value = value; }
    private static readonly EventWrapper<UIntEventDelegate> _onSpikedNogAmountChanged = new(_ => { });

    [AllowNull]
    public static BigNumberDelegate HeroSoulsAmountChanged { get => _onHeroSoulsChanged.value; set => _onHeroSoulsChanged.value = value; }
    private static readonly EventWrapper<BigNumberDelegate> _onHeroSoulsChanged = new(_ => { });

    /// <summary>
    /// Shares its type with HeroSoulsAmountChanged but not its handlers, so a display of the
    /// balance still depends on the other delegate being raised.
    /// </summary>
    [AllowNull]
    public static BigNumberDelegate HeroSoulsEarnedFromQuickAscension { get => _onHeroSoulsEarnedFromQuickAscension.value; set => _onHeroSoulsEarnedFromQuickAscension.value = value; }
    private static readonly EventWrapper<BigNumberDelegate> _onHeroSoulsEarnedFromQuickAscension = new(_ => { });

    /// <summary>
    /// Takes two arguments where the delegates for hero souls and ancient souls take one, so a
    /// handler written for those does not fit here.
    /// </summary>
    [AllowNull]
    public static BigNumberDeltaDelegate PrimalSoulsAmountChanged { get => _onPrimalSoulsChanged.value; set => _onPrimalSoulsChanged.value = value; }
    private static readonly EventWrapper<BigNumberDeltaDelegate> _onPrimalSoulsChanged = new((_, _) => { });

    [AllowNull]
    public static BigNumberDelegate AncientSoulsAmountChanged { get => _onAncientSoulsChanged.value; set => _onAncientSoulsChanged.value = value; }
    private static readonly EventWrapper<BigNumberDelegate> _onAncientSoulsChanged = new(_ => { });

    /// <summary>Carries true for scientific notation.</summary>
    [AllowNull]
    public static Action<bool> DisplayScientificNotationToggled { get => _onScientificNotationToggled.value; set => _onScientificNotationToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onScientificNotationToggled = new(_ => { });

    /// <summary>
    /// The bool comes with the call, so a handler can apply it without reading the option back.
    /// </summary>
    [AllowNull]
    public static Action<bool> ShowHeroDPSToggled { get => _onShowHeroDPSToggled.value; set => _onShowHeroDPSToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onShowHeroDPSToggled = new(_ => { });

    [AllowNull]
    public static Action<bool> TransparentAutoclickersToggled { get => _onTransparentAutoclickersToggled.value; set => _onTransparentAutoclickersToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onTransparentAutoclickersToggled = new(_ => { });

    /// <summary>
    /// Separate from TransparentAutoclickersToggled; a view affected by both options needs a
    /// handler on each.
    /// </summary>
    [AllowNull]
    public static Action<bool> AnimatedAutoclickersToggled { get => _onAnimatedAutoclickersToggled.value; set => _onAnimatedAutoclickersToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onAnimatedAutoclickersToggled = new(_ => { });

    [AllowNull]
    public static Action<bool> AnimatedMonstersToggled { get => _onAnimatedMonstersToggled.value; set => _onAnimatedMonstersToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onAnimatedMonstersToggled = new(_ => { });

    /// <summary>
    /// Raised apart from AnimatedMonstersToggled, so a handler knows only this option's value and
    /// must read the other if it needs both.
    /// </summary>
    [AllowNull]
    public static Action<bool> TinyMonstersToggled { get => _onTinyMonstersToggled.value; set => _onTinyMonstersToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onTinyMonstersToggled = new(_ => { });

    /// <summary>
    /// Gives neither the price nor the shortfall, so a handler that wants to show them must get
    /// them elsewhere.
    /// </summary>
    [AllowNull]
    public static Action InsufficientRubiesForTransaction { get => _onInsufficientRubies.value; set => _onInsufficientRubies.value = value; }
    private static readonly EventWrapper<Action> _onInsufficientRubies = new(() => { });

    /// <summary>
    /// Carries no bool, so it can announce only that debugging was turned on; there is no matching
    /// signal here for turning it off.
    /// </summary>
    [AllowNull]
    public static Action DebugEnabled { get => _onDebugEnabled.value; set => _onDebugEnabled.value = value; }
    private static readonly EventWrapper<Action> _onDebugEnabled = new(() => { });

    /// <summary>
    /// Signals one use without the number left, which goes through SpikedNogAmountChanged.
    /// </summary>
    [AllowNull]
    public static Action SpikedNogConsumed { get => _onSpikedNogConsumed.value; set => _onSpikedNogConsumed.value = value; }
    private static readonly EventWrapper<Action> _onSpikedNogConsumed = new(() => { });

    [AllowNull]
    public static UIntEventDelegate LabelMakerAmountChanged { get => _onLabelMakerAmountChanged.value; set => _onLabelMakerAmountChanged.value = value; }
    private static readonly EventWrapper<UIntEventDelegate> _onLabelMakerAmountChanged = new(_ => { });

    /// <summary>
    /// BoolEventDelegate and Action&lt;bool&gt; are distinct types in C#: a lambda or method name
    /// fits either, but a variable of one cannot be assigned to the other.
    /// </summary>
    [AllowNull]
    public static BoolEventDelegate BackgroundModeChanged { get => _onBackgroundModeChanged.value; set => _onBackgroundModeChanged.value = value; }
    private static readonly EventWrapper<BoolEventDelegate> _onBackgroundModeChanged = new(_ => { });

    [AllowNull]
    public static BoolEventDelegate GameLogicModeChanged { get => _onGameLogicModeChanged.value; set => _onGameLogicModeChanged.value = value; }
    private static readonly EventWrapper<BoolEventDelegate> _onGameLogicModeChanged = new(_ => { });

    /// <summary>
    /// Concerns the player's setting; that new notifications have arrived is told by
    /// UIEvents.NewNotificationsAvailable.
    /// </summary>
    [AllowNull]
    public static BoolEventDelegate ShowNotificationsChanged { get => _onShowNotificationsChanged.value; set => _onShowNotificationsChanged.value = value; }
    private static readonly EventWrapper<BoolEventDelegate> _onShowNotificationsChanged = new(_ => { });

    [AllowNull]
    public static BoolEventDelegate DeviceSleepSettingsChanged { get => _onDeviceSleepSettingsChanged.value; set => _onDeviceSleepSettingsChanged.value = value; }
    private static readonly EventWrapper<BoolEventDelegate> _onDeviceSleepSettingsChanged = new(_ => { });

    /// <summary>
    /// Does not say what changed or to what value, so handlers must work out again whatever they
    /// derive from critical hits.
    /// </summary>
    [AllowNull]
    public static Action CritDamageChanceChanged { get => _onCritDamageChanceChanged.value; set => _onCritDamageChanceChanged.value = value; }
    private static readonly EventWrapper<Action> _onCritDamageChanceChanged = new(() => { });

    /// <summary>Carries true when the player accepted, false when not.</summary>
    [AllowNull]
    public static Action<bool> PrivacyPolicyStatusChanged { get => _onPrivacyPolicyStatusChanged.value; set => _onPrivacyPolicyStatusChanged.value = value; }
    private static readonly EventWrapper<Action<bool>> _onPrivacyPolicyStatusChanged = new(_ => { });

    /// <summary>
    /// Reads like a command, but invoking it only passes the bool to the handlers; any sorting
    /// happens in them.
    /// </summary>
    [AllowNull]
    public static Action<bool> ToggleSortAncientsById { get => _onToggleSortAncientsById.value; set => _onToggleSortAncientsById.value = value; }
    private static readonly EventWrapper<Action<bool>> _onToggleSortAncientsById = new(_ => { });

    [AllowNull]
    public static Action<bool> RestrictToNthLevelToggled { get => _onRestrictToNthLevelToggled.value; set => _onRestrictToNthLevelToggled.value = value; }
    private static readonly EventWrapper<Action<bool>> _onRestrictToNthLevelToggled = new(_ => { });

    /// <summary>
    /// Carries no amount, so a handler that shows the result has to read the balance itself.
    /// </summary>
    [AllowNull]
    public static Action RubiesConvertedForDesktop { get => _onRubiesConvertedForDesktop.value; set => _onRubiesConvertedForDesktop.value = value; }
    private static readonly EventWrapper<Action> _onRubiesConvertedForDesktop = new(() => { });
}
