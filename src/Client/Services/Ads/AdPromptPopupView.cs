/*
 * Runs the prompt from the question to the end of the attempt. Setup has to come first, since it
 * stores the handler that the other methods read. A yes swaps the buttons for a turning hourglass
 * and starts the advertisement; from then on OnUpdate polls the handler's flags and closes the
 * window once it was shown, failed or was cancelled.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Services;

/// <summary>Says what an advertisement brings, and waits for it after a yes.</summary>
public sealed class AdPromptPopupView : Component
{
    private const float DegreesPerSecond = 720;
    private const int ClickstormMinutes = 5;

    private AdHandler _handler = null!;
    private bool _loading;
    private float _elapsed;

    public Label message = null!;
    public Label rubyPrompt = null!;
    public Label rubyAmount = null!;
    public Sprite hourGlass = null!;
    public SceneObject rubyRewards = null!;
    public ButtonView confirmButton = null!;
    public ButtonView cancelButton = null!;

    public void Setup(AdHandler handler)
    {
        _handler = handler;
        // Done before GetQuestion, which puts this text straight in front of the bonus question.
        // The handler itself is changed, so a second Setup with the same one would add two more
        // line breaks.
        handler.preceedingMessage = string.IsNullOrEmpty(handler.preceedingMessage) ? "" : handler.preceedingMessage + "\n\n";
        TextFuncs.SetText(message, GetQuestion());
        rubyRewards.Active = handler.rewardType is AdRewardType.PermaRubies or AdRewardType.EventRubies or AdRewardType.MainScreenRubies;
        TextFuncs.SetText(rubyPrompt, YTexts.you_will_receive);
        // Where the exact amount may not be shown, the player sees the least one with a plus, such
        // as 5+ for a minimum of 5.
        TextFuncs.SetText(rubyAmount, Controllers.adController.CanShowExactRubyRewardAmountForAd(handler.rewardType)
            ? handler.rubyRewardAmount.ToString()
            : Controllers.adController.GetMinimumRubyRewardAmount(handler.rewardType) + "+");
    }

    public void OnYes()
    {
        Log.Write("Requesting ad...");
        TextFuncs.SetText(message, RTexts.requesting_ad);
        // _loading also tells OnDestroyed that there is a request to cancel; a window closed by No
        // leaves the handler alone.
        _loading = hourGlass.Object.Active = true;
        rubyRewards.Active = confirmButton.Object.Active = cancelButton.Object.Active = false;
        Controllers.adController.ShowAd(_handler);
    }

    public void OnNo()
    {
        Log.Write("Closing ad popup");
        Popup.ClosePopup(this);
    }

    protected override void OnStarted()
    {
        hourGlass.Object.Active = false;
        confirmButton.SetText(YTexts.yes).SetCallback(OnYes);
        cancelButton.SetText(NTexts.no).SetCallback(OnNo);
    }

    protected override void OnUpdate()
    {
        if (_loading)
        {
            // Unscaled time keeps the hourglass turning when game time is slowed. At 720 degrees a
            // second, 0.25 seconds give 180 degrees.
            _elapsed += Time.UnscaledDelta;
            hourGlass.Object.Rotation = _elapsed * DegreesPerSecond;
        }
        // Tested before the failures, so an error on a handler whose advertisement was shown
        // closes the window without the message.
        if (_handler.wasAdShown)
            Popup.ClosePopup(this);
        else if (_handler.error || _handler.canceled)
        {
            Popup.ClosePopup(this);
            Popup.ShowMessage(TTexts.there_is_no_ad_available);
        }
    }

    /// <summary>Whoever closes the window no longer wants to see what it was waiting for.</summary>
    protected override void OnDestroyed()
    {
        if (_loading && !_handler.wasAdShown)
            _handler.Cancel();
    }

    private string GetQuestion() => _handler.rewardType switch
    {
        AdRewardType.DoubleOfflineGold =>
            WTexts.would_you_like_to_watch_an_ad_to_gain_an_additional_s_perc_gold.Localize(NumericFuncs.Shorten(_handler.goldRewardAmount)),
        AdRewardType.BonusGold => _handler.preceedingMessage + (Controllers.goldController.IsAdBonusActive()
            ? WTexts.would_you_like_to_watch_an_ad_to_gain_plus_100_perc_gold_bonus_for_an_additional_s_hours
            : WTexts.would_you_like_to_watch_an_ad_to_gain_plus_100_perc_gold_bonus).Localize(Controllers.goldController.GetAdBonusHours()),
        AdRewardType.OfferwallRubies => WTexts.would_you_like_to_view_offers_to_earn_rewards,
        AdRewardType.ExtendClickstorm => WTexts.would_you_like_to_watch_an_ad_to_gain_plus_5_min_tapstorm_bonus.Localize(ClickstormMinutes),
        _ => WTexts.would_you_like_to_watch_an_ad,
    };
}
