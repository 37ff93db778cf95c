using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Economy;

/// <summary>
/// One attempt to show an advertisement and to earn its reward. A service derives from it: it loads and shows on request,
/// and reports what becomes of it.
/// </summary>
public abstract class AdHandler
{
    private const long Never = -1;

    private double _clickComboOnAdStart;

    protected AdHandler(AdRewardType adRewardType, string source)
    {
        rewardType = adRewardType;
        this.source = source;
        rubyRewardAmount = Controllers.adController.GetRubyRewardAmount(adRewardType);
    }

    /// <summary>What the player reads above the question whether to watch.</summary>
    public string? preceedingMessage;

    public bool initialized { get; private set; }
    public bool adRequested { get; private set; }
    public bool error { get; private set; }
    public bool canceled { get; private set; }
    public bool rewardGranted { get; private set; }

    /// <summary>The reward is not granted by this attempt, but comes later from elsewhere.</summary>
    public bool rewardDelayed { get; private set; }

    public bool wasAdShown { get; private set; }
    public bool isAdFinished { get; private set; }
    public long adRequestTime { get; private set; } = Never;
    public long adShowTime { get; private set; } = Never;
    public long rubyRewardAmount { get; }

    /// <summary>The place that has offered the advertisement.</summary>
    public string source { get; }

    public BigNumber goldRewardAmount { get; private set; }
    public AdRewardType rewardType { get; }

    public bool isAdReady => adRequested && IsAdReadyToShow();
    public long adLoadDuration => adShowTime > 0 && adRequestTime > 0 ? adShowTime - adRequestTime : 0;

    internal bool IsOfferwall => rewardType == AdRewardType.OfferwallRubies;
    private bool HasFailed => error || canceled;
    private static long Now => ServerTimeKeeper.instance.timestamp;

    /// <summary>Subscribes to the service.</summary>
    protected abstract void OnInit();
    protected abstract void OnDispose();
    protected abstract void OnRequestAd();
    protected abstract void OnShowAd();
    protected abstract void OnError();
    protected abstract void OnCancel();
    protected abstract bool IsAdReadyToShow();
    protected abstract string GetSdkName();

    /// <summary>Runs with every frame of an attempt that is not over.</summary>
    public virtual void Update() { }

    public virtual void Dispose() => OnDispose();

    public void SetGoldAwardAmount(BigNumber goldRewardAmount) => this.goldRewardAmount = goldRewardAmount;

    public void Init()
    {
        if (initialized)
            return;
        initialized = true;
        OnInit();
    }

    internal void RequestAd()
    {
        Init();
        if (adRequested || HasFailed)
        {
            Log.Debug("[ShowAd] [PauseCheck] Ad requested failed.");
            return;
        }
        adRequested = true;
        adRequestTime = Now;
        if (IsOfferwall)
            GameEvents.OfferwallRequested(source);
        else
            GameEvents.VideoAdRequested(source);
        OnRequestAd();
        Log.Debug("[ShowAd] [PauseCheck] Ad requested.");
    }

    /// <summary>The game is silent while it is covered.</summary>
    public void ShowAd()
    {
        if (!initialized || wasAdShown)
            return;
        wasAdShown = true;
        adShowTime = Now;
        _clickComboOnAdStart = Controllers.comboer.clickCombo;
        Controllers.audioController.music.MuteGame();
        Controllers.audioController.sfx.MuteGame();
        OnShowAd();
    }

    public void Cancel()
    {
        if (canceled)
            return;
        canceled = true;
        OnCancel();
    }

    /// <summary>The service failed to load or to show the advertisement.</summary>
    public virtual void LogError(string errorMessage)
    {
        if (error)
            return;
        error = true;
        if (IsOfferwall)
            GameEvents.OfferwallError(source, errorMessage);
        else
            GameEvents.VideoAdError(source, errorMessage);
        OnError();
    }

    /// <summary>The advertisement is on the screen.</summary>
    protected void LogAdStarted(Dictionary<string, string> adDetails)
    {
        adDetails["sdkName"] = GetSdkName();
        if (IsOfferwall)
            GameEvents.OfferwallAdStarted(source, adDetails);
        else
            GameEvents.VideoAdStarted(source, adDetails);
    }

    /// <summary>The advertisement has left the screen.</summary>
    protected void LogAdFinished(Dictionary<string, string> adDetails)
    {
        if (IsOfferwall)
            GameEvents.OfferwallAdFinished(source, adDetails);
        else
            GameEvents.VideoAdFinished(source, adDetails);
    }

    /// <summary>Gives the player the game back as it was.</summary>
    public void MarkAdFinished()
    {
        if (isAdFinished)
            return;
        isAdFinished = true;
        if (!wasAdShown)
            return;
        Controllers.comboer.SetClickCombo(_clickComboOnAdStart);
        Controllers.audioController.music.UnmuteGame();
        Controllers.audioController.sfx.UnmuteGame();
    }

    protected void MarkRewardDelayed() => rewardDelayed |= !rewardGranted && !HasFailed;

    /// <summary>Grants the reward once, and never after a failure.</summary>
    protected void GrantReward()
    {
        if (rewardGranted || HasFailed)
            return;
        rewardGranted = true;
        rewardDelayed = false;
        Controllers.adController.GrantRewardFromAd(rewardType, rubyRewardAmount, goldRewardAmount);
    }
}
