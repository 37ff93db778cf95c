using Engine.Scenes;

namespace Engine.Animation;

/// <summary>
/// Plays the states of a <see cref="ClipSet"/> on its object: on the parts of a <see cref="FigureView"/>, on children by
/// name, or on the object as a whole. Movements are added to the object's own placement, which stays free for tweens.
/// </summary>
public sealed class Animator : Component
{
    private readonly HashSet<string> _triggers = [];
    private readonly List<SceneObject> _posed = [];
    private float _time;
    private bool _isInStep;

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
            if (next?.Name != StateName)
                _time = 0;
            Clip = next;
        }
    }

    public Clip? Clip { get; private set; }
    public string StateName => Clip?.Name ?? "";

    /// <summary>1 as made, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds that the current state takes at speed 1.</summary>
    public float Length => Clip?.Length ?? 0;

    /// <summary>Rounds since the state began: 1 is the end of the first.</summary>
    public float NormalizedTime => Length > 0 ? _time / Length : 1;

    /// <summary>Begins a state anew, also when it runs already.</summary>
    /// <param name="from">Where to begin, 0 to 1.</param>
    public void Play(string state, float from = 0)
    {
        if (Clips?.Find(state) is not { } clip)
            return;
        Clip = clip;
        _time = from * clip.Length;
        _isInStep = from > 0;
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
        _time += Time.Delta * Speed;
        if (!Clip.IsLoop && _time >= Clip.Length && Clips!.After(Clip) is { } next)
            Play(next);
        else
            Show();
    }

    protected override void OnDisabled() => Release();

    private void Show()
    {
        if (Clip == null)
            return;
        float time = Math.Min(_time, Clip.Length);
        if (Clip.IsLoop)
            time = (_time + (Clip.IsOutOfStep && !_isInStep ? Object.Id * 0.618034f % 1 * Clip.Length : 0)) % Clip.Length;
        var figure = Object.Get<FigureView>();
        figure?.Rest();
        Release();
        foreach (var track in Clip.Tracks)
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
