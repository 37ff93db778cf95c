using System.Globalization;
using Client.Popups;
using Logic.Texts;

namespace Client.App;

/// <summary>Pays the time away, and loads the land that the heroes have come to by then.</summary>
sealed class WaitForGameLoad : StartupProcedure
{
    private const float SecondsUntilStuck = 15;

    private int _totalToLoad = -1, _totalLoaded = -1;
    private float _timeLoading;

    protected override void OnStart()
    {
        GameHandler.StartHandler();
        ZoneAssets.Init();
        GameHandler.LoadAssetsForCurrentZone();
    }

    /// <summary>The title's popups close with it, and one of them may say that the save can't be played.</summary>
    public override void Update()
    {
        finished = GameHandler.initialAssetsLoaded && ZoneAssets.AssetsLoaded() && Popup.GetNumOpenPopups() == 0;
        ZoneAssets.GetLoadStats(out int totalToLoad, out int totalLoaded);
        if ((totalToLoad, totalLoaded) == (_totalToLoad, _totalLoaded))
        {
            ReportStuckAssets();
            return;
        }
        (_totalToLoad, _totalLoaded, _timeLoading) = (totalToLoad, totalLoaded, 0);
        StartupEvents.SetStatus(LTexts.loading_assets_n_s_perc.Localize((ZoneAssets.GetLoadProgress() * 100).ToString("0.00", CultureInfo.InvariantCulture)));
    }

    private void ReportStuckAssets()
    {
        _timeLoading += FrameSeconds;
        if (_timeLoading < SecondsUntilStuck)
            return;
        _timeLoading = float.MinValue; // Until something moves.
        ZoneAssets.PrintStuckAssets();
    }
}
