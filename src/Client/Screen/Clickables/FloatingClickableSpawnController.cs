using System.Numerics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>Lets the floater drift over the field, from right to left, for as long as the rules let it live.</summary>
public sealed class FloatingClickableSpawnController : Component
{
    private Vector3 _start;
    private Vector3 _stop;

    /// <summary>The floater bobs around this height.</summary>
    private Vector3 _middle;
    private bool _floaterActive;
    private SceneObject? _previousSelection;

    /// <summary>The floater's way leads from the right edge of this box to the left one.</summary>
    public SceneObject rectTransform = null!;
    public SceneObject floater = null!;

    /// <summary>Names the button of a game controller that catches the floater.</summary>
    public SceneObject? glyphWrapper;

    public static FloatingClickableSpawnController? Instance { get; private set; }

    /// <summary>For game controllers: the floater is selected until it is gone.</summary>
    public void SaveAndSelect()
    {
        _previousSelection = Stage.Selection.Current;
        Stage.Selection.Select(floater);
    }

    public void RestorePreviousSelection()
    {
        if (Stage.Selection.Current == floater)
            RestorePreviousSelectionForced();
        _previousSelection = null;
    }

    public void RestorePreviousSelectionForced()
    {
        bool isValid = _previousSelection is { IsActiveInScene: true } item && item.Get<Selectable>() is { IsInteractable: true };
        Stage.Selection.Select(isValid ? _previousSelection : null);
        _previousSelection = null;
    }

    protected override void OnCreated()
    {
        if (Instance.Exists())
            Destroy();
        else
            Instance = this;
    }

    protected override void OnStarted()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rectTransform.Box.GetWorldCorners(corners);
        (_start, _stop) = (corners[2], corners[1]);
        _middle = floater.Position;
        ToggleFloater(false);
        ClickableEvents.FloaterSpawned += OnSpawned;
        ClickableEvents.FloaterRemoved += OnRemoved;
    }

    protected override void OnUpdate()
    {
        if (_floaterActive)
            Move();
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
        ClickableEvents.FloaterSpawned -= OnSpawned;
        ClickableEvents.FloaterRemoved -= OnRemoved;
    }

    private void OnSpawned()
    {
        ToggleFloater(true);
        Move();
    }

    private void OnRemoved()
    {
        RestorePreviousSelection();
        ToggleFloater(false);
    }

    private void ToggleFloater(bool isShown)
    {
        _floaterActive = floater.Active = isShown;
        glyphWrapper?.Active = isShown;
    }

    private void Move()
    {
        float progress = Controllers.clickablesController.GetFloaterProgress();
        floater.Position = _middle with { X = _start.X + progress * (_stop.X - _start.X) };
    }
}
