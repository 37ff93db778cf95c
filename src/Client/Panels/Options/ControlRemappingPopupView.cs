/*
 * Lets the player give controller actions other buttons. OnCreated makes one row for each entry of
 * the action table; a click calls Listen, which waits for the next controller button, and Bind
 * stores it. OnUpdate ends a wait that lasts too long or loses its controller, and redraws the
 * rows when something visible has changed.
 */
using Client.Popups;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Which button of the game controller does what. Choose one, and the next button pressed takes its place.</summary>
public sealed class ControlRemappingPopupView : Component
{
    /// <summary>
    /// Seconds that a row waits for a button before it gives up.
    /// </summary>
    private const float Patience = 5;

    /// <summary>
    /// The order here is the order of the rows. An action missing from this table cannot be rebound
    /// in the popup.
    /// </summary>
    private static readonly (ControllerAction Action, GameText Name)[] _actions =
    [
        (ControllerAction.Submit, STexts.submit),
        (ControllerAction.Cancel, CTexts.cancel),
        (ControllerAction.ClickMonster, CTexts.click_monster),
        (ControllerAction.ClickSpecial, CTexts.click_special),
        (ControllerAction.PreviousTab, PTexts.previous_tab),
        (ControllerAction.NextTab, NTexts.next_tab),
        (ControllerAction.PreviousZone, ZTexts.zone_left),
        (ControllerAction.NextZone, ZTexts.zone_right),
        (ControllerAction.Modifier, STexts.shift),
    ];

    private readonly List<(ControllerAction Action, ButtonView Button)> _buttons = [];
    /// <summary>
    /// The action waiting for a button, or null when none is.
    /// </summary>
    private ControllerAction? _awaited;
    private float _patience;
    /// <summary>
    /// What the rows were last drawn from: connection, button signs, bindings and awaited action.
    /// It starts as null, so the first update always draws.
    /// </summary>
    private (bool, GamepadSigns, IReadOnlyList<(ControllerAction, GamepadButton)>, ControllerAction?)? _shown;

    public SceneObject rows = null!;
    public Label message = null!;
    public ButtonView resetButton = null!;

    /// <summary>A row with the name of an action.</summary>
    public Func<Label, ButtonView, SceneObject> rowPrefab = null!;

    protected override void OnCreated()
    {
        foreach (var (action, name) in _actions)
        {
            var (label, button) = (Labels.Body(), new ButtonView());
            rows.Children.Add(rowPrefab(label, button));
            TextFuncs.SetText(label, name);
            // Each pass of the loop has its own action variable, so every button listens for its
            // own row.
            button.SetCallback(() => Listen(action));
            _buttons.Add((action, button));
        }
        TextFuncs.SetText(message, CTexts.connect_controller);
        resetButton.SetText(RTexts.reset_controller_bindings).SetCallback(() =>
            Popup.ShowConfirmation(RTexts.reset_bindings_confirmation, UserDataStore_Vellmoor.ResetToDefaults, destroysProgress: true));
    }

    protected override void OnUpdate()
    {
        bool isConnected = Stage.Device.Gamepads.Count > 0;
        // Unscaled time keeps the wait at the same length whatever the speed of the game. The
        // value also falls while nothing is awaited, which is harmless because Listen sets it
        // anew.
        _patience -= Time.UnscaledDelta;
        if (_awaited != null && (_patience <= 0 || !isConnected))
            StopListening();
        var shown = (isConnected, ControllerInput.Signs, ControllerBindings.All, _awaited);
        // The update runs all the time, but texts and buttons are only touched after a change. The
        // bindings are compared as a list object, not entry by entry.
        if (shown == _shown)
            return;
        _shown = shown;
        message.Object.Active = !isConnected;
        foreach (var (action, button) in _buttons)
        {
            button.Toggle(isConnected);
            button.SetText(action == _awaited ? PTexts.press_button_to_bind : ControllerBindings.GetName(action));
        }
    }

    /// <summary>
    /// Withdraws the listener, so that a button pressed after closing cannot rebind anything.
    /// </summary>
    protected override void OnDestroyed() => StopListening();

    /// <summary>
    /// A click on another row while one is waiting moves the wait there and starts the five seconds
    /// again.
    /// </summary>
    private void Listen(ControllerAction action)
    {
        (_awaited, _patience) = (action, Patience);
        ControllerInput.ListenForButton(button => Bind(action, button));
    }

    private void Bind(ControllerAction action, GamepadButton button)
    {
        ControllerBindings.Rebind(action, button);
        // Saved with each binding; there is no separate step to confirm.
        UserDataStore_Vellmoor.Save();
        _awaited = null;
    }

    private void StopListening()
    {
        _awaited = null;
        ControllerInput.ListenForButton(null);
    }
}
