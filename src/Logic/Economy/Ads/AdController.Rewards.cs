/*
 * Decides which kinds of advertisement are open, how much they pay, and when the next is due. An
 * AdHandler fixes its ruby amount when it is built and later calls GrantRewardFromAd, which pays,
 * saves and tells the interface. The cooldown is moved separately: Update calls
 * AdjustCooldownTimestamps once an attempt has finished with its reward granted or delayed.
 * Cooldowns are kept in the user data and measured against the server's time.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>What advertisements pay, and how soon there is another one.</summary>
public sealed partial class AdController
{
    public const int NUM_PERMA_AD_STACKS = 5;
    public const long PERMA_ADS_COOLDOWN = 3_600_000;

    // A little less than a day and an hour, so that a habit doesn't slip later and later.
    public const long EVENT_ADS_COOLDOWN = 84_600_000;
    /// <summary>
    /// In milliseconds, this is 59 minutes, and the event cooldown above is 23.5 hours.
    /// </summary>
    public const long MAIN_SCREEN_ADS_COOLDOWN = 3_540_000;

    internal const uint ClickstormSeconds = 300;

    private PersistentVarsModel Cooldowns => _userDataModel.persistentVars;

    /// <summary>
    /// The main screen offers its rubies only while the event advertisement can't be watched, so
    /// the two are never open together. The offerwall has its own availability and doesn't depend
    /// on video advertisements.
    /// </summary>
    public bool CanShowEventAdType(AdRewardType type) => type switch
    {
        AdRewardType.DoubleOfflineGold or AdRewardType.ExtendClickstorm => _canShowVideoAds,
        AdRewardType.BonusGold => _canShowVideoAds && Controllers.goldController.CanExtendAdBonusTime(),
        AdRewardType.PermaRubies => _canShowVideoAds && GetNumPermaRubyAdsRemaining() > 0,
        AdRewardType.EventRubies => _canShowVideoAds
            && Controllers.userDataController.CanAccessShop()
            && Now >= Cooldowns.previousEventAdsTimestamp + EVENT_ADS_COOLDOWN,
        AdRewardType.MainScreenRubies => _canShowVideoAds
            && !CanShowEventAdType(AdRewardType.EventRubies)
            && Controllers.userDataController.CanAccessShop()
            && Now >= Cooldowns.previousMainScreenAdsTimestamp + MAIN_SCREEN_ADS_COOLDOWN,
        AdRewardType.OfferwallRubies => _adsInitialized && _canShowOfferwall,
        _ => true,
    };

    /// <summary>How many of these advertisements can be watched in a row. Each one takes an hour to come back.</summary>
    public int GetNumPermaRubyAdsRemaining()
    {
        // For this kind the timestamp is the moment when all are back, not when the last was
        // watched. Once it has passed, the wait counts as 0 and all 5 are there.
        long untilAllAreBack = Math.Max(0, Cooldowns.previousPermaAdsTimestamp - Now);
        // Rounded up, as an hour that has only begun to run gives nothing back yet: with 1.5 hours
        // left, 2 are still missing and 3 remain.
        return NUM_PERMA_AD_STACKS - (int)Math.Ceiling(untilAllAreBack / (double)PERMA_ADS_COOLDOWN);
    }

    private void AdjustCooldownTimestamps(AdRewardType type)
    {
        // Kinds without a case here have no cooldown, so finishing them changes nothing.
        switch (type)
        {
            case AdRewardType.MainScreenRubies:
                Cooldowns.previousMainScreenAdsTimestamp = Now;
                break;
            case AdRewardType.EventRubies:
                Cooldowns.previousEventAdsTimestamp = Now;
                break;
            case AdRewardType.PermaRubies:
                // Adds an hour to the wait still running, or to now if none is. Two watched at
                // 12:00 move the timestamp to 13:00 and then 14:00; starting from now each time
                // would lose the first hour.
                Cooldowns.previousPermaAdsTimestamp = Math.Max(Cooldowns.previousPermaAdsTimestamp, Now) + PERMA_ADS_COOLDOWN;
                break;
        }
    }

    /// <summary>Whether the player may be told the exact amount before watching.</summary>
    public bool CanShowExactRubyRewardAmountForAd(AdRewardType adRewardType) => adRewardType > AdRewardType.PermaRubies;

    /// <summary>Some amounts are drawn at random, so each call can answer differently.</summary>
    public long GetRubyRewardAmount(AdRewardType adRewardType) => adRewardType == AdRewardType.PermaRubies
        ? Rnd.ToInteger(100) switch
        {
            < 1 => 50,
            < 5 => 30,
            < 12 => 20,
            < 30 => 10,
            _ => 5,
        }
        : GetMinimumRubyRewardAmount(adRewardType);

    /// <summary>
    /// The amount for PermaRubies has to match the smallest that GetRubyRewardAmount can draw. The
    /// other kinds have a fixed amount, which that method takes from here; 0 stands for kinds that
    /// don't pay in rubies.
    /// </summary>
    public long GetMinimumRubyRewardAmount(AdRewardType adRewardType) => adRewardType switch
    {
        AdRewardType.PermaRubies => 5,
        AdRewardType.EventRubies => 25,
        AdRewardType.MainScreenRubies => 10,
        AdRewardType.OfferwallRubies => 1,
        _ => 0,
    };

    /// <summary>
    /// Doesn't check whether the reward was paid before: AdHandler.GrantReward sees to that, and
    /// another caller would have to do the same.
    /// </summary>
    public void GrantRewardFromAd(AdRewardType rewardType, long rubyRewardAmount, BigNumber goldRewardAmount)
    {
        string message = Grant(rewardType, rubyRewardAmount, goldRewardAmount);
        // Saved after the reward is added, so that the save contains it, and before the interface
        // hears of it.
        SaveManager.Save(false);
        if (message != "")
            UIEvents.AdShown(rewardType, message);
    }

    private string Grant(AdRewardType rewardType, long rubies, BigNumber gold)
    {
        switch (rewardType)
        {
            case AdRewardType.DoubleOfflineGold:
                Controllers.goldController.AddGold(gold);
                // With the doubled gold paid, the offer for the time away is settled, and the
                // segment moves on to Other.
                IncrementAdSegment();
                return YTexts.you_received_s_gold.Localize(NumericFuncs.Shorten(gold));
            case AdRewardType.BonusGold:
                // Chosen before StartAdBonus, because the text depends on whether a bonus was
                // already running.
                var text = Controllers.goldController.IsAdBonusActive()
                    ? YTexts.your_gold_bonus_has_been_extended_for_another_s_hours
                    : YTexts.youll_receive_double_gold_for_the_next_s_hours;
                Controllers.goldController.StartAdBonus();
                return text.Localize(GoldController.AD_BONUS_DURATION_HOURS);
            case AdRewardType.ExtendClickstorm:
                Controllers.skillsController.OnExtendClickstormSkill(ClickstormSeconds);
                // The skill takes seconds but the message speaks of minutes: 300 seconds are shown
                // as 5.
                return YTexts.you_received_s_min_tapstorm.Localize(ClickstormSeconds / TimeFormatter.SECONDS_IN_MINUTE);
            case AdRewardType.OfferwallRubies:
                Controllers.rubiesController.AddRubies(rubies, RubiesOrigin.OfferAds);
                GameEvents.OfferwallRewardReceived(rubies);
                return YTexts.you_received_s_rubies_for_completing_an_offer.Localize(rubies);
            // Takes PermaRubies, EventRubies and MainScreenRubies, which differ only in the amount
            // handed in. A new kind that doesn't pay in rubies needs a case of its own above.
            default:
                Controllers.rubiesController.AddRubies(rubies, RubiesOrigin.MainAds);
                return YTexts.you_received_s_rubies.Localize(rubies);
        }
    }
}
