/*
 * Passes requests and notices between code that has something to show and the views that show it,
 * without either holding a reference to the other. A sender invokes a property, and the subscribed
 * handlers run before that call returns. The delegates return nothing, so the sender gets no
 * answer. Nothing is queued: a request raised while only the starting do-nothing handler is
 * present has no effect, and a view that subscribes later does not receive it. Views must
 * therefore subscribe before the first request meant for them.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Economy;
using Logic.Gameplay;

namespace Logic.Core;

/// <summary>Asks for panels, popups and notices to be shown.</summary>
public static class UIEvents
{
    /// <summary>
    /// The panel is a plain int and is not checked here, so sender and handlers must agree on the
    /// numbering.
    /// </summary>
    public delegate void UIPanelSelectedEvent(int panelId);

    [AllowNull]
    public static UIPanelSelectedEvent UIPanelSelected { get => _onUIPanelSelected.value; set => _onUIPanelSelected.value = value; }
    private static readonly EventWrapper<UIPanelSelectedEvent> _onUIPanelSelected = new(_ => { });

    [AllowNull]
    public static BigNumberDelegate AncientsRerolled { get => _onAncientsRerolled.value; set => _onAncientsRerolled.value = value; }
    private static readonly EventWrapper<BigNumberDelegate> _onAncientsRerolled = new(_ => { });

    /// <summary>Carries the confirmation text.</summary>
    [AllowNull]
    public static Action<string> ShowPurchaseConfirmation { get => _onShowPurchaseConfirmation.value; set => _onShowPurchaseConfirmation.value = value; }
    private static readonly EventWrapper<Action<string>> _onShowPurchaseConfirmation = new(_ => { });

    /// <summary>
    /// Only asks for the prompt; what the player answers has to reach the game by another path.
    /// </summary>
    [AllowNull]
    public static Action ShowEmailSubscriptionPrompt { get => _onShowEmailSubscriptionPrompt.value; set => _onShowEmailSubscriptionPrompt.value = value; }
    private static readonly EventWrapper<Action> _onShowEmailSubscriptionPrompt = new(() => { });

    /// <summary>Carries what the heroes did while the game was away.</summary>
    [AllowNull]
    public static Action<TimelapseInfo> ShowWelcomePopup { get => _onShowWelcomePopup.value; set => _onShowWelcomePopup.value = value; }
    private static readonly EventWrapper<Action<TimelapseInfo>> _onShowWelcomePopup = new(_ => { });

    /// <summary>
    /// Unlike UIPanelSelected it carries no panel id, so a handler must find out for itself which
    /// panel was closed.
    /// </summary>
    [AllowNull]
    public static Action UIPanelClosed { get => _onUIPanelClosed.value; set => _onUIPanelClosed.value = value; }
    private static readonly EventWrapper<Action> _onUIPanelClosed = new(() => { });

    [AllowNull]
    public static Action NewNotificationsAvailable { get => _onNewNotificationsAvailable.value; set => _onNewNotificationsAvailable.value = value; }
    private static readonly EventWrapper<Action> _onNewNotificationsAvailable = new(() => { });

    /// <summary>
    /// Independent of NewNotificationsAvailable. Both say only that something is waiting, with no
    /// count or content.
    /// </summary>
    [AllowNull]
    public static Action NewPromptsAvailable { get => _onNewPromptsAvailable.value; set => _onNewPromptsAvailable.value = value; }
    private static readonly EventWrapper<Action> _onNewPromptsAvailable = new(() => { });

    /// <summary>
    /// Has the same type as ShowPurchaseConfirmation, so confusing the two compiles but sends the
    /// text to the other set of handlers.
    /// </summary>
    [AllowNull]
    public static Action<string> ShowMessagePopup { get => _onShowNotificationPopup.value; set => _onShowNotificationPopup.value = value; }
    private static readonly EventWrapper<Action<string>> _onShowNotificationPopup = new(_ => { });

    /// <summary>Carries the kind of reward and its text.</summary>
    [AllowNull]
    public static Action<AdRewardType, string> AdShown { get => _onAdShown.value; set => _onAdShown.value = value; }
    private static readonly EventWrapper<Action<AdRewardType, string>> _onAdShown = new((_, _) => { });

    /// <summary>
    /// The backing field has quite a different name, so search for both when tracing this request.
    /// </summary>
    [AllowNull]
    public static Action ShowExtendClickstormPopup { get => _onShowFirstClickStormPopup.value; set => _onShowFirstClickStormPopup.value = value; }
    private static readonly EventWrapper<Action> _onShowFirstClickStormPopup = new(() => { });

    [AllowNull]
    public static Action CommunityButtonClicked { get => _onCommunityButtonClicked.value; set => _onCommunityButtonClicked.value = value; }
    private static readonly EventWrapper<Action> _onCommunityButtonClicked = new(() => { });
}
