using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>An entry of a scrolling list. It belongs to one id for as long as it lives.</summary>
public abstract class EntryController : Component
{
    private bool _isBound;

    public uint id { get; private set; }

    /// <summary>Override it to fetch what the entry shows. Comes before <see cref="Component.OnCreated"/>.</summary>
    public virtual void SetId(uint entryId)
    {
        (id, _isBound) = (entryId, true);
        if (Object.Get<EntryContentEnabler>() is { } enabler)
            enabler.onShown = ApplyUpdates;
    }

    /// <summary>Redraws what has changed since the last call.</summary>
    public abstract void ApplyUpdates();

    /// <summary>An entry that comes into the list is up to date in its first frame.</summary>
    protected override void OnEnabled()
    {
        if (_isBound)
            ApplyUpdates();
    }

    protected override void OnUpdate()
    {
        if (_isBound && !SettingsController.IsGameLogicInBackgroundMode())
            ApplyUpdates();
    }
}
