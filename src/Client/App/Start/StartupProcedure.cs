using Engine.Scenes;

namespace Client.App;

/// <summary>One step of the start. It never makes a frame wait: it says when it is done.</summary>
public abstract class StartupProcedure
{
    public bool started { get; private set; }
    public bool finished { get; protected set; }

    protected static float FrameSeconds => Stage.Current.Time.UnscaledDelta;

    public void Start()
    {
        if (started)
            return;
        started = true;
        OnStart();
    }

    protected virtual void OnStart() { }

    /// <summary>Called in every frame until the step has finished.</summary>
    public virtual void Update() { }

    protected static void Log(string message) => Logic.Core.Log.Write("[StartupProcedure] :: " + message);
}
