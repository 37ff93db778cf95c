/*
 * Opens and closes the account screens and keeps the state of the one visit that can be under way.
 * Open, OpenSingle and OpenOverlay first call Prepare, which records the mode, the first screen
 * and the active scene, and then load a scene or build a canvas. FinalizeFlowAsync is the way
 * back: handlers of Returning may cancel or name another scene, ReturnTo takes the screens down
 * according to LoadMode, and Returned reports the outcome. QuellanManager sets Screen as the forms
 * change and calls FinalizeFlow when the player leaves.
 */
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using TallowmereSdk;

namespace Client.Account;

/// <summary>The door to the account screens: <c>Quellan.Instance.OpenOverlay(QuellanScreen.Login)</c>.</summary>
public sealed class Quellan
{
    public const string Version = "4.0.0";

    /// <summary>The account screens lie above popups.</summary>
    private const int OverlayOrder = 1000;

    private static Quellan? _instance;

    private string _callingScene = "";

    /// <summary>
    /// After a reset the next use of Instance builds a new object, with no handlers or open visit
    /// left from before.
    /// </summary>
    static Quellan() => FreshProcess.OnReset(() => _instance = null);

    private Quellan()
    {
        // Takes over the locale at once if the SDK is ready; later changes arrive through the
        // event.
        if (Tallowmere.IsInitialized)
            TranslationManager.Instance.Locale = Tallowmere.Locale;
        Tallowmere.LocaleChanged += (_, _) => TranslationManager.Instance.Locale = Tallowmere.Locale;
    }

    public event EventHandler<ScreenChangedEventArgs>? ScreenChanged;
    public event EventHandler<ReturningEventArgs>? Returning;
    public event EventHandler<ReturnedEventArgs>? Returned;

    public static Quellan Instance => _instance ??= new();

    /// <summary>The scene that holds the screens when they are no overlay.</summary>
    public string AuthSceneName { get; set; } = "TallowmereQuellanUI";

    /// <summary>The name of the game on the button that leads back to it.</summary>
    public string? GameName { get; set; }

    /// <summary>What the account calls this machine; its own name when not set.</summary>
    public string? DeviceName { get; set; }

    public bool IsOpen { get; private set; }
    public QuellanLoadMode LoadMode { get; private set; } = QuellanLoadMode.Single;

    /// <summary>Holds the screens while they are an overlay.</summary>
    public Canvas? Canvas { get; private set; }

    public QuellanScreen Screen
    {
        get;
        internal set
        {
            if (field == value)
                return;
            var old = field;
            field = value;
            ScreenChanged?.Invoke(this, new(old, value));
        }
    }

    /// <summary>
    /// Read by QuellanManager when the intro has ended, to choose the first form.
    /// </summary>
    internal QuellanScreen InitialScreen { get; private set; }

    private static SceneList Scenes => Stage.Current.Scenes;

    public void Open(QuellanScreen screen)
    {
        Prepare(screen, QuellanLoadMode.Additive);
        Scenes.Load(AuthSceneName, beside: true);
    }

    public void OpenSingle(QuellanScreen screen)
    {
        Prepare(screen, QuellanLoadMode.Single);
        Scenes.Load(AuthSceneName);
    }

    public void OpenOverlay(QuellanScreen screen)
    {
        // Prepare throws when the screens are open already, so it runs before Canvas is replaced.
        Prepare(screen, QuellanLoadMode.Overlay);
        Canvas = BuildCanvas();
        Stage.Current.Add(Canvas.Object);
    }

    public void Close()
    {
        if (!IsOpen)
            throw new InvalidOperationException("The authentication UI is not open.");
        FinalizeFlow(AuthMethod.None);
    }

    internal static void EnsureSdkIsInitialized()
    {
        if (!Tallowmere.IsInitialized)
            throw new InvalidOperationException("The Tallowmere SDK has not been initialized.");
    }

    internal void FinalizeFlow(AuthMethod method) => Stage.Current.Tasks.Forget(FinalizeFlowAsync(method));

    internal async Task FinalizeFlowAsync(AuthMethod method)
    {
        // The player may have pressed again on the way out.
        if (!IsOpen)
            return;

        // Taking the calling scene also clears it. If a handler cancels, the next attempt finds
        // none, logs an error and offers the first scene of the list, unless a handler sets
        // SceneName.
        var returning = new ReturningEventArgs(TakeCallingScene(), method);
        Returning?.Invoke(this, returning);
        if (returning.Cancel)
            return;
        // Cleared before the wait in ReturnTo, so that a second call meanwhile stops at the check
        // above.
        IsOpen = false;
        await ReturnTo(returning.SceneName);
        Returned?.Invoke(this, new(returning.SceneName, method));
    }

    internal string GetDeviceName()
    {
        if (!string.IsNullOrWhiteSpace(DeviceName))
            return DeviceName.Trim();
        // A placeholder for a name falls back to the system: "n/a" on macOS gives "Mac", and
        // without a system name it gives "Device".
        var device = Tallowmere.Config.Host.Device;
        return device.Name is not ("n/a" or "<unknown>") ? device.Name
            : device.OperatingSystemName == "macOS" ? "Mac"
            : device.OperatingSystemName ?? "Device";
    }

    private static Canvas BuildCanvas()
    {
        var canvas = new Canvas { Order = OverlayOrder };
        _ = new SceneObject("TallowmereQuellanCanvas", canvas) { Children = { QuellanTemplate.Build().Object } };
        return canvas;
    }

    private void Prepare(QuellanScreen screen, QuellanLoadMode mode)
    {
        // Both checks come before any state is changed, so a refused call leaves an open visit as
        // it was.
        EnsureSdkIsInitialized();
        if (IsOpen)
            throw new InvalidOperationException("The authentication UI is already open.");
        if (!Scenes.Names.Contains(AuthSceneName))
            Scenes.Register(AuthSceneName, () => BuildCanvas().Object);
        IsOpen = true;
        // Read before the account scene is loaded, while the game's own is still active.
        _callingScene = Scenes.ActiveName;
        Screen = screen;
        (LoadMode, InitialScreen) = (mode, screen);
    }

    /// <summary>The scene to return to counts once: who keeps the screens open says later where to go.</summary>
    private string TakeCallingScene()
    {
        string scene = _callingScene;
        _callingScene = "";
        if (scene.Length > 0)
            return scene;
        Log.WriteError("The calling scene is not set. The authentication UI will return to the first scene.");
        return Scenes.Names.First();
    }

    private async Task ReturnTo(string scene)
    {
        // An overlay and an additive scene leave the game's scene in place, so the name is used
        // only in Single mode.
        if (LoadMode == QuellanLoadMode.Overlay)
        {
            Canvas?.Object.Destroy();
            Canvas = null;
            return;
        }
        if (LoadMode == QuellanLoadMode.Additive)
            Scenes.Unload(AuthSceneName);
        else
            Scenes.Load(scene);
        await Stage.Current.Tasks.NextFrame();
    }
}
