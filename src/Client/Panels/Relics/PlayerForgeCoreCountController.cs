/*
 * Keeps a label at the player's forge core total: it reads the total once at the start, then
 * follows the change event, and unsubscribes when destroyed so that the event no longer holds it.
 */
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>The player's forge cores, beside what costs some.</summary>
public sealed class PlayerForgeCoreCountController : Component
{
    public NumberLabel _label = null!;

    protected override void OnCreated() => ItemEvents.SalvagePointAmountChanged += Show;
    protected override void OnStarted() => Show(Controllers.itemsController.GetTotalSalvagePoints());
    protected override void OnDestroyed() => ItemEvents.SalvagePointAmountChanged -= Show;

    private void Show(long forgeCores) => _label.SetNumber(forgeCores);
}
