/*
 * Plays the game through its controllers and static events, in place of a person at the screen.
 * Play turns elapsed time into clicks and, about once a second, casts skills, lets the HeroBuyer
 * buy and then picks a zone, so the choice counts the damage just bought. Gold is credited by
 * event handlers as it spawns. A failed zone sets the damage needed in _damageToRetry, which GoOn
 * checks before trying the highest zone again.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Simulation;

/// <summary>
/// Clicks at a steady pace, goes for the highest zone, casts every skill that is ready and buys what adds most damage
/// for its price.
/// </summary>
public sealed class ScriptedPlayer : IDisposable
{
    private const float SecondsBetweenDecisions = 1;
    private const double LongestFightSeconds = 8;
    private const int ZonesWorthMoving = 3;

    private readonly double _clicksPerSecond;
    private readonly HeroBuyer _buyer;
    private double _clicks;
    private float _decisionDelay;
    private BigNumber _damageToRetry;

    /// <summary>A monster by which to tell how strong a zone is.</summary>
    private readonly MonsterModel _monster = new() { id = MonsterIds.DEFAULT };

    public ScriptedPlayer(double clicksPerSecond)
    {
        _clicksPerSecond = clicksPerSecond;
        _buyer = new HeroBuyer(clicksPerSecond);
        GoldEvents.GoldSpawnedFromMonster += OnGoldSpawnedFromMonster;
        GoldEvents.GoldCoinSpawned += OnGoldCoinSpawned;
        ZoneEvents.ZoneFailed += OnZoneFailed;
        GameEvents.PlayerAscended += OnNewWorld;
        GameEvents.PlayerTranscended += OnNewWorld;
    }

    public bool BuysHeroes { get; init; } = true;
    public bool CastsSkills { get; init; } = true;

    /// <summary>What was bought since the last call.</summary>
    public string TakePurchases() => _buyer.TakePurchases();

    /// <summary>
    /// The static events hold on to this player until it is disposed; left subscribed beside a
    /// second player, it would credit the same gold twice.
    /// </summary>
    public void Dispose()
    {
        GoldEvents.GoldSpawnedFromMonster -= OnGoldSpawnedFromMonster;
        GoldEvents.GoldCoinSpawned -= OnGoldCoinSpawned;
        ZoneEvents.ZoneFailed -= OnZoneFailed;
        GameEvents.PlayerAscended -= OnNewWorld;
        GameEvents.PlayerTranscended -= OnNewWorld;
    }

    public void Play(float seconds)
    {
        // The fraction of a click is carried over: at 10 clicks a second and 0.04 seconds a call,
        // the third call reaches 1.2, clicks once and keeps 0.2.
        for (_clicks += _clicksPerSecond * seconds; _clicks >= 1; _clicks--)
            Controllers.clickCounter.AddUserClick(Game.Instance.currentZone, 1);

        _decisionDelay -= seconds;
        if (_decisionDelay > 0)
            return;
        // Set anew, not added to, so a long frame brings one decision and no backlog.
        _decisionDelay = SecondsBetweenDecisions;
        if (CastsSkills)
            CastSkills();
        if (BuysHeroes)
            _buyer.Buy();
        GoOn();
    }

    /// <summary>What hits the monster each second.</summary>
    public BigNumber GetDamagePerSecond() =>
        Controllers.damageController.GetDPS() + Controllers.damageController.GetClickDamage() * _clicksPerSecond;

    private static void CastSkills()
    {
        var skills = Controllers.skillsController;
        foreach (uint skill in skills.skillUnlockOrder)
        {
            if (skills.IsSkillUnlocked(skill) && skills.GetSkillCooldown(skill) <= 0)
                skills.OnSkillClick(skill, true, ServerTimeKeeper.instance.timestamp);
        }
    }

    /// <summary>On to the next zone, or to the best one for gold.</summary>
    private void GoOn()
    {
        int next = Controllers.userDataController.GetHighestAvailableZoneLevel();
        int zone = Game.Instance.currentZone.level;
        var damage = GetDamagePerSecond();
        // The highest zone needs both the damage to retry and a short enough fight. Otherwise
        // small moves are skipped: from zone 37 a best of 40 is ignored, from 36 it is taken.
        int best = damage >= _damageToRetry && CanFight(next, damage) ? next : FindZoneToCollect(next, damage);
        // Moving costs time, too.
        if (best == next && zone != next || best > zone + ZonesWorthMoving || best < zone - ZonesWorthMoving)
            ZoneEvents.ZoneSelected(best);
    }

    private bool CanFight(int zone, BigNumber damage)
    {
        _monster.level = zone;
        return Formulas.MonsterLifeFormula1(_monster) <= damage * LongestFightSeconds;
    }

    /// <summary>
    /// Halves the range between low, taken as beatable, and high, taken as too hard. Zone 1 is
    /// never tested, so it is the answer when nothing else passes, and next itself is never
    /// returned.
    /// </summary>
    private int FindZoneToCollect(int next, BigNumber damage)
    {
        int low = 1;
        int high = next;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (CanFight(middle, damage))
                low = middle;
            else
                high = middle;
        }
        // Multiples of five are avoided by stepping back one: 35 becomes 34.
        return low % 5 == 0 ? low - 1 : low;
    }

    /// <summary>Collects gold in the zone before until there is hope.</summary>
    private void OnZoneFailed(ZoneModel zone)
    {
        var boss = Game.Instance.currentMonster;
        var dealt = boss.curMaxLife - boss.curLife;
        // Scales today's damage by the share of life removed: a quarter dealt asks for four times
        // as much. With nothing dealt, doubling avoids a division by zero.
        _damageToRetry = dealt > 0 ? GetDamagePerSecond() * (boss.curMaxLife / dealt) : GetDamagePerSecond() * 2;
        ZoneEvents.ZoneSelected(zone.level - 1);
    }

    private void OnNewWorld(UserDataModel before) => _damageToRetry = 0;
    private void OnGoldSpawnedFromMonster(BigNumber gold, MonsterModel monster) => Controllers.goldController.AddGold(gold);
    private void OnGoldCoinSpawned(BigNumber gold) => Controllers.goldController.AddGold(gold);
}
