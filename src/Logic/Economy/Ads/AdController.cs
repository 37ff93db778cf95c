using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// Rewarded advertisements: which ones the player may watch, and the attempt under way. An ascension builds a new
/// controller while an advertisement may still run, so what concerns it is static.
/// </summary>
public sealed partial class AdController : BaseController
{
    private static bool _adsInitialized;
    private static bool _canShowVideoAds;
    private static bool _canShowOfferwall;
    private static AdHandler? _adHandler;
    private static bool _adWasShownButNotFinalized;
    private static AdSegment _currentSegment;

    private readonly UserDataModel _userDataModel;

    static AdController() => FreshProcess.OnReset(() =>
    {
        _adsInitialized = _canShowVideoAds = _canShowOfferwall = _adWasShownButNotFinalized = _debugEnabled = false;
        _adHandler = null;
        _currentSegment = AdSegment.OfflineProgress;
        _playerStatus = SpendingStatus.Unknown;
        (_calendarDay, _sessionCount) = (0, 0);
    });

    public AdController(UserDataModel userData)
    {
        _userDataModel = userData;
        if (_playerStatus == SpendingStatus.Unknown)
            SetSpendingStatus();
    }

    private static long Now => ServerTimeKeeper.instance.timestamp;

    public AdSegment GetCurrentAdSegment() => _currentSegment;

    /// <summary>To be called when the offer to double what was earned while the game was closed is settled.</summary>
    public void IncrementAdSegment()
    {
        _currentSegment = AdSegment.Other;
        GameEvents.UpdateAdSegment();
    }

    public void MarkAdsInitialized() => _adsInitialized = true;
    public bool WereAdsInitialized() => _adsInitialized;
    public void SetVideoAdsAvailable(bool available) => _canShowVideoAds = available;

    public void SetOfferwallAvailable(bool available)
    {
        if (available == _canShowOfferwall)
            return;
        Log.Write("AdController::SetOfferwallAvailable = " + available);
        _canShowOfferwall = available;
        if (available)
            GameEvents.OfferwallEnabled();
        else
            GameEvents.OfferwallDisabled();
    }

    public bool IsOfferwallEnabled() => _canShowOfferwall;
    public long GetNumTimesOfferwallOpened() => _userDataModel.numTimesOfferwallOpened;
    public long GetNumAdsWatched() => _userDataModel.numAdsWatched;

    // Nothing depends on event advertisements.
    public void SignalEventAds() { }
    public void ClearEventAds() { }

    /// <summary>Starts an attempt in the place of the one before.</summary>
    /// <returns>False when the player may not watch this kind now.</returns>
    public bool ShowAd(AdHandler adHandler)
    {
        Log.Debug("[ShowAd] [PauseCheck] Show ad touched.");
        if (!CanShowEventAdType(adHandler.rewardType))
        {
            Log.Write("Could not show ad of type " + adHandler.rewardType);
            adHandler.Cancel();
            return false;
        }
        DisposeHandler();
        _adHandler = adHandler;
        adHandler.RequestAd();
        return true;
    }

    /// <summary>The game waits while an advertisement is shown.</summary>
    public bool IsShowingAd()
    {
        bool isHandlerShowing = _adHandler is { wasAdShown: true };
        bool result = isHandlerShowing || _adWasShownButNotFinalized;
        if (result)
            Log.Debug($"[AdController] IsShowingAd: result={result}, handlerShowing={isHandlerShowing}, flag={_adWasShownButNotFinalized}");
        return result;
    }

    /// <summary>Leads the attempt from request to reward. Runs with every frame, unless the game is paused.</summary>
    public void Update()
    {
        if (_adHandler is not { } ad)
            return;
        if (!(ad.IsOfferwall ? _canShowOfferwall : _canShowVideoAds))
            ad.Cancel();
        else if (ad is { isAdReady: true, wasAdShown: false, canceled: false })
            Show(ad);

        if (!ad.canceled && !ad.isAdFinished)
            ad.Update();
        if (ad.isAdFinished && (ad.rewardGranted || ad.rewardDelayed))
            AdjustCooldownTimestamps(ad.rewardType);
        if (ad.isAdFinished || ad.error || ad.canceled)
            DisposeHandler();
    }

    private void Show(AdHandler ad)
    {
        ad.ShowAd();
        _adWasShownButNotFinalized = true;
        Log.Debug("[AdController] Ad shown - setting _adWasShownButNotFinalized = true");
        if (ad.IsOfferwall)
        {
            _userDataModel.numTimesOfferwallOpened++;
            GameEvents.OfferwallOpened();
        }
        else
        {
            _userDataModel.numAdsWatched++;
            GameEvents.AdWatched();
        }
        SettingsController.EnableBackgroundMode();
    }

    /// <summary>However the attempt has ended, the player gets sound and game back.</summary>
    private static void DisposeHandler()
    {
        if (_adHandler is not { } ad)
            return;
        ad.MarkAdFinished();
        if (_adWasShownButNotFinalized)
            SettingsController.DisableBackgroundMode();
        ad.Dispose();
        _adHandler = null;
        Log.Debug("[AdController] Disposing handler - setting _adWasShownButNotFinalized = false");
        _adWasShownButNotFinalized = false;
    }
}
