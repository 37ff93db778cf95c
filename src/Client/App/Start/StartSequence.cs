using System.Diagnostics;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.App;

/// <summary>
/// From an open window to the running game: save, pictures, screen. What goes wrong on the way is shown, with a button to
/// try again.
/// </summary>
/// <param name="buildScreen">Makes the screen of the game, shortly before it starts.</param>
public sealed class StartSequence(Func<SceneObject> buildScreen) : Component
{
    private const float SecondsUntilStuck = 15;
    private const int IconSize = 64;

    internal Label statusText = null!;
    internal FramedBar progressBar = null!;
    internal ButtonView retryButton = null!;

    private Exception? _failure;
    private int _numLoaded;
    private float _timeLoading;

    public static void Begin(Stage stage, Func<SceneObject> buildScreen) => stage.Add(StartTemplate.Build(new StartSequence(buildScreen)));

    protected override void OnCreated()
    {
        retryButton.SetText(StringFuncs.Localize("Try again"));
        retryButton.SetCallback(AddressablesDownloader.Retry);
        retryButton.Object.Active = false;
        Stage.Tasks.Forget(Start());
    }

    protected override void OnUpdate()
    {
        string? problem = _failure?.Message ?? AddressablesDownloader.failure ?? FindMissingAsset();
        retryButton.Object.Active = AddressablesDownloader.failure != null;
        progressBar.Object.Active = problem == null;
        progressBar.Value = ZoneAssets.GetLoadProgress();
        TextFuncs.SetText(statusText, problem ?? (GameHandler.IsReady ? "" : LTexts.loading_save_data));
    }

    private async Task Start()
    {
        try
        {
            // First on the stage, so that every view hears of this frame's keys and not of the last one's.
            if (FrameUpdater.instance == null)
                Stage.Add(new SceneObject("Updater", new InputChecker(), new FrameUpdater(), new FontInitializer()));
            Stage.Add(SaveNoticeTemplate.Build());
            AddressablesDownloader.Init();
            if (Platform.IsDesktopDisplay())
                AspectRatioMatcher.Init();
            UseOwnClockWithoutServer();
            GameHandler.Init();
            await Until(() => GameHandler.IsReady);
            GameHandler.StartHandler();
            await Until(() => AddressablesDownloader.downloadComplete);
            ZoneAssets.Init();
            GameHandler.LoadAssetsForCurrentZone();
            await Until(() => GameHandler.initialAssetsLoaded);

            Stage.Add(buildScreen());
            await Stage.Tasks.NextFrame(this); // Its views subscribe to what the start of the game tells.
            Game.Instance.Start();
            Log.Debug($"The game runs after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms.");
            Object.Destroy();
            await ShowIcon(Stage);
        }
        catch (Exception failure)
        {
            Log.WriteError(failure.ToString());
            _failure = failure;
        }
    }

    /// <summary>Where there is no time server, nobody needs to wait for its silence.</summary>
    private static void UseOwnClockWithoutServer()
    {
        if (!ServerTimeKeeper.isInitialized && URLs.TIMESTAMP_URL.Length == 0)
            ServerTimeKeeper.synchronize(null, "", 0, useLocal: true, null, 0);
    }

    private async Task Until(Func<bool> isDone)
    {
        while (!isDone())
            await Stage.Tasks.NextFrame(this);
    }

    /// <summary>The game waits for files that are missing; whoever installed it should learn which.</summary>
    private string? FindMissingAsset()
    {
        ReportStuckAssets();
        string? missing = ZoneAssets.GetMissingAssets().FirstOrDefault();
        return missing == null ? null : $"A file of the game is missing: {missing}";
    }

    private void ReportStuckAssets()
    {
        ZoneAssets.GetLoadStats(out int totalToLoad, out int totalLoaded);
        _timeLoading = totalLoaded == _numLoaded && totalToLoad > 0 ? _timeLoading + Time.UnscaledDelta : 0;
        _numLoaded = totalLoaded;
        if (_timeLoading < SecondsUntilStuck)
            return;
        _timeLoading = float.MinValue;
        ZoneAssets.PrintStuckAssets();
    }

    private static async Task ShowIcon(Stage stage)
    {
        var icon = UiPictures.Load("program-icon");
        stage.Device.SetIcon(await Task.Run(() => icon.ToImage(IconSize)));
    }
}
