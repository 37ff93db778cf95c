namespace Engine.Scenes;

/// <summary>The scenes that the game knows, and which of them are open. Opening and closing take effect before the next frame.</summary>
public sealed class SceneList
{
    private readonly Stage _stage;
    private readonly List<(string Name, Func<SceneObject> Build)> _known = [];
    private readonly List<SceneObject> _open = [];

    internal SceneList(Stage stage) => _stage = stage;

    /// <summary>Raised with the scene's name once all its objects stand on the stage.</summary>
    public event Action<string>? Opened;

    /// <summary>The name of the scene opened first of those still open; empty before the first.</summary>
    public string ActiveName => _open.Count > 0 ? _open[0].Name : "";

    public IReadOnlyList<SceneObject> Open => _open;

    /// <summary>The names of all scenes that were registered, in their order.</summary>
    public IEnumerable<string> Names => _known.Select(scene => scene.Name);

    /// <summary>Makes a scene known. Its number is the count of those registered before.</summary>
    public void Register(string name, Func<SceneObject> build) => _known.Add((name, build));

    /// <summary>Shows a scene instead of the open ones, or beside them.</summary>
    public void Load(string name, bool beside = false)
    {
        int index = _known.FindIndex(scene => scene.Name == name);
        if (index < 0)
            throw new ArgumentException($"No scene is called {name}.");
        Load(index, beside);
    }

    public void Load(int index, bool beside = false)
    {
        var (name, build) = _known[index];
        _stage.Tasks.NextFrame(() =>
        {
            if (!beside)
                CloseAll();
            var root = build();
            root.Name = name;
            _open.Add(root);
            _stage.Add(root);
            Opened?.Invoke(name);
        });
    }

    public void Unload(string name) => _stage.Tasks.NextFrame(() =>
    {
        if (_open.Find(scene => scene.Name == name) is not { } root)
            return;
        _open.Remove(root);
        root.Bury();
    });

    /// <summary>Moves an object out of its scene, so that it survives when the scene closes.</summary>
    public void Keep(SceneObject item) => item.SetParent(_stage.Root, keepWorld: true);

    private void CloseAll()
    {
        foreach (var root in _open.ToArray())
            root.Bury();
        _open.Clear();
    }
}
