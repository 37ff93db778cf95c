/*
 * Ties a checkbox to the setting for sorting by name. Refresh writes the label and decides whether
 * the row shows; it runs on a new language, a purchase, a respec and the initialization of the
 * controllers. OnDestroyed removes these listeners again.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Lets the player of a phone choose whether ancients are ordered by name or by summoning.</summary>
public sealed class AncientsSortingToggler : Component
{
    public CheckboxButtonView checkBox = null!;

    protected override void OnStarted()
    {
        // The setting is negated because the label speaks of unlock order: while sorting by name
        // is on, the second callback returns false.
        checkBox.Setup(
            () => Controllers.settingsController.ToggleSortAncientByName(),
            () => !Controllers.settingsController.IsSortAncientByNameEnabled());
        GameEvents.LanguageChanged += OnLanguageChanged;
        AncientEvents.AncientPurchased += OnAncientPurchased;
        AncientEvents.AncientRespeced += Refresh;
        // Asks for an immediate call, since nothing else here would set the first label and
        // visibility if the controllers are already initialized.
        Controllers.AddInitListener(Refresh, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        AncientEvents.AncientPurchased -= OnAncientPurchased;
        AncientEvents.AncientRespeced -= Refresh;
        Controllers.RemoveInitListener(Refresh);
    }

    private void Refresh()
    {
        checkBox.SetLabel(STexts.sort_by_unlock_order);
        // A single ancient leaves nothing to sort.
        Object.Active = Controllers.ancientsController.NumAncients() > 1;
    }

    private void OnLanguageChanged(string language) => Refresh();
    private void OnAncientPurchased(AncientModel ancient) => Refresh();
}
