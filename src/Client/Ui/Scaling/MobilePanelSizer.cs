using System.Numerics;
using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

/// <summary>Phone layout: slides the tab panel in from below, and lifts the battlefield above it.</summary>
public sealed class MobilePanelSizer : Component
{
    private const float TWEEN_TIME = 0.25f;
    private const float WORLD_ELEVATED_OFFSET = 1;

    /// <summary>So much of its size keeps what has less room above the open panel.</summary>
    private const float SizeAbovePanel = 0.78f;

    /// <summary>Height of the parent over that of what stays free above the panel.</summary>
    private const float FreePart = 1.7f;

    private readonly List<(SceneObject Element, Vector3 Start)> _lifted = [];
    private float _usualSize;
    private Tweens _tweens = null!;
    private bool panelOpen;
    private bool? panelVisible;
    private uint panelTweenId;
    private uint elementsTweenId;
    private float expandedYPosition;
    private float collapsedYPosition;
    private float panelScaledDistance;
    private float elementsScaledDistance;
    private Vector2 parentSizeDelta;
    private Vector3 displayPosition;

    /// <summary>Elements that are shown only while a panel is open.</summary>
    public SceneObject[] panelElements = [];

    /// <summary>Elements that are lifted while a panel is open.</summary>
    public SceneObject[] worldElements = [];
    public SceneObject[] uiElements = [];

    /// <summary>The monster, which gets smaller while a panel is open, so that it stays below its counters.</summary>
    public SceneObject? shrunkElement;

    protected override void OnStarted()
    {
        foreach (var element in worldElements.Concat(uiElements))
            _lifted.Add((element, element.Position));
        _usualSize = shrunkElement?.Scale ?? 1;
        displayPosition = Object.LocalPosition;
        _tweens = Object.Add<Tweens>();
        UIEvents.UIPanelSelected += ShowPanel;
        UIEvents.UIPanelClosed += ClosePanel;
        ApplyVisibility();
        UpdateSize();
    }

    /// <summary>A raid hides the panel while it slides, and takes place where the battlefield usually is.</summary>
    protected override void OnDisabled()
    {
        if (elementsScaledDistance == 0 || panelOpen)
            return;
        _tweens.KillTweenWithId(elementsTweenId, false, false);
        PlaceElements(0);
    }

    protected override void OnDestroyed()
    {
        UIEvents.UIPanelSelected -= ShowPanel;
        UIEvents.UIPanelClosed -= ClosePanel;
    }

    protected override void OnUpdate()
    {
        if (Vector2.DistanceSquared(Object.Parent!.Box.Size, parentSizeDelta) >= 1e-10f)
            UpdateSize();
    }

    private void UpdateSize()
    {
        parentSizeDelta = Object.Parent!.Box.Size;
        float height = parentSizeDelta.Y;
        float panelHeight = height - height / FreePart;
        collapsedYPosition = -height / 2;
        expandedYPosition = collapsedYPosition + panelHeight;
        EngineFuncs.SetHeight(Object, panelHeight);
        PlacePanel();
    }

    private void ShowPanel(int panelId)
    {
        if (!panelOpen)
            TweenElements(1);
        panelOpen = true;
        panelScaledDistance = 0;
        ApplyVisibility(); // At once, so that the panel is filled before it is drawn.
        TweenPanel(1);
    }

    private void ClosePanel()
    {
        if (panelOpen)
            TweenElements(0);
        panelOpen = false;
        if (panelScaledDistance > 0)
            TweenPanel(0);
        else
            PlacePanel();
    }

    private void TweenPanel(float goal) => Slide(ref panelTweenId, panelScaledDistance, goal, distance =>
    {
        panelScaledDistance = distance;
        PlacePanel();
    });

    private void TweenElements(float goal) => Slide(ref elementsTweenId, elementsScaledDistance, goal, PlaceElements);

    private void PlaceElements(float distance)
    {
        elementsScaledDistance = distance;
        var lift = new Vector3(0, distance * WORLD_ELEVATED_OFFSET, 0);
        foreach (var (element, start) in _lifted)
            element.Position = start + lift;
        shrunkElement?.Scale = _usualSize * (1 + distance * (SizeAbovePanel - 1));
    }

    private void Slide(ref uint tweenId, float from, float to, Action<float> apply)
    {
        _tweens.KillTweenWithId(tweenId, false, false);
        tweenId = _tweens.ToFloat(from, to, TWEEN_TIME * Math.Abs(to - from), apply).id;
    }

    private void PlacePanel()
    {
        float open = panelOpen ? panelScaledDistance : 0;
        Object.LocalPosition = displayPosition with { Y = collapsedYPosition + (expandedYPosition - collapsedYPosition) * open };
        ApplyVisibility();
    }

    private void ApplyVisibility()
    {
        if (panelVisible == panelOpen)
            return;
        panelVisible = panelOpen;
        foreach (var element in panelElements)
            element.Active = panelOpen;
    }
}
