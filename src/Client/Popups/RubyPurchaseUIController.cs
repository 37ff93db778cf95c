/*
 * Shows the current number of rubies and follows RubyAmountChanged from its start until it is
 * destroyed. If the store is open at the start, the row gets listeners that open the ruby popup on
 * a click and show the hint on hover. The flag _purchasingEnabled switches these and the plus
 * icon; OnStarted applies it again, so DisablePurchasing also works before the start.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Popups;

/// <summary>The player's rubies, with the way to buy more where there is a shop.</summary>
public sealed class RubyPurchaseUIController : Component
{
    private bool _purchasingEnabled = true;

    public Label promptText = null!;
    public NumberLabel rubiesAmountText = null!;

    /// <summary>Shows while the pointer is over the counter.</summary>
    public Label getMoreRubiesText = null!;
    public Image plusButton = null!;
    public Image mouseTarget = null!;

    /// <summary>For the counter inside of the shop itself.</summary>
    public void DisablePurchasing()
    {
        _purchasingEnabled = false;
        EnableParts();
    }

    public void EnablePurchasing()
    {
        if (_purchasingEnabled || !Platform.IsStoreOpen())
            return;
        _purchasingEnabled = true;
        EnableParts();
    }

    protected override void OnStarted()
    {
        TextFuncs.SetText(promptText, YTexts.you_have);
        TextFuncs.SetText(getMoreRubiesText, GTexts.get_more_excl);
        UserDataEvents.RubyAmountChanged += Show;
        // The event tells only of changes, so the first number has to be fetched.
        Show(Controllers.rubiesController.GetCurrentRubies());
        if (Platform.IsStoreOpen())
            OfferMore();
        else
            plusButton.Object.Active = false;
        // Has to follow OfferMore, which adds the handler: only now can an earlier
        // DisablePurchasing reach it.
        EnableParts();
    }

    protected override void OnDestroyed() => UserDataEvents.RubyAmountChanged -= Show;

    private void OfferMore()
    {
        mouseTarget.Object.GetOrAdd<UIEventHandler>()
            .AddListener(UIEventType.LeftClick, _ => Popup.ShowRubyIAPPopup())
            .AddListener(UIEventType.MouseEnter, _ => getMoreRubiesText.Object.Active = true)
            .AddListener(UIEventType.MouseExit, _ => getMoreRubiesText.Object.Active = false);
        UIFuncs.ShowFingerCursorOnMouseOver(mouseTarget);
    }

    private void EnableParts()
    {
        plusButton.Enabled = mouseTarget.Enabled = _purchasingEnabled;
        // Before the start, or without a store, there may be no handler to switch.
        mouseTarget.Object.Get<UIEventHandler>()?.Enabled = _purchasingEnabled;
        // Keeps the hint from staying visible when purchasing is switched off under the pointer.
        getMoreRubiesText.Object.Active = false;
    }

    private void Show(double rubies) => rubiesAmountText.SetNumber(rubies);
}
