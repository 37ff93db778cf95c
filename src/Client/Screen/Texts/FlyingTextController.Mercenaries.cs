/*
 * Turns news of the mercenaries into flying texts, all of which end in the last ShowMercenaryText
 * and its dispatcher. ListenToMercenaries and LeaveMercenaries have to name the same handlers. The
 * start and stop events of the quest results only set and clear _mercenaryQuestRewardsProcessing,
 * the flag for the time in which the rewards are paid out.
 */
using System.Numerics;
using Client.Ui;
using Logic.Core;
using Logic.Economy;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Screen;

/// <summary>News of the mercenaries. While their quests pay out, only these are shown.</summary>
public sealed partial class FlyingTextController
{
    /// <summary>
    /// Quips are heard only on a mobile display; the rest is subscribed everywhere.
    /// </summary>
    private void ListenToMercenaries()
    {
        MercenaryEvents.MercenaryQuestResultsStart += OnQuestResultsStart;
        MercenaryEvents.MercenaryQuestResultsStop += OnQuestResultsStop;
        MercenaryEvents.MercenaryFinishedQuest += OnMercenaryFinishedQuest;
        MercenaryEvents.MercenaryHired += OnMercenaryHired;
        MercenaryEvents.MercenaryDismissed += OnMercenaryDismissed;
        MercenaryEvents.MercenaryBuried += OnMercenaryBuried;
        MercenaryEvents.MercenaryRevived += OnMercenaryRevived;
        if (Platform.IsMobileDisplay())
            MercenaryPanelEvents.ShowMercenaryQuip += OnShowMercenaryQuip;
    }

    /// <summary>
    /// Takes back the quips on every display, as removing a handler that is not there has no
    /// effect. A handler left behind would go on asking for texts after the controller is gone.
    /// </summary>
    private void LeaveMercenaries()
    {
        MercenaryEvents.MercenaryQuestResultsStart -= OnQuestResultsStart;
        MercenaryEvents.MercenaryQuestResultsStop -= OnQuestResultsStop;
        MercenaryEvents.MercenaryFinishedQuest -= OnMercenaryFinishedQuest;
        MercenaryEvents.MercenaryHired -= OnMercenaryHired;
        MercenaryEvents.MercenaryDismissed -= OnMercenaryDismissed;
        MercenaryEvents.MercenaryBuried -= OnMercenaryBuried;
        MercenaryEvents.MercenaryRevived -= OnMercenaryRevived;
        MercenaryPanelEvents.ShowMercenaryQuip -= OnShowMercenaryQuip;
    }

    /// <summary>
    /// Start and stop have to come in pairs: without the stop, the flag would remain set.
    /// </summary>
    private void OnQuestResultsStart() => _mercenaryQuestRewardsProcessing = true;
    private void OnQuestResultsStop() => _mercenaryQuestRewardsProcessing = false;
    /// <summary>
    /// Shown near the pointer, as are the quest results; the texts for dismissed, buried and
    /// revived mercenaries appear at the usual place.
    /// </summary>
    private void OnMercenaryHired(MercenaryModel mercenary) => ShowMercenaryText(AtPointer(0, 35), HTexts.hired_s_excl, mercenary);
    private void OnMercenaryDismissed(MercenaryModel mercenary) => ShowMercenaryText(UsualPlace, RTexts.removed_s_excl, mercenary);
    private void OnMercenaryBuried(MercenaryModel mercenary) => ShowMercenaryText(UsualPlace, BTexts.buried_s_excl, mercenary);
    private void OnMercenaryRevived(MercenaryModel mercenary) => ShowMercenaryText(UsualPlace, RTexts.revived_s_excl, mercenary);
    /// <summary>
    /// The quip brings its own position and finished wording, so it skips the localizing overload
    /// and is shown in white.
    /// </summary>
    private void OnShowMercenaryQuip(string quip, Vector3 position) => ShowMercenaryText(position, quip, 0xFFFFFF);

    private void OnMercenaryFinishedQuest(MercenaryModel mercenary, MercenaryQuestResults results)
    {
        // A reward is described in green by the results themselves, and a missing description
        // becomes an empty text. Without a reward, a fixed text in the general colour says so.
        if (results.gotSomething)
            ShowMercenaryText(AtPointer(0, 35), results.description ?? "", 0x33FF33);
        else
            ShowMercenaryText(AtPointer(0, 35), GTexts.got_nothing_excl, GENERIC_MSG_COLOR);
    }

    /// <summary>
    /// Localizes twice: first the name, then the text that the name is put into. A mercenary
    /// without a name counts as an empty one, so the sentence is still shown, with a gap.
    /// </summary>
    private void ShowMercenaryText(Vector3 position, GameText text, MercenaryModel mercenary) =>
        ShowMercenaryText(position, text.Localize(StringFuncs.Localize(mercenary.name ?? "")), GENERIC_MSG_COLOR);

    /// <summary>
    /// Does not ask _mercenaryQuestRewardsProcessing, so news of the mercenaries is passed on even
    /// while the quests pay out.
    /// </summary>
    private void ShowMercenaryText(Vector3 position, string message, uint color) =>
        _mercMessageTextDispatcher.Show(position, message, color, 1, 1.8f, "");
}
