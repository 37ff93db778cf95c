/*
 * Runs the title in two stages with one StartupController. OnCreated starts the first steps with
 * everything hidden; when they are done, OnInitialStartupComplete wires the buttons, shows the
 * title and lets the zone's assets load in the background. OnPlay then starts the asset step and
 * loads the game's scene at its end. OnUpdate drives the controller throughout and decides each
 * frame whether the board or the progress bar is to be seen, with StartTrouble taking precedence
 * over both.
 */
using System.Diagnostics;
using Client.App;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Client.Screen;

/// <summary>The title. What the first press on "Play" needs is loaded while the player looks at it.</summary>
public sealed class StartScreenView : Component
{
    /// <summary>
    /// LOAD_ASSETS is left out, since the title need not wait for it; OnPlay asks for it.
    /// </summary>
    private const int FirstSteps = StartupController.SIGN_IN | StartupController.SET_LANG | StartupController.GET_PRIVACY_CONSENT
        | StartupController.CHECK_SAVING_ENABLED;

    /// <summary>Usually the game is there before anybody could read how far it has come.</summary>
    private const float SecondsUntilProgress = 0.3f;

    private readonly StartupController _startupController = new();
    /// <summary>
    /// Below zero as long as "Play" has not been pressed; from then on, the seconds since the
    /// press.
    /// </summary>
    private float _loadingTime = -1;
    /// <summary>
    /// Whether the title should stand. Kept apart from board.Active, which is also false while a
    /// trouble is shown, so that the board can return afterwards.
    /// </summary>
    private bool _isTitle;

    public Label versionText = null!;
    public SceneObject board = null!;
    public SceneObject progress = null!;
    public FramedBar progressSlider = null!;
    public ButtonView playButton = null!;
    public ButtonView languageButton = null!;
    public ButtonView monsterButton = null!;
    public CheckboxButtonView fullScreenCheck = null!;
    public StartTrouble trouble = null!;

    protected override void OnCreated()
    {
        progress.Active = false;
        trouble.Watch(_startupController);
        // Has to come before Init: should the steps be done at once, the callback shows the title,
        // and hiding it afterwards would leave the screen empty.
        ToggleElements(false);
        _startupController.Init(FirstSteps, OnInitialStartupComplete);
    }

    protected override void OnUpdate()
    {
        _startupController.Update();
        board.Active = _isTitle && !trouble.IsShown;
        // Gives keyboard or gamepad a starting point, but only if nothing is selected and no popup
        // is open, so that the choice is not pulled away from a popup.
        if (Popup.GetNumOpenPopups() == 0 && Stage.Selection.Current == null && playButton.IsActive)
            Stage.Selection.Select(playButton.Object);
        if (_loadingTime < 0)
            return;
        // Unscaled, so the wait does not depend on the game's time scale. With the limit of 0.3 s,
        // the bar is still hidden at 0.25 s and is seen at 0.35 s.
        _loadingTime += Time.UnscaledDelta;
        progress.Active = _loadingTime > SecondsUntilProgress && !trouble.IsShown;
        progressSlider.Value = ZoneAssets.GetLoadProgress();
    }

    /// <summary>
    /// Does no harm if the first steps never finished and nothing was subscribed: removing an
    /// absent handler has no effect.
    /// </summary>
    protected override void OnDestroyed() => GameEvents.LanguageChanged -= OnLanguageChanged;

    private void OnInitialStartupComplete()
    {
        GameEvents.LanguageChanged += OnLanguageChanged;
        playButton.SetCallback(OnPlay);
        languageButton.SetCallback(() => Popup.ShowLanguageSelectPopup());
        monsterButton.SetText("Debug monsters").SetCallback(() => Stage.Scenes.Load(SceneNames.MonsterChecker));
        fullScreenCheck.Setup(GameHandler.ToggleFullscreen, GameHandler.IsFullscreenEnabled);
        SetText();
        ToggleElements(true);
        Log.Debug($"The title stands after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms.");
        // Comes after the title is shown, so that the player can look at it meanwhile. What is
        // loaded by the time "Play" is pressed shortens the wait.
        AddressablesDownloader.InvokeOnFinish(() =>
        {
            ZoneAssets.Init();
            GameHandler.LoadAssetsForCurrentZone();
        });
    }

    private void OnPlay()
    {
        // Starts the clock that OnUpdate reads. Hiding the elements also clears _isTitle, or the
        // board would be back in the next frame.
        _loadingTime = 0;
        ToggleElements(false);
        _startupController.Init(StartupController.LOAD_ASSETS, () => Stage.Scenes.Load(SceneNames.Game));
    }

    private void ToggleElements(bool areShown)
    {
        // The three further buttons each need more than areShown. Language, for one, is missing
        // only when the kid-friendly mode is on and its translation is off.
        versionText.Object.Active = board.Active = _isTitle = areShown;
        fullScreenCheck.Object.Active = areShown && Platform.CanGoFullscreen();
        monsterButton.Object.Active = areShown && Platform.IsDebugMode();
        languageButton.Object.Active = areShown && (!Platform.IsKidFriendlyModeEnabled() || Platform.IsKidFriendlyTranslationEnabled());
    }

    private void OnLanguageChanged(string language) => SetText();

    private void SetText()
    {
        playButton.SetText(PTexts.PLAY);
        languageButton.SetText(LTexts.language);
        fullScreenCheck.SetLabel(FTexts.full_screen);
        TextFuncs.SetText(versionText, VTexts.version_ + Platform.GetVersion());
    }
}
