using System.Numerics;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.DevConsole;
using Logic.Persistence;

namespace Client.Popups;

/// <summary>Plays the interface with a game controller: moves the selection, presses what is selected, and never loses it.</summary>
public sealed class ControllerNavigator : Component
{
    /// <summary>Of a list, so much is seen beyond the selection that there is a next row to go to.</summary>
    private const float ListMargin = 48;

    private const float ScrollSpeed = 900;

    /// <summary>What was selected last, on the screen itself and on each popup that lies above it.</summary>
    private readonly List<SceneObject?> _selected = [];

    /// <summary>Where the selection was last seen.</summary>
    private Vector2 _place;

    protected override void OnCreated()
    {
        InputModeManager.OnInputModeChanged += OnInputModeChanged;
        Platform.OpenDirectoryOverride = Popup.AskToOpenFolder;
    }

    protected override void OnDestroyed() => InputModeManager.OnInputModeChanged -= OnInputModeChanged;

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;
        KeepSelection();
        if (Popup.GetTopMostPopup() is { IsResting: true })
            return;
        if (ControllerInput.Step is { } direction && Stage.Selection.Move(direction, IsAllowed))
            ShowWhole(Stage.Selection.Current!);
        if (ControllerInput.Scroll != 0)
            Scroll(-ControllerInput.Scroll * ScrollSpeed * Time.UnscaledDelta);
        if (ControllerInput.WentDown(ControllerAction.Submit))
            Stage.Selection.Submit();
    }

    /// <summary>Again, because views may have hidden it in this frame.</summary>
    protected override void OnLateUpdate()
    {
        if (IsPlaying)
            KeepSelection();
    }

    private static bool IsPlaying => InputModeManager.IsControllerMode && !GameConsole.active;

    private static bool IsAllowed(SceneObject item) => !OpenPopups.AreAbove(item) && AutoclickerSelector.Allows(item);

    private static bool IsOpen(SceneObject? item) => Stops.IsOpen(item) && IsAllowed(item!);

    private void OnInputModeChanged(bool isController)
    {
        if (!isController)
        {
            // The return key presses what a popup proposes.
            if (Stage.Selection.Current == null)
                Stage.Selection.Select(Popup.GetTopMostPopup()?.FirstSelection);
            return;
        }
        var world = Stage.Pointer.World;
        _place = new Vector2(world.X, world.Y);
        if (FindUnderPointer() is { } item)
            Stage.Selection.Select(item);
    }

    private SceneObject? FindUnderPointer()
    {
        foreach (var hit in Stage.Pointer.FindAllAt(Stage.Pointer.Screen))
            for (var item = hit; item != null; item = item.Parent)
                if (IsOpen(item))
                    return item;
        return null;
    }

    /// <summary>A row is sold, a popup closes, a list scrolls: the player finds the selection where it was, or nearby.</summary>
    private void KeepSelection()
    {
        int layer = OpenPopups.Count;
        while (_selected.Count <= layer)
            _selected.Add(null);
        _selected.RemoveRange(layer + 1, _selected.Count - layer - 1);

        var now = Stage.Selection.Current;
        if (!IsOpen(now))
            Stage.Selection.Select(now = FindSubstitute(_selected[layer]));
        _selected[layer] = now;
        if (now != null)
            _place = MiddleOf(now);
    }

    private SceneObject? FindSubstitute(SceneObject? before)
    {
        if (IsOpen(before))
            return before;
        if (before == null && OpenPopups.Topmost is { } popup)
            return Stops.FindFirst(popup, IsAllowed);
        return Stops.FindNearest(Stage, _place, IsAllowed);
    }

    private static void ShowWhole(SceneObject item) => item.GetInParents<ScrollArea>()?.ScrollTo(item, ListMargin);

    /// <summary>The list that the selection stands in, or the first there is.</summary>
    private void Scroll(float way)
    {
        var list = Stage.Selection.Current?.GetInParents<ScrollArea>()
            ?? Stage.FindAll<ScrollArea>().Find(area => area.Range > 0 && !OpenPopups.AreAbove(area.Object));
        list?.Scrolled += way;
    }

    private static Vector2 MiddleOf(SceneObject item)
    {
        var area = Stops.AreaOf(item);
        return new Vector2(area.MidX, area.MidY);
    }
}
