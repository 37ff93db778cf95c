using Engine.Scenes;

namespace Client.Screen;

/// <summary>A monster, hero row or skill button that can hold autoclickers. Nothing shows them yet.</summary>
public sealed class AutoclickTarget : Component
{
    public System.Numerics.Vector3 offset;
    public bool isTargetForHero;
    public bool isTargetForMonster;

    public bool HasAutoclicker() => false;
    public AutoclickTarget SetHolder(SceneObject holder) => this;
    public AutoclickTarget SetAddCallback(Action? callback) => this;
    public AutoclickTarget SetRemoveCallback(Action? callback) => this;
    public AutoclickTarget ShowAutoclicker(long count) => this;
    public AutoclickTarget SetStackCount(uint amount) => this;
    public AutoclickTarget RemoveAutoclicker(bool invokeCallback) => this;
    public void ToggleAutoclicker(bool on) { }
}
