using System.Numerics;
using Client.Ui;
using Logic.Core;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Screen;

/// <summary>News of the mercenaries. While their quests pay out, only these are shown.</summary>
public sealed partial class FlyingTextController
{
    private void ListenToMercenaries()
    {
        MercenaryEvents.MercenaryQuestResultsStart += () => _mercenaryQuestRewardsProcessing = true;
        MercenaryEvents.MercenaryQuestResultsStop += () => _mercenaryQuestRewardsProcessing = false;
        MercenaryEvents.MercenaryFinishedQuest += OnMercenaryFinishedQuest;
        MercenaryEvents.MercenaryHired += mercenary => ShowMercenaryText(AtPointer(0, 35), HTexts.hired_s_excl, mercenary);
        MercenaryEvents.MercenaryDismissed += mercenary => ShowMercenaryText(Vector3.Zero, RTexts.removed_s_excl, mercenary);
        MercenaryEvents.MercenaryBuried += mercenary => ShowMercenaryText(Vector3.Zero, BTexts.buried_s_excl, mercenary);
        MercenaryEvents.MercenaryRevived += mercenary => ShowMercenaryText(Vector3.Zero, RTexts.revived_s_excl, mercenary);
        if (Platform.IsMobileDisplay())
            MercenaryPanelEvents.ShowMercenaryQuip += (quip, position) => ShowMercenaryText(position, quip, 0xFFFFFF);
    }

    private void OnMercenaryFinishedQuest(MercenaryModel mercenary, MercenaryQuestResults results)
    {
        if (results.gotSomething)
            ShowMercenaryText(AtPointer(0, 35), results.description ?? "", 0x33FF33);
        else
            ShowMercenaryText(AtPointer(0, 35), GTexts.got_nothing_excl, GENERIC_MSG_COLOR);
    }

    private void ShowMercenaryText(Vector3 position, GameText text, MercenaryModel mercenary) =>
        ShowMercenaryText(position, text.Localize(StringFuncs.Localize(mercenary.name ?? "")), GENERIC_MSG_COLOR);

    private void ShowMercenaryText(Vector3 position, string message, uint color) =>
        _mercMessageTextDispatcher.Show(position, message, color, 1, 1.8f, "");
}
