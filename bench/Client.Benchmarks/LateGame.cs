/*
 * Plays the full client in a window on a throwaway data folder and has its frames measured. Run
 * opens the window, and Begin installs the platform, stores a made-up save and starts the game
 * scene. OnUpdate idles until the game has started, calls Prepare once, and from then on replays
 * the chosen moment and clicks at an interval. Prepare adds the FrameMeter as its last step, and
 * that meter reports the times and quits.
 */
using Client.App;
using Client.Popups;
using Client.Ui;
using Engine.Benchmarks;
using Engine.Hosts;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Benchmarks;

/// <summary>The whole game in its window, late: 54 heroes hired, skills in use, and a player who clicks ten times a second.</summary>
sealed class LateGame(int frames, string? moment) : Component
{
    private const float ClickInterval = 0.1f;

    /// <summary>How many seconds each moment takes, and what begins it.</summary>
    private static readonly Dictionary<string, (float Seconds, Action Begin)> _moments = new()
    {
        ["achievement"] = (3.5f, () => AchievementEvents.AchievementUnlocked(StaticData.GetAllData<AchievementData>().First())),
        ["ascension"] = (1.25f, () => GameEvents.PlayerAscended(Controllers.userDataController.GetUserDataModel())),
        ["skill"] = (0.3f, () => HUDEvents.SkillStarted(1, Stage.Current.Find("Skill 1")!)),
        ["popup"] = (0.12f, ClosePopup),
    };

    /// <summary>
    /// Keeps Prepare to a single call; a second one would add another FrameMeter.
    /// </summary>
    private bool _isPrepared;
    private float _sinceClick, _sinceMoment;

    /// <param name="framesPerSecond">Sixty as in play, or many to learn how fast it could go.</param>
    /// <param name="display">Desktop or phone.</param>
    /// <param name="moment">The moment to play again and again, if any.</param>
    public static int Run(int frames, int framesPerSecond, string display, string? moment)
    {
        string folder = Directory.CreateTempSubdirectory("vellmoor-bench").FullName;
        try
        {
            var (width, height) = display == "phone" ? (480, 854) : (1136, 640);
            var options = new WindowOptions("Frames", width, height) { FramesPerSecond = framesPerSecond };
            return WindowHost.Run(options, (_, loop) =>
            {
                Begin(loop.Stage, folder, display);
                loop.Stage.Add(new("Bench", new LateGame(frames, moment)));
            });
        }
        finally
        {
            // Runs once the window has closed or start-up has thrown, so the temporary save goes
            // in both cases.
            Directory.Delete(folder, recursive: true);
        }
    }

    protected override void OnUpdate()
    {
        // The controllers that Prepare and the clicks use are touched only after the game reports
        // that it has started.
        if (!Game.Instance.started)
            return;
        if (!_isPrepared)
            Prepare();
        _isPrepared = true;
        PlayMoment();
        _sinceClick += Time.Delta;
        if (_sinceClick < ClickInterval)
            return;
        // Starting again from zero drops the overshoot and gives at most one click per update.
        // With frames of 0.03 s, a click comes on each fourth frame, 0.12 s apart.
        _sinceClick = 0;
        Controllers.clickCounter.AddUserClick(Game.Instance.currentZone, 1);
    }

    private static void ClosePopup()
    {
        Popup.ShowAscensionPopup();
        Popup.CloseAllPopups();
    }

    private void PlayMoment()
    {
        _sinceMoment += Time.Delta;
        // The null test must come first, because the lookup throws on a null key, as it does on a
        // name that is not in the table.
        if (moment == null || _sinceMoment < _moments[moment].Seconds)
            return;
        _sinceMoment = 0;
        _moments[moment].Begin();
    }

    private static void Begin(Stage stage, string folder, string display)
    {
        var clock = new FrameClock();
        Log.Write = _ => { };
        Platform.Install(new FileBridge(new LaunchArguments(["--data", folder, "--display", display]), new HostServices { Clock = clock }));
        DevicePreferences.Open(folder);
        FrameCycle.Update += clock.Refresh;
        ServerTimeKeeper.synchronize(null, "", DateTimeOffset.UtcNow.ToUnixTimeMilliseconds(), useLocal: false, null, 0);
        Game.LoadStaticData();
        var save = new UserDataModel { currentZoneHeight = 1733, highestFinishedZone = 1760, highestFinishedZonePersist = 1760, shouldShowHeroDps = true };
        // The save goes through the platform bridge, so Install has to come before it, and it is
        // stored before GameClient.Begin starts the scene.
        Platform.SaveUserData(save.ToJsonString());
        GameClient.Begin(stage, SceneNames.Game);
    }

    private void Prepare()
    {
        foreach (uint skill in Controllers.skillsController.skillUnlockOrder)
            Controllers.skillsController.UnlockSkill(skill);
        // The gold comes before the hero levels and upgrades that are bought below.
        Controllers.goldController.SetGold(new BigNumber("1e30000"));
        foreach (var hero in Controllers.heroesController.GetHeroesArray().Take(54))
            Controllers.heroesController.LevelUpHero(hero, 1000);
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        Controllers.skillsController.OnSkillClick(1, true, -1);
        Controllers.skillsController.OnSkillClick(2, true, -1);
        // Added last, so that the meter's warm-up starts only after all this buying.
        Object.Add(new FrameMeter(frames));
    }
}
