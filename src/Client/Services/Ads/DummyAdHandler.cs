/*
 * Overrides the steps of an attempt with empty ones and reports at once that it is ready, so
 * callers can treat it like a real handler.
 */
using Logic.Economy;

namespace Client.Services;

/// <summary>Shows nothing and pays nothing.</summary>
sealed class DummyAdHandler(AdRewardType adRewardType, string source) : AdHandler(adRewardType, source)
{
    protected override bool IsAdReadyToShow() => true;
    protected override string GetSdkName() => "dummy";
    protected override void OnInit() { }
    protected override void OnRequestAd() { }
    protected override void OnShowAd() { }
    protected override void OnCancel() { }
    protected override void OnError() { }
    protected override void OnDispose() { }
}
