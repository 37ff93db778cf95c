/*
 * Sends a typed code to CouponsHandler and shows what came of it in one label. The button and the
 * field's own submit both lead to OnRedeem; the answer returns later through the static
 * CodeRedeemEvents, which the view listens to from OnStarted until OnDestroyed. Each outcome,
 * success included, ends in ShowError, which sets the text and enlarges it, and OnUpdate then
 * shrinks it back.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Texts;

namespace Client.Services;

/// <summary>A code to type in, and below it what came of it.</summary>
public sealed class RedeemCodePopupView : Component
{
    private const float PulseSize = 1.2f, ShrinkPerSecond = 3;

    /// <summary>
    /// At 1 the label is at rest and OnUpdate leaves it alone; only a value above 1 is a pulse
    /// still running.
    /// </summary>
    private float _errorMessageScaleValue = 1;

    public Label messageText = null!;
    public Label errorText = null!;
    public Label promptText = null!;
    public TextField inputField = null!;
    public ButtonView redeemButton = null!;

    protected override void OnCreated()
    {
        Popup.FrameOf(this)?.FirstSelection = inputField.Object;
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(messageText, ETexts.enter_your_redemption_code_below);
        TextFuncs.SetText(promptText, CTexts.code);
        redeemButton.SetText(RTexts.redeem).SetCallback(OnRedeem);
        inputField.Submitted += _ => OnRedeem();
        CodeRedeemEvents.InvalidCode += OnInvalidCode;
        CodeRedeemEvents.CodeRedeemError += OnRedeemError;
        CodeRedeemEvents.CodeRedeemNewError += ShowError;
        CodeRedeemEvents.CodeSuccessfullyRedeemed += OnCodeRedeemed;
    }

    protected override void OnUpdate()
    {
        if (_errorMessageScaleValue <= 1)
            return;
        // From 1.2 at 3 per second the pulse lasts about 0.07 seconds. Math.Max stops a long frame
        // from shrinking the text below its normal size.
        _errorMessageScaleValue = Math.Max(1, _errorMessageScaleValue - ShrinkPerSecond * Time.UnscaledDelta);
        errorText.Object.Scale = _errorMessageScaleValue;
    }

    protected override void OnDestroyed()
    {
        // The events are static and outlive the popup: a handler left on them would keep this view
        // in memory and write to labels that are gone.
        CodeRedeemEvents.InvalidCode -= OnInvalidCode;
        CodeRedeemEvents.CodeRedeemError -= OnRedeemError;
        CodeRedeemEvents.CodeRedeemNewError -= ShowError;
        CodeRedeemEvents.CodeSuccessfullyRedeemed -= OnCodeRedeemed;
    }

    private void OnRedeem() => CouponsHandler.RedeemCode(inputField.Text);
    private void OnInvalidCode(string code, string message) => ShowError(message);
    private void OnRedeemError(string code, Exception e) => ShowError(PTexts.problem_redeeming_code);
    private void OnCodeRedeemed(string code, string message) => ShowError(STexts.success);

    private void ShowError(string message)
    {
        TextFuncs.SetText(errorText, message);
        _errorMessageScaleValue = PulseSize;
    }
}
