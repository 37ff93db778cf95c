using System.Numerics;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>
/// Keeps objects that come and go by the dozen, such as flying numbers and coins. None is destroyed before
/// <see cref="Dispose"/>; what is stowed is handed out again, the last first.
/// </summary>
/// <param name="cacheParent">Holds the stowed instances; without it they hang at the top of the stage.</param>
/// <param name="template">Builds a new instance.</param>
public sealed class PrefabCache<T>(SceneObject? cacheParent, Func<T> template) : IDisposable where T : Component
{
    private readonly List<T> _all = [];
    private readonly Stack<T> _cache = [];
    private Action<T>? _onPrefabInstantiated;

    /// <summary>Gets each instance just before it is stowed.</summary>
    public Action<T>? OnStow { get; set; }

    public int activeCount => _all.Count - _cache.Count;
    public int inactiveCount => _cache.Count;

    /// <param name="onPrefabInstantiated">Gets each new instance, but none that is handed out again.</param>
    public void SetPrefabInstantiationFunc(Action<T> onPrefabInstantiated) => _onPrefabInstantiated = onPrefabInstantiated;

    /// <summary>An instance that was stowed keeps its place in the world: put it where it belongs.</summary>
    public T Get(SceneObject parent)
    {
        if (_cache.TryPop(out var stowed))
        {
            stowed.Object.Active = true;
            stowed.Object.SetParent(parent, keepWorld: true);
            return stowed;
        }
        var made = template();
        parent.Children.Add(made.Object);
        _onPrefabInstantiated?.Invoke(made);
        _all.Add(made);
        return made;
    }

    /// <summary>Does nothing with an instance that is inactive already.</summary>
    public void Stow(T instance)
    {
        var item = instance.Object;
        if (!item.Active)
            return;
        OnStow?.Invoke(instance);
        item.SetParent(cacheParent ?? item.Stage.Root, keepWorld: true);
        item.LocalPosition = Vector3.Zero;
        item.Active = false;
        _cache.Push(instance);
    }

    public void StowAll()
    {
        for (int i = _all.Count - 1; i >= 0; i--)
            Stow(_all[i]);
    }

    /// <summary>Adds the instances that are handed out, the oldest first.</summary>
    public void GetActiveInstances(List<T> instances)
    {
        foreach (var instance in _all)
            if (instance.Object.Active)
                instances.Add(instance);
    }

    public void Dispose()
    {
        foreach (var instance in _all)
            instance.Object.Destroy();
        _all.Clear();
        _cache.Clear();
    }
}
