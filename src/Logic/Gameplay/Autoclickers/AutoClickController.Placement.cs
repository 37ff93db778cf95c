/*
 * Records which places hold an autoclicker and keeps their number within the total owned. The Add
 * methods check for a free one and for the rules of the place, change the record, then count the
 * placing, recalculate damage per second and raise an event; they return false and change nothing
 * when refused. The Remove methods free the place, recalculate and raise their own event. The
 * update loop reads the same lists and counters to click, level heroes, cast skills and buy
 * upgrades.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>Where the autoclickers are: on the monster, heroes, skill buttons and the button that buys upgrades.</summary>
public sealed partial class AutoClickController
{
    private const int MostOnNewImmortal = 3;

    /// <summary>The heroes with an autoclicker, in ascending order, in which they also get their levels.</summary>
    private readonly List<uint> _heroAutoclickers = [];

    /// <summary>
    /// In the order of placing, in which the skills are also tried. No id occurs twice, because
    /// AddAutoclickerToSkill refuses one that is there.
    /// </summary>
    private readonly List<uint> _skillAutoclickers = [];
    private long _monsterAutoclickers;

    public bool usingUpgradesAutoZararid { get; private set; }

    /// <summary>
    /// Worked out from the places, so it needs no counter of its own: 3 on the monster, 2 on
    /// heroes, 1 on a skill and the upgrade button make 7. Those lent by Clickstorm are not
    /// counted, as they use up none of the player's.
    /// </summary>
    public long autoclickersInUse =>
        _monsterAutoclickers + _heroAutoclickers.Count + _skillAutoclickers.Count + (usingUpgradesAutoZararid ? 1 : 0);

    public long GetNumAutoclickersInUse() => autoclickersInUse;
    public long GetUnassignedAutoclickers() => GetTotalAutoclickers() - autoclickersInUse;
    public bool CanAddAutoclicker() => autoclickersInUse < GetTotalAutoclickers();
    public bool AreAllAutoclickersInUse() => autoclickersInUse == GetTotalAutoclickers();
    public int GetNumAutoclickersOnHeroes() => _heroAutoclickers.Count;
    public int GetNumAutoclickersOnSkills() => _skillAutoclickers.Count;
    public long GetNumTimesAutoclickerPlaced() => _model.numTimesAutoclickerPlaced;
    /// <summary>
    /// Counts acts of placing, not occupied places, so the Remove methods leave it alone.
    /// </summary>
    public void IncrementAutoclickerPlaced(long n) => _model.numTimesAutoclickerPlaced += n;

    /// <summary>The autoclickers that the skill Clickstorm lends for a while.</summary>
    public uint GetClickstormAutoclickers() =>
        Controllers.skillsController.IsSkillActive(SkillsController.CLICKSTORM_SKILL) ? _model.skillClickstormAutoclickers : 0;

    /// <summary>
    /// Includes the lent ones, so it can exceed what the player has placed there, and it is the
    /// number that the click rate is based on.
    /// </summary>
    public long NumAutoclickersOnMonster() => _monsterAutoclickers + GetClickstormAutoclickers();

    public bool HasAutoclickerForHero(uint heroId) => _heroAutoclickers.Contains(heroId);
    public bool HasAutoclickerForSkill(uint skillId) => _skillAutoclickers.Contains(skillId);
    public bool HasAutoclickerForHeroUpgradesPurchaseButton() => usingUpgradesAutoZararid;

    /// <returns>Whether it was placed.</returns>
    public bool AddAutoclickerToHero(uint heroId)
    {
        // The search relies on the list being sorted. It gives the index of a hero already there,
        // otherwise the complement of the index where the id belongs: for 7 in [2, 5, 9] it gives
        // ~2, which is -3.
        int place = _heroAutoclickers.BinarySearch(heroId);
        if (!CanAddAutoclicker() || place >= 0 || !StaticData.Exists<HeroData>(heroId))
            return false;
        // Turning the complement back gives the place that keeps the order: 7 goes in at index 2,
        // before 9.
        _heroAutoclickers.Insert(~place, heroId);
        FinishPlacing(1);
        AutoclickerEvents.AutoZararidAddedToHero(heroId);
        return true;
    }

    public void RemoveAutoclickerFromHero(uint heroId)
    {
        // Without an autoclicker there, no event is raised and nothing is recalculated.
        if (!_heroAutoclickers.Remove(heroId))
            return;
        Controllers.attributes.RecalculateDPS();
        AutoclickerEvents.AutoZararidRemovedFromHero(heroId);
    }

    /// <inheritdoc cref="AddAutoclickerToHero"/>
    public bool AddAutoclickerToSkill(uint skillId)
    {
        if (!CanAddAutoclicker() || HasAutoclickerForSkill(skillId))
            return false;
        _skillAutoclickers.Add(skillId);
        FinishPlacing(1);
        AutoclickerEvents.AutoZararidAddedToSkill(skillId);
        return true;
    }

    public void RemoveAutoclickerFromSkill(uint skillId)
    {
        if (!_skillAutoclickers.Remove(skillId))
            return;
        Controllers.attributes.RecalculateDPS();
        AutoclickerEvents.AutoZararidRemovedFromSkill(skillId);
    }

    /// <inheritdoc cref="AddAutoclickerToHero"/>
    public bool AddAutoclickerToHeroUpgradesPurchaseButton()
    {
        if (!CanAddAutoclicker() || usingUpgradesAutoZararid)
            return false;
        usingUpgradesAutoZararid = true;
        FinishPlacing(1);
        AutoclickerEvents.AutoZararidAddedToUpgradesPurchaseButton();
        return true;
    }

    public void RemoveAutoclickerFromHeroUpgradesPurchaseButton()
    {
        if (!usingUpgradesAutoZararid)
            return;
        usingUpgradesAutoZararid = false;
        Controllers.attributes.RecalculateDPS();
        AutoclickerEvents.AutoZararidRemovedFromUpgradesPurchaseButton();
    }

    /// <inheritdoc cref="AddAutoclickerToHero"/>
    public bool AddAutoclickerToMonster(ZoneModel zone) => AddAutoclickerToMonster(zone, 1);

    /// <returns>Whether they were placed: all or none.</returns>
    public bool AddAutoclickerToMonster(ZoneModel zone, long amount)
    {
        // On a new immortal the limit covers those already there: with 2 placed, 1 more is
        // accepted and 2 more are refused.
        bool isTooMany = amount > GetUnassignedAutoclickers()
            || (zone.isNewImmortalZone && _monsterAutoclickers + amount > MostOnNewImmortal);
        // An amount of 0 is refused too, so AddRemainingAutoclickersToMonster returns false when
        // none is free.
        if (amount < 1 || isTooMany || zone.isMiniGameZone)
            return false;
        _monsterAutoclickers += amount;
        FinishPlacing(amount);
        AutoclickerEvents.AutoZararidAddedToMonster();
        return true;
    }

    /// <inheritdoc cref="AddAutoclickerToMonster(ZoneModel, long)"/>
    public bool AddRemainingAutoclickersToMonster(ZoneModel zone) =>
        AddAutoclickerToMonster(zone, GetUnassignedAutoclickers());

    /// <summary>When the player has placed none there, this ends a running Clickstorm.</summary>
    public void RemoveAutoclickerFromMonster(ZoneModel zone)
    {
        // The player's own go first. Only when there are none, and only in a normal zone, is
        // Clickstorm ended; if EndClickstorm returns false, nothing has changed and no event
        // follows.
        if (_monsterAutoclickers > 0)
            _monsterAutoclickers--;
        else if (!zone.isNormalZone || !Controllers.skillsController.EndClickstorm())
            return;
        Controllers.attributes.RecalculateDPS();
        AutoclickerEvents.AutoZararidRemovedFromMonster();
    }

    /// <summary>
    /// Leaves a running Clickstorm alone, and raises one event however many were removed, even for
    /// none.
    /// </summary>
    public void DetachAllMonsterAutoclickers()
    {
        _monsterAutoclickers = 0;
        Controllers.attributes.RecalculateDPS();
        AutoclickerEvents.AutoZararidRemovedFromMonster();
    }

    public void DetachAllAutoclickers()
    {
        usingUpgradesAutoZararid = false;
        _monsterAutoclickers = 0;
        _skillAutoclickers.Clear();
        _heroAutoclickers.Clear();
        // The fraction of a click was earned by autoclickers that are now gone, so the next step
        // starts from zero.
        _leftoverPartialClicks = 0;
        Controllers.attributes.RecalculateDPS();
        // This one event stands for all places; the events for single removals are not raised.
        AutoclickerEvents.AllAutoZararidsRemoved();
    }

    /// <summary>
    /// To be called after the place is recorded, because the recalculation depends on how many
    /// autoclickers are still idle.
    /// </summary>
    private void FinishPlacing(long amount)
    {
        IncrementAutoclickerPlaced(amount);
        Controllers.attributes.RecalculateDPS();
    }
}
