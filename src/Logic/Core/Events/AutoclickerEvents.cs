/*
 * Reports autoclickers being put on or taken off heroes, skills, the monster and the upgrades
 * button, and changes to their skins. Places that exist many times pass an id; the monster and the
 * button need none. Every event has its own static wrapper, and nothing here records the
 * placements, so a listener that wants the whole picture must follow the added and the removed
 * events together.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>Where autoclickers are placed, and what they wear.</summary>
public static class AutoclickerEvents
{
    /// <summary>
    /// The first four delegates have the same shape but are different types. A method or lambda
    /// fits any of them, while a stored delegate of one type can't be assigned to another. Hero and
    /// skill ids are both uint, so a handler on the wrong event would compile and read the id
    /// wrongly.
    /// </summary>
    public delegate void AddAutoclickerToHeroDelegate(uint heroId);
    public delegate void RemoveAutoclickerFromHeroDelegate(uint heroId);
    public delegate void AddAutoclickerToSkillButtonDelegate(uint skillId);
    public delegate void RemoveAutoclickerFromSkillButtonDelegate(uint skillId);
    public delegate void AutoclickerSkinDelegate(uint skinId);

    /// <summary>
    /// To leave, a listener needs the same method or the stored delegate: a lambda written out
    /// again after -= is not equal to the first, and nothing is removed.
    /// </summary>
    [AllowNull]
    public static AddAutoclickerToHeroDelegate AutoZararidAddedToHero { get => _onAutoZararidAddedToHero.value; set => _onAutoZararidAddedToHero.value = value; }
    private static readonly EventWrapper<AddAutoclickerToHeroDelegate> _onAutoZararidAddedToHero = new(_ => { });

    [AllowNull]
    public static RemoveAutoclickerFromHeroDelegate AutoZararidRemovedFromHero { get => _onAutoZararidRemovedFromHero.value; set => _onAutoZararidRemovedFromHero.value = value; }
    private static readonly EventWrapper<RemoveAutoclickerFromHeroDelegate> _onAutoZararidRemovedFromHero = new(_ => { });

    [AllowNull]
    public static AddAutoclickerToSkillButtonDelegate AutoZararidAddedToSkill { get => _onAutoZararidAddedToSkill.value; set => _onAutoZararidAddedToSkill.value = value; }
    private static readonly EventWrapper<AddAutoclickerToSkillButtonDelegate> _onAutoZararidAddedToSkill = new(_ => { });

    [AllowNull]
    public static RemoveAutoclickerFromSkillButtonDelegate AutoZararidRemovedFromSkill { get => _onAutoZararidRemovedFromSkill.value; set => _onAutoZararidRemovedFromSkill.value = value; }
    private static readonly EventWrapper<RemoveAutoclickerFromSkillButtonDelegate> _onAutoZararidRemovedFromSkill = new(_ => { });

    [AllowNull]
    public static Action AutoZararidAddedToMonster { get => _onAutoZararidAddedToMonster.value; set => _onAutoZararidAddedToMonster.value = value; }
    private static readonly EventWrapper<Action> _onAutoZararidAddedToMonster = new(() => { });

    [AllowNull]
    public static Action AutoZararidRemovedFromMonster { get => _onAutoZararidAddedRemovedFromMonster.value; set => _onAutoZararidAddedRemovedFromMonster.value = value; }
    /// <summary>
    /// Despite the "Added" in its name this wrapper serves only the removal event; the one for
    /// adding is the field above.
    /// </summary>
    private static readonly EventWrapper<Action> _onAutoZararidAddedRemovedFromMonster = new(() => { });

    [AllowNull]
    public static Action AutoZararidAddedToUpgradesPurchaseButton { get => _onAutoZararidAddedToBuyUpgradesButton.value; set => _onAutoZararidAddedToBuyUpgradesButton.value = value; }
    private static readonly EventWrapper<Action> _onAutoZararidAddedToBuyUpgradesButton = new(() => { });

    [AllowNull]
    public static Action AutoZararidRemovedFromUpgradesPurchaseButton { get => _onAutoZararidRemovedFromBuyUpgradesButton.value; set => _onAutoZararidRemovedFromBuyUpgradesButton.value = value; }
    private static readonly EventWrapper<Action> _onAutoZararidRemovedFromBuyUpgradesButton = new(() => { });

    /// <summary>
    /// Raising this does not raise the single removal events, and it passes no ids. A listener that
    /// keeps placements has to clear them all here.
    /// </summary>
    [AllowNull]
    public static Action AllAutoZararidsRemoved { get => _onAllAutoclickersRemoved.value; set => _onAllAutoclickersRemoved.value = value; }
    private static readonly EventWrapper<Action> _onAllAutoclickersRemoved = new(() => { });

    [AllowNull]
    public static AutoclickerSkinDelegate NewSkinGranted { get => _onNewSkinGranted.value; set => _onNewSkinGranted.value = value; }
    private static readonly EventWrapper<AutoclickerSkinDelegate> _onNewSkinGranted = new(_ => { });

    /// <summary>
    /// Has the same delegate type as NewSkinGranted, so only the subscription tells a skin newly
    /// owned from a skin being changed to.
    /// </summary>
    [AllowNull]
    public static AutoclickerSkinDelegate ChangeSkin { get => _onChangeSkin.value; set => _onChangeSkin.value = value; }
    private static readonly EventWrapper<AutoclickerSkinDelegate> _onChangeSkin = new(_ => { });

    [AllowNull]
    public static Action DlcGranted { get => _onDlcGranted.value; set => _onDlcGranted.value = value; }
    private static readonly EventWrapper<Action> _onDlcGranted = new(() => { });
}
