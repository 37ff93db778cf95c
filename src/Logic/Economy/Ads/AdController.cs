using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>Rewarded advertisements. None is ever available for now.</summary>
public sealed class AdController : BaseController
{
    public AdController(UserDataModel userData) { }

    public void IncrementAdSegment() { }
    public void SignalEventAds() { }
    public void ClearEventAds() { }
    public bool WereAdsInitialized() => false;
    public void MarkAdsInitialized() { }
    public void SetVideoAdsAvailable(bool available) { }
    public void SetOfferwallAvailable(bool available) { }
    public bool IsOfferwallEnabled() => false;
    public bool CanShowOfferwallInShop() => false;
    public bool CanShowOfferwallOnHUD() => false;
    public bool CanShowOfferwallExplanationPopup() => false;
    public int GetNumPermaRubyAdsRemaining() => 0;
    public bool CanShowEventAdType(AdRewardType type) => false;
    public long GetRubyRewardAmount(AdRewardType adRewardType) => 0;
    public bool IsShowingAd() => false;
    public long GetNumTimesOfferwallOpened() => 0;
    public long GetNumAdsWatched() => 0;
    public void Update() { }

    public void SetSpendingStatus() { }
    public void ClearSpendingStatus() { }
    public bool IsSpendingPlayer() => false;
    public void EnableDebug() { }
    public bool IsOddNumberedCalendarDay() => false;
    public bool CanShowExactRubyRewardAmountForAd(AdRewardType adRewardType) => false;
    public long GetMinimumRubyRewardAmount(AdRewardType adRewardType) => 0;
    public void GrantRewardFromAd(AdRewardType rewardType, long rubyRewardAmount, BigNumber goldRewardAmount) { }
}
