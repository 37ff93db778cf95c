using Client.Popups;
using Client.Ui;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The way to new ancients, one by one. Who can afford all that are left may take them at once.</summary>
public sealed class SummonAncientEntryController : AncientPanelButtonController
{
    /// <summary>Stands for <see cref="AncientPanelButtonController.button"/> beside <see cref="summonAllButton"/>.</summary>
    public ButtonView button2 = null!;
    public ButtonView summonAllButton = null!;

    protected override string GetButtonText() => STexts.summon_ancient;
    protected override void OnButtonClick() => Popup.ShowSummonAncientPopup();
    protected override bool CanShowEntry() => Controllers.ancientsController.GetNumAncientsRemaining() != 0;

    protected override void Init()
    {
        button2.SetCallback(OnButtonClick);
        summonAllButton.SetCallback(OnSummonAllClicked);
        Explain(button, ExplainSummon);
        Explain(button2, ExplainSummon);
        Explain(summonAllButton, () => (STexts.summon_all_ancients, STexts.summon_all_remaining_ancients_for_s_hero_souls
            .Localize(NumericFuncs.Shorten(Controllers.ancientsController.GetPriceOfAllAncients()))));
        base.Init();
    }

    protected override void SetButtonText()
    {
        base.SetButtonText();
        button2.SetText(GetButtonText());
        summonAllButton.SetText(STexts.summon_all);
    }

    protected override bool UpdateDisplay()
    {
        if (!base.UpdateDisplay())
            return false;
        bool all = Controllers.ancientsController.CanAffordAllAncients();
        button.Object.Active = !all;
        button2.Object.Active = summonAllButton.Object.Active = all;
        return true;
    }

    private static (string, string) ExplainSummon() => (STexts.summon_a_new_ancient, CTexts.choose_one_of_4_random_ancients_to_summon
        .Localize(NumericFuncs.Shorten(Controllers.ancientsController.GetPriceToPurchase())));

    private void OnSummonAllClicked()
    {
        if (!Controllers.ancientsController.PurchaseAllRemainingAncients())
            return;
        // The first ancient comes under the pointer, and a double click would spend the other souls on it.
        Object.Parent!.Add(new Hesitation());
        Tooltip.Hide(null);
        AudioEvents.PlaySFX(SoundIds.LevelUp);
    }
}
