using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>
/// Says which entries a scrolling list has and which of them are shown now. It sits beside the
/// <see cref="EntryListContentController"/>, which does the showing.
/// </summary>
public abstract class ListModel : Component
{
    /// <summary>A look at what is visible is due.</summary>
    public bool canUpdateEntryVisibility { get; private set; }

    /// <summary>False for lists whose visibility hangs on what changes all the time: they look only now and then.</summary>
    public bool updateVisibilityImmediately { get; protected set; } = true;

    /// <summary>The entries show other things than before, so their heights may differ.</summary>
    public bool entryOrderChanged { get; private set; }

    /// <summary>The ids in the order of their entries. Asked for once.</summary>
    public abstract uint[] GetIdsInList();

    public abstract TabButtonType GetTabType();

    /// <summary>Finds the controller on a new entry and binds it to its id.</summary>
    public abstract EntryController InitializeEntry(SceneObject entry, uint entryId);

    /// <summary>Asked for one entry after the other, after <see cref="ResetVisibilityValues"/>.</summary>
    public virtual bool IsEntryVisible(uint id) => true;

    /// <summary>Forgets what <see cref="IsEntryVisible"/> has counted.</summary>
    public virtual void ResetVisibilityValues() { }

    /// <summary>Under which id <see cref="ScrollMemory"/> keeps the list's place; -1 for nowhere.</summary>
    public virtual int GetScrollId() => -1;

    public void QueueVisibilityUpdate() => canUpdateEntryVisibility = true;
    public void MarkEntriesUpdated() => canUpdateEntryVisibility = false;
    public void QueueEntryOrderChanged() => entryOrderChanged = true;
    public void MarkEntryOrderUpdated() => entryOrderChanged = false;

    public void Preinit(SceneObject targetParent)
    {
        Controllers.AddInitListener(QueueVisibilityUpdate, invokeIfAlreadyInitialized: true);
        AddListeners();
        OnPreInit(targetParent);
    }

    public void PostInit(SceneObject targetParent) => OnPostInit(targetParent);

    /// <summary>Subscribes <see cref="QueueVisibilityUpdate"/> to what can show or hide entries.</summary>
    protected virtual void AddListeners() { }
    protected virtual void RemoveListeners() { }

    /// <summary>The place to add what stands above the entries.</summary>
    protected virtual void OnPreInit(SceneObject targetParent) { }

    /// <summary>The place to add what stands below the entries.</summary>
    protected virtual void OnPostInit(SceneObject targetParent) { }

    protected override void OnDestroyed()
    {
        Controllers.RemoveInitListener(QueueVisibilityUpdate);
        RemoveListeners();
    }
}
