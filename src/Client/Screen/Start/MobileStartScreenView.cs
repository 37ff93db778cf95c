/*
 * Takes a phone through every step of the start in a single run of the StartupController and then
 * loads the game's scene, with no button to press. OnUpdate drives the controller frame by frame
 * and turns the hourglass, while status texts arrive through StartupEvents. StartTrouble watches
 * the same controller and tells of its failures.
 */
using Client.App;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Machine;

namespace Client.Screen;

/// <summary>A phone goes straight into the game.</summary>
public sealed class MobileStartScreenView : Component
{
    private const int AllSteps = StartupController.SIGN_IN | StartupController.SET_LANG | StartupController.GET_PRIVACY_CONSENT
        | StartupController.CHECK_SAVING_ENABLED | StartupController.LOAD_ASSETS | StartupController.REQUEST_NOTIFICATIONS;

    /// <summary>
    /// Two full turns a second.
    /// </summary>
    private const float DegreesPerSecond = 720;

    private readonly StartupController _startupController = new();
    private float _elapsed;

    public Label versionText = null!;
    public Label statusText = null!;
    public SceneObject hourGlass = null!;
    public StartTrouble trouble = null!;

    protected override void OnCreated()
    {
        // Subscribed before Init, so that a status told while Init runs reaches the label too.
        // OnDestroyed has to take it back, or the event would keep calling a view whose labels are
        // gone.
        StartupEvents.SetStatus += OnStartupStatusChanged;
        trouble.Watch(_startupController);
        _startupController.Init(AllSteps, () => Stage.Scenes.Load(SceneNames.Game));
    }

    protected override void OnStarted() => TextFuncs.SetText(versionText, "version " + Platform.GetVersion());

    protected override void OnUpdate()
    {
        _elapsed += Time.Delta;
        // Reckoned from the whole time and not added up per frame: after 0.25 s the angle is 180,
        // after 1 s it is 720.
        hourGlass.Rotation = _elapsed * DegreesPerSecond;
        _startupController.Update();
    }

    protected override void OnDestroyed() => StartupEvents.SetStatus -= OnStartupStatusChanged;

    private void OnStartupStatusChanged(string status) => TextFuncs.SetText(statusText, status);
}
