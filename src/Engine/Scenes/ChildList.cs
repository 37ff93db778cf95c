using System.Collections;

namespace Engine.Scenes;

/// <summary>The children of an object in their order, which is also the order of layout and drawing.</summary>
public sealed class ChildList : IReadOnlyList<SceneObject>
{
    private readonly SceneObject _owner;
    internal readonly List<SceneObject> Items = [];

    internal ChildList(SceneObject owner) => _owner = owner;

    public int Count => Items.Count;
    public SceneObject this[int index] => Items[index];

    public void Add(SceneObject child) => child.SetParent(_owner);

    public List<SceneObject>.Enumerator GetEnumerator() => Items.GetEnumerator();
    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

public static class ChildListExtensions
{
    /// <summary>Lets a whole sequence stand among the children of an object initialiser.</summary>
    public static void Add(this ChildList list, IEnumerable<SceneObject> children)
    {
        foreach (var child in children)
            list.Add(child);
    }
}
