using Engine.Layout;

namespace Engine.Scenes;

/// <summary>
/// A named thing on the stage: a place, children, and components that make it look and act like something.
/// <code>
/// new SceneObject("Row", view, new Shape { Radius = 8 })
/// {
///     Box = { Height = 72 },
///     Children =
///     {
///         new("Name", view.NameText = new Label { Text = "Squire" }) { Box = { Anchors = Anchors.MiddleLeft } },
///     },
/// }
/// </code>
/// </summary>
public sealed partial class SceneObject
{
    private static int s_lastId;

    private readonly List<Component> _components = [];
    private Stage? _stage;
    private bool _active = true;

    public SceneObject(string name, params ReadOnlySpan<Component> components)
    {
        Name = name;
        Children = new ChildList(this);
        foreach (var component in components)
            Add(component);
    }

    public string Name { get; set; }

    /// <summary>Different for every object of the process.</summary>
    public int Id { get; } = Interlocked.Increment(ref s_lastId);

    public SceneObject? Parent { get; private set; }
    public ChildList Children { get; }
    public IReadOnlyList<Component> Components => _components;

    public Stage Stage => _stage ?? throw new InvalidOperationException($"{Path} is not on a stage.");
    public bool IsOnStage => _stage != null;
    internal Stage? StageOrNone => _stage;

    /// <summary>The object's own switch; see <see cref="IsActiveInScene"/> for whether it shows.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value)
                return;
            _active = value;
            FollowActivity();
            Box.NoteShown(this);
        }
    }

    /// <summary>On stage, with its own switch and those of all its parents on.</summary>
    public bool IsActiveInScene { get; private set; }

    /// <summary>Gone from the stage. References to it stay safe to ask.</summary>
    public bool IsDestroyed { get; private set; }

    internal bool IsDoomed { get; private set; }

    /// <summary>Names from the top to here, for messages.</summary>
    public string Path => Parent == null || Parent.Parent == null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Place among the brothers and sisters, from 0.</summary>
    public int SiblingIndex
    {
        get => Parent?.Children.Items.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            var siblings = Parent.Children.Items;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Box.NoteChildren(Parent);
        }
    }

    /// <summary>It is the other object, or hangs somewhere below it.</summary>
    public bool IsInside(SceneObject other)
    {
        for (var above = this; above != null; above = above.Parent)
            if (above == other)
                return true;
        return false;
    }

    /// <summary>Takes the object and all below it off the stage after the current update.</summary>
    public void Destroy()
    {
        if (IsDoomed || IsDestroyed)
            return;
        IsDoomed = true;
        if (_stage != null)
            _stage.Doom(this);
        else
            Bury();
    }

    /// <summary>Hangs the object under another one (or takes it off the stage), keeping its local placement or its place in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = false)
    {
        if (parent == Parent)
            return;
        if (IsDestroyed)
            throw new InvalidOperationException($"{Name} is destroyed.");
        if (parent?.IsInside(this) == true)
            throw new InvalidOperationException($"{Name} can't hang below itself.");

        var (position, angles, scale) = keepWorld ? (Position, Angles, WorldScale) : default;
        var before = Parent;
        before?.Children.Items.Remove(this);
        Parent = parent;
        parent?.Children.Items.Add(this);
        ForgetCanvas();
        PlacementChanged();
        if (keepWorld)
            (Position, Angles, WorldScale) = (position, angles, scale);
        if (before != null)
            Box.NoteChildren(before);
        if (parent != null)
            Box.NoteChildren(parent);
        if (parent?._stage != _stage)
            MoveToStage(parent?._stage);
        else
            FollowActivity();
    }

    public override string ToString() => Name;

    internal void PutOn(Stage stage)
    {
        _stage = stage;
        FollowActivity();
    }

    internal void Bury()
    {
        if (IsDestroyed)
            return;
        for (int i = Children.Count - 1; i >= 0; i--)
            Children.Items[i].Bury();
        IsDestroyed = IsDoomed = true;
        for (int i = _components.Count - 1; i >= 0; i--)
            _components[i].Bury();
        IsActiveInScene = false;
        if (Parent == null)
            return;
        Parent.Children.Items.Remove(this);
        if (!Parent.IsDoomed)
            Box.NoteChildren(Parent);
        Parent = null;
    }

    private void MoveToStage(Stage? stage)
    {
        if (stage == null)
            FollowActivity(isLeaving: true);
        SetStage(stage);
        if (stage != null)
            FollowActivity();
    }

    private void SetStage(Stage? stage)
    {
        _stage = stage;
        foreach (var child in Children)
            child.SetStage(stage);
    }

    /// <summary>
    /// First all objects below learn whether they are active, then the components are told. So a callback may
    /// switch, move or destroy anything: each component compares with how things are when its turn comes.
    /// </summary>
    private void FollowActivity(bool isLeaving = false)
    {
        if (_stage == null)
            return;
        var changed = _stage.BorrowList();
        CollectChanges(!isLeaving && (Parent == null || Parent.IsActiveInScene), changed);
        foreach (var item in changed)
            for (int i = 0; i < item._components.Count; i++)
                item._components[i].EnsureCreated();
        foreach (var item in changed)
            for (int i = 0; i < item._components.Count; i++)
                item._components[i].Follow();
        _stage.ReturnList(changed);
    }

    private void CollectChanges(bool isParentActive, List<SceneObject> changed)
    {
        bool active = _active && isParentActive;
        if (active == IsActiveInScene)
            return;
        IsActiveInScene = active;
        changed.Add(this);
        foreach (var child in Children)
            child.CollectChanges(active, changed);
    }
}
