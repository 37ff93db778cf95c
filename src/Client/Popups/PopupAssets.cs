using System.Numerics;
using Client.Ui;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.DevConsole;
using Logic.Gameplay;

namespace Client.Popups;

/// <summary>Where the popups of a scene hang. Of all keys only those that move through the topmost popup count meanwhile.</summary>
public sealed partial class PopupAssets : Component
{
    private readonly Vector3[] _corners = new Vector3[4];
    private SceneObject? _tabbed, _ringed;
    private float _pulse;

    /// <summary>Off where nobody must be disturbed, as on the start screen.</summary>
    public bool allowPrompts = true;

    public Tweens tweens = null!;

    public Veil veil = null!;

    /// <summary>Goes around what the keys have chosen.</summary>
    public SceneObject selectionRing = null!;

    /// <summary>Stands at a corner of the ring and names the button that presses what is inside.</summary>
    public SceneObject submitGlyph = null!;

    protected override void OnCreated() => Popup.Init(this);

    protected override void OnUpdate()
    {
        if (Game.Instance.started)
            Popup.ShowAscensionItems();
        Popup.ShowNextWaiting(Time.UnscaledDelta);
        if (GameConsole.active || Popup.GetTopMostPopup() is not { IsResting: false } popup)
            return;
        // A click beside a message takes the selection away, but not the return key. Who leaves a line to type into has left it.
        if (Stage.Selection.Current == null && popup.FirstSelection?.Get<TextField>() == null)
            popup.SelectFirst();
        TakeKeys(popup);
    }

    protected override void OnLateUpdate() => DrawRing();

    private void TakeKeys(PopupView popup)
    {
        if (Stage.Keyboard.WentDown(Key.Escape) || ControllerInput.WentDown(ControllerAction.Cancel))
            popup.Escape();
        else if (Stage.Keyboard.WentDown(Key.Tab))
            SelectNext(popup, Stage.Keyboard.IsShiftHeld ? -1 : 1);
    }

    /// <summary>Selects in the order of reading, and around at the end.</summary>
    private void SelectNext(PopupView popup, int step)
    {
        var stops = popup.ContentHolder.GetAllInChildren<Selectable>().FindAll(stop => stop is { IsInteractable: true, Navigation: not Navigation.None });
        if (stops.Count == 0)
            return;
        int at = stops.FindIndex(stop => stop.Object == Stage.Selection.Current);
        int next = at < 0 ? (step > 0 ? 0 : stops.Count - 1) : (at + step + stops.Count) % stops.Count;
        Stage.Selection.Select(stops[next].Object);
        _tabbed = stops[next].Object;
    }

    /// <summary>
    /// A game controller brings the ring everywhere. Otherwise only the tab key does, and any other selection ends it.
    /// </summary>
    private void DrawRing()
    {
        var selected = Stage.Selection.Current;
        if (_tabbed != selected)
            _tabbed = null;
        var item = InputModeManager.IsControllerMode ? selected : _tabbed;
        if (item != _ringed)
            _pulse = 0;
        _ringed = item;
        selectionRing.Active = item != null;
        if (item == null)
            return;
        item.Box.GetWorldCorners(_corners);
        selectionRing.Position = (_corners[0] + _corners[2]) / 2;
        var size = new Vector2(_corners[2].X - _corners[0].X, _corners[2].Y - _corners[0].Y) * Camera.PixelsPerUnit;
        selectionRing.Box.Size = size + new Vector2(SelectionRing.Width + GetPulse()) * 2;
        submitGlyph.Active = item.Get<TextField>() == null && item.Get<UIEventHandler>() is not { IsOnlyRead: true };
        PlaceGlyph();
    }

    /// <summary>The glyph stands at the ring's lower right corner, or where the window doesn't cut it.</summary>
    private void PlaceGlyph()
    {
        const float Aside = 10, Room = 0.25f;
        var edge = Stage.Camera.CanvasSize / Camera.PixelsPerUnit / 2;
        bool isLeft = _corners[2].X + Room > edge.X, isAbove = _corners[0].Y - Room < -edge.Y;
        var box = submitGlyph.Box;
        box.Anchors = isLeft ? isAbove ? Anchors.TopLeft : Anchors.BottomLeft : isAbove ? Anchors.TopRight : Anchors.BottomRight;
        box.Offset = new(isLeft ? -Aside : Aside, isAbove ? Aside : -Aside);
    }

    /// <summary>The ring breathes, and deeply at first, so that the eye finds where the selection has gone.</summary>
    private float GetPulse()
    {
        if (!InputModeManager.IsControllerMode)
            return 0;
        _pulse += Time.UnscaledDelta;
        return (1 - MathF.Cos(_pulse * MathF.Tau)) * (1 + 2 * MathF.Max(0, 1 - _pulse));
    }
}
