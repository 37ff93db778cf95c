using System.Collections;

namespace Engine.Scenes;

/// <summary>The children of an object in their order, which is also the order of layout and drawing.</summary>
public sealed class ChildList : IReadOnlyList<SceneObject>
{
    readonly SceneObject _owner;
    internal readonly List<SceneObject> Items = [];

    internal ChildList(SceneObject owner) => _owner = owner;

    public int Count => Items.Count;
    public SceneObject this[int index] => Items[index];

    public void Add(SceneObject child) => child.SetParent(_owner);

    public void Add(IEnumerable<SceneObject> children)
    {
        foreach (var child in children) Add(child);
    }

    public List<SceneObject>.Enumerator GetEnumerator() => Items.GetEnumerator();
    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
