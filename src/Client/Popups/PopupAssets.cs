using System.Numerics;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.DevConsole;
using Logic.Gameplay;

namespace Client.Popups;

/// <summary>Where the popups of a scene hang. Of all keys only those that move through the topmost popup count meanwhile.</summary>
public sealed partial class PopupAssets : Component
{
    private readonly Vector3[] _corners = new Vector3[4];
    private SceneObject? _ringed;

    /// <summary>Off where nobody must be disturbed, as on the start screen.</summary>
    public bool allowPrompts = true;

    public Tweens tweens = null!;

    /// <summary>Dims all that lies behind the topmost popup and takes every press beside it.</summary>
    public SceneObject overlay = null!;

    /// <summary>Goes around what the keys have chosen.</summary>
    public SceneObject selectionRing = null!;

    protected override void OnCreated() => Popup.Init(this);

    protected override void OnUpdate()
    {
        if (Game.Instance.started)
            Popup.ShowAscensionItems();
        if (!GameConsole.active && Popup.GetTopMostPopup() is { IsResting: false } popup)
            TakeKeys(popup);
    }

    protected override void OnLateUpdate() => DrawRing();

    private void TakeKeys(PopupView popup)
    {
        if (Stage.Keyboard.WentDown(Key.Escape))
            popup.Escape();
        else if (Stage.Keyboard.WentDown(Key.Tab))
            SelectNext(popup, Stage.Keyboard.IsShiftHeld ? -1 : 1);
    }

    /// <summary>In the order of reading, and around at the end.</summary>
    private void SelectNext(PopupView popup, int step)
    {
        var stops = popup.ContentHolder.GetAllInChildren<Selectable>().FindAll(stop => stop is { IsInteractable: true, Navigation: not Navigation.None });
        if (stops.Count == 0)
            return;
        int at = stops.FindIndex(stop => stop.Object == Stage.Selection.Current);
        int next = at < 0 ? (step > 0 ? 0 : stops.Count - 1) : (at + step + stops.Count) % stops.Count;
        Stage.Selection.Select(stops[next].Object);
        _ringed = stops[next].Object;
    }

    /// <summary>Only the tab key brings it, and any other selection ends it.</summary>
    private void DrawRing()
    {
        if (_ringed != null && _ringed != Stage.Selection.Current)
            _ringed = null;
        selectionRing.Active = _ringed != null;
        if (_ringed is not { } item)
            return;
        item.Box.GetWorldCorners(_corners);
        selectionRing.Position = (_corners[0] + _corners[2]) / 2;
        selectionRing.Box.Size = item.Box.Size + new Vector2(SelectionRing.Width, SelectionRing.Width) * 2;
    }
}
