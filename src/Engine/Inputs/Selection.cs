using Engine.Scenes;
using Engine.Widgets;

namespace Engine.Inputs;

/// <summary>The one selected object: it gets typed text and the confirm key, and is where a controller's stick starts from.</summary>
public sealed class Selection
{
    private readonly Stage _stage;
    private SceneObject? _current;

    internal Selection(Stage stage) => _stage = stage;

    public SceneObject? Current => _current is { IsActiveInScene: true } ? _current : null;

    /// <summary>
    /// Was open in an input method when its field was left, and stays there. Some input methods settle it only then, and would
    /// bring it again, into the next field.
    /// </summary>
    internal string Kept { get; set; } = "";

    /// <summary>Also true while the object is being hidden.</summary>
    internal bool IsSelected(SceneObject item) => _current == item;

    public void Select(SceneObject? item)
    {
        if (item == _current)
            return;
        var before = _current;
        _current = item;
        // Also when it is being destroyed: a text field lets the keyboard go.
        if (before != null)
            Tell<ISelectionTarget>(before, static target => target.Deselected());
        if (item != null && _current == item)
            Tell<ISelectionTarget>(item, static target => target.Selected());
    }

    /// <summary>Confirms the selected object, like the Return key.</summary>
    public void Submit()
    {
        if (Current is { } item)
            Tell<ISubmitTarget>(item, static target => target.Submitted());
    }

    /// <summary>Goes to the selected object's neighbour. False when there is none.</summary>
    /// <param name="isAllowed">Leaves some neighbours out.</param>
    public bool Move(Direction direction, Predicate<SceneObject>? isAllowed = null)
    {
        if (Current is not { } from || Stops.FindNext(from, direction, isAllowed) is not { } next)
            return false;
        Select(next);
        return true;
    }

    /// <summary>A press selects the nearest thing that can be selected, or nothing.</summary>
    internal void SelectFrom(SceneObject? hit)
    {
        var selectable = hit?.GetInParents<Selectable>();
        Select(selectable is { Navigation: not Navigation.None, IsInteractable: true } ? selectable.Object : null);
    }

    internal void Take(in InputEvent happened)
    {
        if (happened.Kind is not (InputKind.KeyPressed or InputKind.TextTyped or InputKind.TextComposing))
            return;
        if (IsKept(happened) || Current is not { } item)
            return;
        if (item.Get<ITextTarget>() is { } text)
        {
            try
            {
                if (text.TakeText(happened))
                    return;
            }
            catch (Exception failure)
            {
                _stage.Report($"{item.Path} failed to take text.", failure);
            }
        }
        if (happened is { Kind: InputKind.KeyPressed, Key: Key.Return, IsRepeat: false })
            Submit();
    }

    /// <summary>Only the first text counts: the player may type the same again.</summary>
    private bool IsKept(in InputEvent happened)
    {
        if (happened.Text.Length == 0)
            return false;
        bool isKept = happened.Kind == InputKind.TextTyped && happened.Text == Kept;
        Kept = "";
        return isKept;
    }

    private void Tell<T>(SceneObject item, Action<T> tell) where T : class
    {
        for (int i = 0; i < item.ComponentList.Count; i++)
        {
            if (item.ComponentList[i] is not T target)
                continue;
            try
            {
                tell(target);
            }
            catch (Exception failure)
            {
                _stage.Report($"{item.Path} failed at a selection event.", failure);
            }
        }
    }
}
