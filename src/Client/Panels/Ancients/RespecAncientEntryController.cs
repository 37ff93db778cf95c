/*
 * Provides the respec row, which shows while the player has at least one ancient. A click asks for
 * confirmation and names the refund; only the confirmation carries out the respec.
 */
using Client.Popups;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Gives all ancients back for their souls.</summary>
public sealed class RespecAncientEntryController : AncientPanelButtonController
{
    protected override string GetButtonText() => RTexts.respec;
    protected override bool CanShowEntry() => Controllers.ancientsController.NumAncients() > 0;

    protected override void Init()
    {
        Explain(button, () => (RTexts.respec_ancients, Controllers.ancientsController.GetRespecTooltipText()));
        base.Init();
    }

    protected override void OnButtonClick() =>
        Popup.ShowConfirmation(ATexts.are_you_sure_you_want_to_destroy_your_ancients.Localize(GetRefund()), OnConfirmRespec, destroysProgress: true);

    private static void OnConfirmRespec()
    {
        // The refund must be read before RespecAncients runs, because afterwards the ancients it
        // is worked out from are gone.
        Popup.ShowMessage(YTexts.you_gained_s_hero_souls_period.Localize(GetRefund()));
        Controllers.ancientsController.RespecAncients();
    }

    private static string GetRefund() => NumericFuncs.Shorten(Controllers.ancientsController.GetRespecHeroSouls());
}
