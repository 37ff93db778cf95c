using System.Numerics;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.DevConsole;
using Logic.Machine;

namespace Client.Popups;

/// <summary>Plays the interface with a game controller: moves the selection, presses what is selected, and never loses it.</summary>
public sealed class ControllerNavigator : Component
{
    /// <summary>How much of a list is seen beyond the selection, to show that there is a next row to go to.</summary>
    private const float ListMargin = 48;

    private const float ScrollSpeed = 900, ScrollStep = 60;

    /// <summary>What was selected last and where it stood, on the screen itself and on each popup that lies above it.</summary>
    private readonly List<(SceneObject? Item, Vector2 Place)> _selected = [];

    private SceneObject? _shown;

    /// <summary>The player could not know what the selection would be, so the press that brought it only shows it.</summary>
    private bool _isNews;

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
        bool isNews = _isNews;
        _isNews = false;
        if (isNews || Popup.GetTopMostPopup() is { IsResting: true })
            return;
        // What is only there to be read has nothing to select, and scrolls.
        if (ControllerInput.Step is { } direction && !Stage.Selection.Move(direction, IsInReach) && direction is (Direction.Up or Direction.Down))
            Scroll(direction == Direction.Down ? ScrollStep : -ScrollStep);
        if (ControllerInput.Scroll != 0)
            Scroll(-ControllerInput.Scroll * ScrollSpeed * Time.UnscaledDelta);
        if (ControllerInput.WentDown(ControllerAction.Submit))
            Stage.Selection.Submit();
    }

    /// <summary>Looks after the selection once more, because views may have hidden it in this frame.</summary>
    protected override void OnLateUpdate()
    {
        if (IsPlaying)
            KeepSelection();
    }

    private static bool IsPlaying => InputModeManager.IsControllerMode && !GameConsole.active;

    /// <summary>The cross of a popup has a button of its own.</summary>
    private static bool IsAllowed(SceneObject item) =>
        !OpenPopups.AreAbove(item) && AutoclickerSelector.Allows(item) && item.Get<PopupButton>() == null;

    /// <summary>Who holds the stick to get through a list stops at its end.</summary>
    private bool IsInReach(SceneObject item) =>
        IsAllowed(item)
            && (!ControllerInput.IsStepRepeated
                || Stage.Selection.Current?.GetInParents<ScrollArea>() is not { } list || item.GetInParents<ScrollArea>() == list);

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
        var before = IsOpen(Stage.Selection.Current) ? Stage.Selection.Current : null;
        // Who has just typed goes on from there.
        if (before?.Get<TextField>() != null)
            return;
        if ((FindUnderPointer() ?? before) is { } known)
        {
            Stage.Selection.Select(known);
            return;
        }
        // A mouse that has not been seen yet says nothing: then the selection begins in the middle.
        var (width, height) = Stage.Device.PixelSize;
        bool isOnScreen = Stage.Pointer.Screen is { X: >= 0, Y: >= 0 } place && place.X <= width && place.Y <= height;
        var world = Stage.Pointer.World;
        Stage.Selection.Select(isOnScreen ? Stops.FindNearest(Stage, new(world.X, world.Y), IsAllowed) : FindSubstitute(null, Vector2.Zero));
        _isNews = true;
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
        KeepLayers();
        var now = Stage.Selection.Current;
        if (!IsOpen(now))
            Stage.Selection.Select(now = FindSubstitute(_selected[^1].Item, _selected[^1].Place));
        if (now == null)
            return;
        if (ControllerInput.Scroll != 0)
            Stage.Selection.Select(now = StayInList(now));
        _selected[^1] = (now, MiddleOf(now));
        // A list that the player scrolls must not be drawn back to the selection.
        if (now != _shown && ControllerInput.Scroll == 0)
            now.GetInParents<ScrollArea>()?.ScrollTo(now, ListMargin);
        _shown = now;
    }

    /// <summary>What the player scrolls out of view hands the selection on.</summary>
    private SceneObject StayInList(SceneObject item)
    {
        if (item.GetInParents<ScrollArea>()?.Object is not { } list || IsSeen(item))
            return item;
        return Stops.FindNearest(Stage, MiddleOf(item), other => other.IsInside(list) && IsSeen(other) && IsAllowed(other)) ?? item;

        bool IsSeen(SceneObject other)
        {
            var middle = MiddleOf(other);
            return Stops.AreaOf(list).Contains(middle.X, middle.Y);
        }
    }

    private void KeepLayers()
    {
        int count = OpenPopups.Count + 1;
        while (_selected.Count < count)
            _selected.Add(default);
        _selected.RemoveRange(count, _selected.Count - count);
    }

    private SceneObject? FindSubstitute(SceneObject? before, Vector2 place)
    {
        if (IsOpen(before))
            return before;
        if (OpenPopups.Topmost is { } popup)
        {
            var first = Stops.FindFirst(popup, item => IsAllowed(item) && item.Get<UIEventHandler>() is not { IsOnlyRead: true }) ?? Stops.FindFirst(popup, IsAllowed);
            if (first == null)
                return popup.Get<PopupView>()?.CloseButton.Object;
            if (before == null)
                return first;
        }
        return FindNearby(before, place);
    }

    /// <summary>Finds something in the same row first, then in the same panel, then anywhere.</summary>
    private SceneObject? FindNearby(SceneObject? before, Vector2 place)
    {
        for (var around = before?.Parent; around != null; around = around.Parent)
            if (Stops.FindNearest(Stage, place, item => item.IsInside(around) && IsAllowed(item)) is { } item)
                return item;
        return Stops.FindNearest(Stage, place, IsAllowed);
    }

    /// <summary>Scrolls the list that the selection stands in, or the first there is.</summary>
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
