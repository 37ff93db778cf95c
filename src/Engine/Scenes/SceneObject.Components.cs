using Engine.Layout;
using Engine.Widgets;

namespace Engine.Scenes;

public sealed partial class SceneObject
{
    internal List<Component> ComponentList => _components;

    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        _components.Add(component);
        OnSwitched(component);
        if (_stage == null || !IsActiveInScene)
            return component;
        component.EnsureCreated();
        component.Follow();
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of a kind on this object: a class or an interface.</summary>
    public T? Get<T>() where T : class
    {
        for (int i = 0; i < _components.Count; i++)
            if (_components[i] is T found)
                return found;
        return null;
    }

    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}.");

    /// <summary>The first of a kind on this object or below, in the order of the tree.</summary>
    public T? GetInChildren<T>(bool withInactive = false) where T : class
    {
        if (!withInactive && !IsActiveHere)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Children)
            if (child.GetInChildren<T>(withInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All of a kind on this object and below, in the order of the tree.</summary>
    public List<T> GetAllInChildren<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, withInactive);
        return found;
    }

    /// <summary>The nearest of a kind on this object or its parents.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var item = this; item != null; item = item.Parent)
            if (item.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first child, at any depth, with this name; active or not.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in Children)
        {
            if (child.Name == name)
                return child;
            if (child.Find(name) is { } found)
                return found;
        }
        return null;
    }

    internal SceneObject? FindActive(string name)
    {
        foreach (var child in Children)
        {
            if (!child._active)
                continue;
            if (child.Name == name)
                return child;
            if (child.FindActive(name) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Active in the scene, or switched on while it is still being built.</summary>
    private bool IsActiveHere => IsOnStage ? IsActiveInScene : _active;

    private void Collect<T>(List<T> found, bool withInactive) where T : class
    {
        if (!withInactive && !IsActiveHere)
            return;
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        foreach (var child in Children)
            child.Collect(found, withInactive);
    }

    internal void Remove(Component component)
    {
        _components.Remove(component);
        OnSwitched(component);
    }

    /// <summary>Looks or layout may differ now that a component came, went or was switched.</summary>
    internal void OnSwitched(Component component)
    {
        if (component is Canvas)
            ForgetCanvas();
        if (component is Graphic or LayoutGroup or Canvas)
            Box.Invalidate();
    }
}
