/*
 * Shows one timelapse length with its price and starts its purchase. Setup supplies the item and
 * the callback, while OnStarted wires the button; the two may run in either order, since the wired
 * methods read the fields only when called. Setup must have run before the first click, though. A
 * click opens the confirmation, and the callback runs after the player agrees.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>One of the lengths that a timelapse can have.</summary>
public sealed class TimelapsePurchaseEntry : Component
{
    private string _itemId = "";
    private int _duration;
    private Action? _onPurchase;

    public Label durationText = null!;
    public Label costText = null!;
    public ButtonView button = null!;

    /// <param name="onPurchase">Called when the player has agreed.</param>
    public void Setup(string itemId, Action? onPurchase)
    {
        (_itemId, _onPurchase) = (itemId, onPurchase);
        // The hours come from the item id, so the label and the gold forecast in GetExplanation
        // cannot disagree about the length.
        _duration = Formulas.GetTimelapseHoursDuration(itemId);
        TextFuncs.SetText(durationText, MiscTexts.s_h.Localize(_duration));
        costText.Text = Controllers.shopPurchaseController.GetItemRubyCost(itemId).ToString();
        RubyPriceLook.Follow(button, itemId);
    }

    protected override void OnStarted()
    {
        button.SetText(BTexts.buy_n_timelapse).SetCallback(OnButtonClick);
        if (Platform.IsDesktopDisplay())
            button.Explain(() => "", GetExplanation);
    }

    /// <summary>
    /// The gold is worked out when the explanation is requested, so it follows the player's
    /// progress. If faster respawn is active, it goes into the amount and is named in brackets
    /// after it.
    /// </summary>
    private string GetExplanation()
    {
        bool isFaster = Controllers.fasterMonsterRespawnController.FasterRespawnIsActive;
        var gold = Controllers.timelapseController.GetPurchaseGoldAmount(_duration, true, isFaster);
        string text = $"{FTexts.fast_forward_8_24_48_or_168_hours_in_time.Localize(_duration)}\n    {CTexts.cooldowns_refresh}"
            + $"\n    {PTexts.plus_s_gold.Localize(NumericFuncs.Shorten(gold))}";
        return isFaster ? $"{text} ({FTexts.faster_monster_respawn})" : text;
    }

    /// <summary>
    /// The lambda looks at _onPurchase only when it is called, and a null callback is simply
    /// skipped.
    /// </summary>
    private void OnButtonClick() =>
        Popup.ShowRubyItemPurchaseConfirmation(_itemId, () => _onPurchase?.Invoke(), null, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
}
