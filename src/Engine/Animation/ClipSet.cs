using System.Collections;

namespace Engine.Animation;

/// <summary>
/// The states that an <see cref="Animator"/> can be in, each with its clip. Another set with the same states can take its
/// place at any time: every monster and skin may have its own.
/// </summary>
public sealed class ClipSet : IEnumerable<Clip>
{
    private readonly List<Clip> _clips = [];
    private readonly Dictionary<string, string> _triggers = [];
    private readonly Dictionary<string, string> _followers = [];

    public ClipSet() { }

    /// <summary>Begins with the clips of another set; clips added later replace those with the same name.</summary>
    public ClipSet(ClipSet basis)
    {
        _clips.AddRange(basis._clips);
        _triggers = new(basis._triggers);
        _followers = new(basis._followers);
    }

    /// <summary>The state that an animator begins in.</summary>
    public Clip? First => _clips.Count > 0 ? _clips[0] : null;

    public void Add(Clip clip)
    {
        int known = _clips.FindIndex(other => other.Name == clip.Name);
        if (known < 0)
            _clips.Add(clip);
        else
            _clips[known] = clip; // In its place: the first one stays the first.
    }

    /// <summary>A clip that goes over into another state at its end.</summary>
    public void Add(Clip clip, string then)
    {
        Add(clip);
        _followers[clip.Name] = then;
    }

    /// <summary>Pulling the trigger begins the state.</summary>
    public ClipSet On(string trigger, string state)
    {
        _triggers[trigger] = state;
        return this;
    }

    public Clip? Find(string state)
    {
        foreach (var clip in _clips)
            if (clip.Name == state)
                return clip;
        return null;
    }

    /// <summary>Without a rule of its own, a trigger leads to the state with its name.</summary>
    internal string StateOf(string trigger) => _triggers.GetValueOrDefault(trigger, trigger);

    internal string? After(Clip clip) => _followers.GetValueOrDefault(clip.Name);

    public IEnumerator<Clip> GetEnumerator() => _clips.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
