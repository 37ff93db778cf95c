/*
 * Builds the save that follows a reset and writes it over the live one as the last step. Ascend
 * and Transcend both start from the marked members of the live save, build controllers on the new
 * save and fill in the rest through them. What the old world has to tell must therefore be read
 * before BuildControllers. A transcension runs Ascend first and then Transcend on its result.
 * Afterwards the controllers still hold the new save, so the caller has to initialise them again
 * on the live one.
 */
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>
/// What an ascension or a transcension makes of a save. The new values come together in a save of their own, with all
/// controllers working on it, and then move into the live one, which everybody holds.
/// </summary>
internal static class NextWorld
{
    private static readonly UserMemberData _ascensionMembers = new(typeof(AscendAttribute));
    private static readonly UserMemberData _transcensionMembers = new(typeof(TranscendAttribute));
    private static readonly UserMemberData _mobileAscensionMembers = new(typeof(MobileAscendAttribute));
    private static readonly UserMemberData _mobileTranscensionMembers = new(typeof(MobileTranscendAttribute));

    private static long Now => ServerTimeKeeper.instance.timestamp;

    public static void Ascend(UserDataModel live)
    {
        var next = CreateFrom(live, _ascensionMembers, _mobileAscensionMembers);

        // The controllers still work on the world that ends.
        var souls = Controllers.heroSoulsController.GetAscensionHeroSouls();
        var attack = Controllers.attributes.GetCurrentAttack();
        int startZone = Controllers.ancientsController.GetStartingAscensionLevel().ToInt();
        Controllers.statsController.UpdateStats();
        // From here on Controllers answers for next: the souls, attack and start zone had to be
        // read above, and AddSouls below credits the new save.
        BuildControllers(next);

        GrantRewardsAnew(live.achievements.Keys);
        next.numAscensionsThisTranscension = live.numAscensionsThisTranscension + 1;
        next.numWorldResets = live.numWorldResets + 1;
        Controllers.heroSoulsController.AddSouls(souls, recalculateDamage: false, dispatchEvent: false);
        Controllers.heroSoulsController.AddSouls(live.heroSouls, recalculateDamage: false, dispatchEvent: false);
        next.totalHeroSoulsFromAscensions += souls;
        next.goldSacrificedInWorldResets = live.gold + live.goldSacrificedInWorldResets;
        next.dpsSacrificedInWorldResets = attack + live.dpsSacrificedInWorldResets;
        // The bonus grows by the whole part of attack to the power of 0.05: damage of 1e50 gives
        // 10^2.5 = 316.2, so 316 is added. The sum stops at float.MaxValue.
        next.worldGoldBonus = GetWorldGoldBonus(live.worldGoldBonus, attack);
        next.highestFinishedZone = startZone;
        CarryOverPrimalBosses(live, next);
        CarryOverGilds(live, next);
        Controllers.itemsController.OnAscend();
        next.startTimestamp = Now;
        Controllers.statsController.StartNewAscension(next);

        Model.CopyTo(next, live);
    }

    /// <summary>Goes on from a save that has just ascended.</summary>
    public static void Transcend(UserDataModel live)
    {
        var next = CreateFrom(live, _transcensionMembers, _mobileTranscensionMembers);
        // Ascend has already put its payout into live.heroSouls, so the souls just earned are
        // given up too. With 1000 sacrificed before, 300 spent and 50 held, this makes 1350. The
        // spent souls come from the controllers that Ascend built, hence the place before
        // BuildControllers.
        next.heroSoulsSacrificed =
            live.heroSoulsSacrificed + Controllers.heroSoulsController.GetTotalHeroSoulsSpent() + live.heroSouls;
        BuildControllers(next);

        // Somebody who has more than all sacrifices are worth keeps them.
        double newAncientSouls = Controllers.ancientSoulsController.GetTranscensionAncientSouls();
        Controllers.ancientSoulsController.AddAncientSouls(Math.Max(0, newAncientSouls));
        CarryOverPrimalBosses(live, next);
        next.transcendent = true;
        next.numberOfTranscensions++;
        next.transcensionTimestamp = Now;
        Controllers.statsController.StartNewTranscension(next);

        Model.CopyTo(next, live);
    }

    /// <summary>
    /// A member that carries neither attribute keeps the default of a new UserDataModel until the
    /// caller sets it. The mobile set is copied on top of the first, not instead of it.
    /// </summary>
    private static UserDataModel CreateFrom(UserDataModel live, UserMemberData members, UserMemberData mobileMembers)
    {
        var next = new UserDataModel();
        members.CopyValuesTo(live, next);
        if (Platform.IsMobileDisplay())
            mobileMembers.CopyValuesTo(live, next);
        return next;
    }

    private static void BuildControllers(UserDataModel next)
    {
        // A failure has to throw, since the callers would otherwise go on to overwrite the live
        // save; AscensionController catches it and restores the save it kept.
        if (!Controllers.Init(next, dispatchInitializationEvent: false, isAscending: true))
            throw new InvalidOperationException("The next world can't be built.");
    }

    private static void GrantRewardsAnew(IEnumerable<uint> achievements)
    {
        foreach (uint id in achievements)
        {
            // Ids without data are passed over. Achievements that grant souls are left out because
            // Ascend carries the soul balance over, and they would pay again at each reset.
            if (StaticData.GetData<AchievementData>(id) is { } achievement && !AchievementsController.GrantsSouls(achievement))
                Controllers.achievementsController.GrantRewardFromAchievement(achievement);
        }
    }

    /// <summary>Works in single precision. The damage can be more than a double holds.</summary>
    private static float GetWorldGoldBonus(float before, BigNumber attack) =>
        Math.Min(before + (float)Math.Floor(Math.Pow(attack.ToDouble(), 0.05)), float.MaxValue);

    private static void CarryOverPrimalBosses(UserDataModel live, UserDataModel next) =>
        next.primalNumberGenerator = live.primalNumberGenerator.SRand(Random.SafeSeed(Now));

    private static void CarryOverGilds(UserDataModel live, UserDataModel next)
    {
        foreach ((uint id, var hero) in live.heroCollection.heroes)
        {
            // Each hero starts as a new one and keeps only epicLevel; the other values of the old
            // hero are dropped.
            var newHero = HeroesController.GetNewHero(id);
            newHero.epicLevel = hero.epicLevel;
            next.heroCollection.heroes[id] = newHero;
        }
    }
}
