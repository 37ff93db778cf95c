using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;

namespace Client.Ui;

/// <summary>
/// A monster, hero row or skill button that can hold autoclickers, and the figure that shows them. Whoever owns it places
/// and removes them in the game: <see cref="SetAddCallback"/>, <see cref="SetRemoveCallback"/>.
/// </summary>
public sealed class AutoclickTarget : Component
{
    private Action? _addCallback;
    private Action? _removeCallback;
    private SceneObject? _holder;

    public Autoclicker? autoclicker { get; private set; }

    /// <summary>Whether autoclickers can be dropped on this target.</summary>
    public bool processMouseEvents = true;
    public bool isTargetForHero;
    public bool isTargetForMonster;

    /// <summary>Where the figure stands, from the middle of the holder.</summary>
    public Vector3 offset;

    public bool HasAutoclicker => autoclicker != null;

    /// <param name="holder">Where the figure stands; on the target itself when left out.</param>
    public AutoclickTarget SetHolder(SceneObject holder)
    {
        _holder = holder;
        return this;
    }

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

    /// <returns>Whether the drop was for this target.</returns>
    public bool HandleDrop()
    {
        if (processMouseEvents)
            AutoclickerDragEvents.DropAutoclicker(this);
        return processMouseEvents;
    }

    public void AddAutoclicker() => _addCallback?.Invoke();

    public AutoclickTarget ShowAutoclicker(long count)
    {
        autoclicker ??= TakeAutoclicker();
        autoclicker.SetAmount(count);
        return this;
    }

    public AutoclickTarget SetStackCount(uint amount)
    {
        autoclicker?.SetAmount(amount);
        return this;
    }

    /// <param name="invokeCallback">Whether the game takes it off as well.</param>
    public AutoclickTarget RemoveAutoclicker(bool invokeCallback)
    {
        if (!HasAutoclicker)
            return this;
        StowAutoclicker();
        if (invokeCallback)
            _removeCallback?.Invoke();
        return this;
    }

    public void ToggleAutoclicker(bool on) => autoclicker?.Object.Active = on;

    protected override void OnStarted() => Controllers.AddInitListener(StowAutoclicker, invokeIfAlreadyInitialized: true);
    protected override void OnDestroyed() => Controllers.RemoveInitListener(StowAutoclicker);

    private Autoclicker TakeAutoclicker()
    {
        var figure = AutoclickerAssets.AddAutoZararid(_holder ?? Object, Controllers.autoClickController.GetCurrentAutoclickerSkinId());
        // The figure stays bright when its panel is dimmed.
        figure.GetOrAdd<Group>().IgnoresParents = true;
        figure.LocalPosition += new Vector3(offset.X, offset.Y, 0);
        var taken = figure.Require<Autoclicker>();
        taken.SetRemoveCallback(() => RemoveAutoclicker(invokeCallback: true));
        if (isTargetForHero)
            taken.MarkAsTargetingHero();
        else if (isTargetForMonster)
            taken.MarkAsTargetingMonster();
        return taken;
    }

    private void StowAutoclicker()
    {
        // Only what shows can be stowed.
        ToggleAutoclicker(true);
        autoclicker?.Stow();
        autoclicker = null;
    }
}
