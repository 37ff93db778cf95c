using Engine.Scenes;

namespace Engine.Animation;

/// <summary>
/// Plays the states of a <see cref="ClipSet"/> on its object: on the parts of a <see cref="FigureView"/>, on children by
/// name, or on the object as a whole. Movements are added to the object's own placement, which stays free for tweens.
/// </summary>
public sealed class Animator : Component
{
    /// <summary>A clip that plays, and for how long.</summary>
    /// <param name="Time">In seconds. A float would stand still after some days.</param>
    /// <param name="IsInStep">Whether the clip was begun at a given moment.</param>
    private readonly record struct Layer(Clip Clip, double Time, bool IsInStep);

    private readonly HashSet<string> _triggers = [];
    private readonly List<SceneObject> _posed = [];

    /// <summary>The last layer is the current state; those before it go on beneath it.</summary>
    private readonly List<Layer> _layers = [];

    public Animator() { }
    public Animator(ClipSet clips) => Clips = clips;

    /// <summary>Another set goes on in the state of the same name, or begins with its first.</summary>
    public ClipSet? Clips
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            var next = value?.Find(StateName) ?? value?.First;
            var current = next != null && next.Name == StateName ? _layers[^1] : default;
            _layers.Clear();
            if (next != null)
                _layers.Add(current with { Clip = next });
        }
    }

    public Clip? Clip => _layers.Count > 0 ? _layers[^1].Clip : null;
    public string StateName => Clip?.Name ?? "";

    /// <summary>1 as made, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds that the current state takes at speed 1.</summary>
    public float Length => Clip?.Length ?? 0;

    /// <summary>Rounds since the state began: 1 is the end of the first.</summary>
    public float NormalizedTime => Length > 0 ? (float)(_layers[^1].Time / Length) : 1;

    /// <summary>Begins a state anew, also when it runs already.</summary>
    /// <param name="from">Where to begin, 0 to 1.</param>
    public void Play(string state, float from = 0)
    {
        if (Clips?.Find(state) is not { } clip)
            return;
        if (clip.IsOnTop)
            Stop(clip);
        else
            _layers.Clear();
        _layers.Add(new(clip, from * clip.Length, from > 0));
        if (IsActive)
            Show();
    }

    /// <summary>Pulls a trigger: the state it leads to begins with the next update.</summary>
    public void SetTrigger(string name) => _triggers.Add(name);

    /// <summary>Takes back a trigger that has not worked yet.</summary>
    public void ResetTrigger(string name) => _triggers.Remove(name);

    protected override void OnEnabled() => Show();

    protected override void OnUpdate()
    {
        if (_triggers.Count > 0 && Clips != null)
        {
            foreach (string trigger in _triggers)
                Play(Clips.StateOf(trigger));
            _triggers.Clear();
        }
        if (Clip == null || Speed == 0)
            return;
        for (int i = _layers.Count - 1; i >= 0; i--)
            Advance(i);
        Show();
    }

    protected override void OnDisabled() => Release();

    private void Advance(int index)
    {
        var layer = _layers[index] = _layers[index] with { Time = _layers[index].Time + Time.Delta * Speed };
        if (layer.Clip.IsLoop || layer.Time < layer.Clip.Length || Clips!.After(layer.Clip) is not { } next)
            return;
        // What lies beneath has never stopped.
        if (index > 0)
            _layers.RemoveAt(index);
        else if (Clips.Find(next) is { } clip)
            _layers[0] = new(clip, 0, false);
    }

    private void Stop(Clip clip)
    {
        for (int i = _layers.Count - 1; i >= 0; i--)
            if (_layers[i].Clip == clip)
                _layers.RemoveAt(i);
    }

    private void Show()
    {
        if (Clip == null)
            return;
        var figure = Object.Get<FigureView>();
        figure?.Rest();
        Release();
        foreach (var layer in _layers)
            Show(layer, figure);
    }

    private void Show(Layer layer, FigureView? figure)
    {
        var clip = layer.Clip;
        float time = (float)Math.Min(layer.Time, clip.Length);
        if (clip.IsLoop)
            time = (float)((layer.Time + (clip.IsOutOfStep && !layer.IsInStep ? Object.Id * 0.618034f % 1 * clip.Length : 0)) % clip.Length);
        foreach (var track in clip.Tracks)
        {
            float value = track.ValueAt(time);
            if (figure != null)
                figure.Apply(track.Part, track.Channel, value);
            else
                Apply(track.Part.Length == 0 ? Object : Object.Find(track.Part), track.Channel, value);
        }
    }

    private void Apply(SceneObject? item, Channel channel, float value)
    {
        if (item == null)
            return;
        if (!_posed.Contains(item))
            _posed.Add(item);
        var pose = item.Pose;
        pose.Apply(channel, value);
        item.Pose = pose;
    }

    private void Release()
    {
        foreach (var item in _posed)
            item.Pose = new Pose();
        _posed.Clear();
    }
}
