/*
 * Holds changes that carry a save from one build's rules to the next, some made on its fields and
 * some through the controllers, which must already be working on this same save. The steps keep no
 * record of having run. Version115 subtracts and Version108 adds, so running either twice would
 * change the player's counts twice; the caller has to see to it that each runs once.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

/// <summary>The steps that a save takes once, each named after the build that brought it.</summary>
public static partial class VersionChecker
{
    /// <summary>Autoclickers bought for money are no longer counted among the others on phones.</summary>
    private static void Version115(UserDataModel save)
    {
        // Of 10 autoclickers with 3 bought, 7 remain. With 2 and 3 the count is left alone, as it
        // would fall below zero.
        if (Platform.IsMobileDisplay() && save.iapAutoZararids > 0 && save.autoclickers >= save.iapAutoZararids)
            save.autoclickers -= save.iapAutoZararids;
    }

    private static void Version112(UserDataModel save)
    {
        if (save.epicHeroSeed >= 0)
            return;
        Log.Write("fixing negative gild seed");
        // Gilds, extra gilds and the mark of how far they were received are cleared together, so
        // that they still agree.
        foreach (var hero in save.heroCollection.heroes.Values)
            hero.epicLevel = 0;
        save.extraGildsAwarded = 0;
        save.epicHeroReceivedUpTo = 0;
    }

    /// <summary>Works out anew what the upgrades do for each hero.</summary>
    private static void Version111(UserDataModel save)
    {
        // Back to 1 first, so that invoking the bought upgrades again doesn't come on top of what
        // they gave before.
        foreach (var hero in save.heroCollection.heroes.Values)
            hero.upgradeDamageMultiplier = 1;
        InvokeBoughtUpgrades("upgradeHeroPercent");
        Controllers.attributes.Recalculate();
    }

    private static void Version110(UserDataModel save)
    {
        // The heroes' own multipliers are renewed before the attributes and the damage totals, so
        // that the totals don't rest on old values.
        foreach (var hero in save.heroCollection.heroes.Values)
            Controllers.heroesController.RecalculateDamageMultiplier(hero);
        Controllers.attributes.Recalculate();
        Controllers.damageController.RecalculateDPS();
        Controllers.damageController.RecalculateClickDamage();
        // Only queued here; the transcension doesn't run as part of this step.
        if (save.transcendent)
            Controllers.ascensionController.QueueForceTranscension();
    }

    private static void Version108(UserDataModel save)
    {
        // Four autoclickers bring 200 rubies, and the player keeps the autoclickers.
        if (Platform.IsPS4())
            save.rubies += save.autoclickers * 50;
    }

    private static void Version107(UserDataModel save) => save.hasSeenNewShopItems = true;

    private static void Version103(UserDataModel save)
    {
        save.persistentVars.bossFailureNotificationsEnabled = true;
        save.persistentVars.goldNotificationsEnabled = true;
        save.persistentVars.mercenaryNotificationsEnabled = true;
    }

    private static void Version102(UserDataModel save)
    {
        // With a highest zone of 500, a save that never transcended gets 500 here and 0 below; a
        // transcendent one keeps its earlier value here and gets 500 below.
        if (!save.transcendent)
            save.pretranscendentHighestFinishedZone = save.highestFinishedZonePersist;
        save.transcendentHighestFinishedZone = save.transcendent ? save.highestFinishedZonePersist : 0;
    }

    private static void Version101(UserDataModel save) => save.numAscensionsThisTranscension = save.numWorldResets;

    /// <summary>Some ancients may go further than before: those who had reached their end start from a fitting level.</summary>
    private static void Version100(UserDataModel save)
    {
        if (save.transcendent)
            return;
        foreach (var ancient in save.ancients.ancients.Values)
        {
            var level = Controllers.ancientsController.GetNewLevelForOldCap(ancient.id);
            // -1 or less means that this ancient gets no new level; 0 would be taken as a level.
            if (level <= -1)
                continue;
            ancient.level = level;
            Controllers.ancientsController.AddArtificiallyRaisedAncient(ancient.id);
        }
    }
}
