using Client.App;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>The root of the running game. Until it has started, the land alone is to be seen.</summary>
/// <param name="buildScreen">Makes what there is to see, once all that it shows is loaded.</param>
public sealed class Vellmoor(Func<SceneObject> buildScreen) : Component
{
    private const float FadeSeconds = 0.25f;

    private readonly StartupController _startupController = new();

    public SceneObject blocker = null!;
    public Sprite land = null!;
    public Sprite ground = null!;
    public StartTrouble trouble = null!;

    protected override void OnCreated()
    {
        trouble.Watch(_startupController);
        _startupController.Init(StartupController.LOAD_ASSETS, OnLoaded);
    }

    protected override void OnUpdate()
    {
        if (!_startupController.IsFinished())
            _startupController.Update();
    }

    /// <summary>The views subscribe in this frame to what the start of the game tells in the next one.</summary>
    private void OnLoaded()
    {
        StartLand.ShowLand(land, ground);
        if (land.Picture is { } picture)
            land.Object.Scale *= Stage.Camera.CanvasSize.Y / picture.Height;
        Object.Children.Add(buildScreen());
        _startupController.Init(StartupController.START_GAME, OnStartupFinished);
    }

    private void OnStartupFinished()
    {
        // As one picture: if its parts faded, the land would shine through the ground.
        var picture = new Snapshot(blocker);
        foreach (var part in blocker.Children)
            part.Active = false;
        blocker.Add(picture);
        Object.Add(new Tweens()).ToFloat(1, 0, FadeSeconds, alpha => picture.Alpha = alpha).InvokeOnComplete(blocker.Destroy);
    }
}
