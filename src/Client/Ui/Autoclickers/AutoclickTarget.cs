using Engine.Scenes;

namespace Client.Ui;

/// <summary>A monster, hero row or skill button that can hold autoclickers. Nothing shows them yet.</summary>
public sealed class AutoclickTarget : Component
{
    public System.Numerics.Vector3 offset;
    public bool processMouseEvents = true;
    public bool isTargetForHero;
    public bool isTargetForMonster;

    private Action? _addCallback;
    private Action? _removeCallback;

    public bool HasAutoclicker { get; private set; }

    public AutoclickTarget SetHolder(SceneObject holder) => this;

    public AutoclickTarget SetAddCallback(Action? callback)
    {
        _addCallback = callback;
        return this;
    }

    public AutoclickTarget SetRemoveCallback(Action? callback)
    {
        _removeCallback = callback;
        return this;
    }

    public void AddAutoclicker() => _addCallback?.Invoke();

    public AutoclickTarget ShowAutoclicker(long count)
    {
        HasAutoclicker = true;
        return this;
    }

    public AutoclickTarget SetStackCount(uint amount) => this;

    /// <param name="invokeCallback">Whether the game takes it off as well.</param>
    public AutoclickTarget RemoveAutoclicker(bool invokeCallback)
    {
        if (!HasAutoclicker)
            return this;
        HasAutoclicker = false;
        if (invokeCallback)
            _removeCallback?.Invoke();
        return this;
    }

    public void ToggleAutoclicker(bool on) { }
}
