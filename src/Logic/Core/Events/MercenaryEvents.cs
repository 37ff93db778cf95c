/*
 * Tells listeners what happens to mercenaries and when their quest results begin and end. A
 * listener adds itself with +=, which reads the delegate from a private wrapper, combines it with
 * the new handler and writes the result back; a sender then invokes the same property. The
 * handlers sit in static state, so an object that subscribed one of its instance methods stays
 * reachable until it is removed with -=. The order in which the delegates are raised is left to
 * the senders, as no state here tracks it.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Economy;
using Logic.Saves;

namespace Logic.Core;

/// <summary>Mercenaries and their quests.</summary>
public static class MercenaryEvents
{
    /// <summary>
    /// Several properties share this signature, so one method subscribed to two of them cannot tell
    /// from its argument which one called it.
    /// </summary>
    public delegate void MercenaryEventDelegate(MercenaryModel mercenaryModel);
    /// <summary>
    /// Adds the outcome of the quest to the model, so a handler does not have to look the results
    /// up.
    /// </summary>
    public delegate void MercenaryQuestEventDelegate(MercenaryModel mercenaryModel, MercenaryQuestResults results);

    [AllowNull]
    public static MercenaryEventDelegate MercenaryAdded { get => _onMercenaryAdded.value; set => _onMercenaryAdded.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryAdded = new(_ => { });

    [AllowNull]
    public static MercenaryEventDelegate MercenaryHired { get => _onMercenaryHired.value; set => _onMercenaryHired.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryHired = new(_ => { });

    [AllowNull]
    public static MercenaryEventDelegate MercenaryBuried { get => _onMercenaryBuried.value; set => _onMercenaryBuried.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryBuried = new(_ => { });

    [AllowNull]
    public static MercenaryEventDelegate MercenaryRevived { get => _onMercenaryRevived.value; set => _onMercenaryRevived.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryRevived = new(_ => { });

    /// <summary>
    /// Kept apart from MercenaryBuried: a handler on one is not called when the other is raised.
    /// </summary>
    [AllowNull]
    public static MercenaryEventDelegate MercenaryDismissed { get => _onMercenaryDismissed.value; set => _onMercenaryDismissed.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryDismissed = new(_ => { });

    /// <summary>
    /// Has no argument for the previous name, so a handler that compares names must have kept the
    /// old one.
    /// </summary>
    [AllowNull]
    public static MercenaryEventDelegate MercenaryNameChanged { get => _onMercenaryNameChanged.value; set => _onMercenaryNameChanged.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryNameChanged = new(_ => { });

    [AllowNull]
    public static MercenaryEventDelegate MercenaryStartedQuest { get => _onMercenaryStartedQuest.value; set => _onMercenaryStartedQuest.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryStartedQuest = new(_ => { });

    [AllowNull]
    public static MercenaryEventDelegate MercenaryLeveledUp { get => _onMercenaryLeveledUp.value; set => _onMercenaryLeveledUp.value = value; }
    private static readonly EventWrapper<MercenaryEventDelegate> _onMercenaryLeveledUp = new(_ => { });

    /// <summary>
    /// Forms a pair with MercenaryQuestResultsStop by convention only. Neither carries a mercenary;
    /// the model and its results come through MercenaryFinishedQuest.
    /// </summary>
    [AllowNull]
    public static Action MercenaryQuestResultsStart { get => _onMercenaryQuestResultsStart.value; set => _onMercenaryQuestResultsStart.value = value; }
    private static readonly EventWrapper<Action> _onMercenaryQuestResultsStart = new(() => { });

    [AllowNull]
    public static Action MercenaryQuestResultsStop { get => _onMercenaryQuestResultsStop.value; set => _onMercenaryQuestResultsStop.value = value; }
    private static readonly EventWrapper<Action> _onMercenaryQuestResultsStop = new(() => { });

    /// <summary>
    /// Takes no argument, so handlers must fetch the quests anew.
    /// </summary>
    [AllowNull]
    public static Action MercenaryQuestsRerolled { get => _onMercenaryQuestsRerolled.value; set => _onMercenaryQuestsRerolled.value = value; }
    private static readonly EventWrapper<Action> _onMercenaryQuestsRerolled = new(() => { });

    [AllowNull]
    public static MercenaryQuestEventDelegate MercenaryFinishedQuest { get => _onMercenaryFinishedQuest.value; set => _onMercenaryFinishedQuest.value = value; }
    private static readonly EventWrapper<MercenaryQuestEventDelegate> _onMercenaryFinishedQuest = new((_, _) => { });
}
