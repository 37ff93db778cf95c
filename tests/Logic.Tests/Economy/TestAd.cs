/*
 * Replaces a real advertisement by one without any SDK, so that a test decides when it is loaded
 * and when its reward arrives, at once or marked as delayed.
 */
using Logic.Economy;

namespace Logic.Tests.Economy;

/// <summary>An advertisement that does what the test says.</summary>
internal sealed class TestAd(AdRewardType type) : AdHandler(type, "test")
{
    public bool IsLoaded { get; set; } = true;
    public bool IsDisposed { get; private set; }

    public void EarnReward() => GrantReward();
    public void EarnRewardLater() => MarkRewardDelayed();

    protected override void OnInit() { }
    protected override void OnDispose() => IsDisposed = true;
    protected override void OnRequestAd() { }
    protected override void OnShowAd() { }
    protected override void OnError() { }
    protected override void OnCancel() { }
    /// <summary>
    /// Setting IsLoaded to false makes the advertisement unavailable; it starts out ready.
    /// </summary>
    protected override bool IsAdReadyToShow() => IsLoaded;
    protected override string GetSdkName() => "test";
}
