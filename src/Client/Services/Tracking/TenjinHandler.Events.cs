/*
 * Picks out the game's milestones and sends them as events with text parameters. Subscribe
 * connects the handlers; these decide whether a moment counts, mostly whether it is the first of
 * its kind. What has been told is remembered in flags and a zone number in Saved and, for guilds,
 * in _told. Ad revenue takes another way: OnVideoReported records it directly with the kit and
 * checks MaySend itself.
 */
using System.Globalization;
using System.Text.Json;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Services;

/// <summary>The moments that are told.</summary>
public sealed partial class TenjinHandler
{
    /// <summary>
    /// Both the event name and the key in _told.
    /// </summary>
    private const string FirstGuildJoin = "first_guild_join";

    private void Subscribe()
    {
        Kits.Videos.Reported += OnVideoReported;
        GameEvents.PlayerAscended += OnPlayerAscended;
        GameEvents.PlayerTranscended += OnPlayerTranscended;
        HeroEvents.HeroLeveledUp += OnHeroLeveledUp;
        // The flag is passed by reference so that SendOnce can read and set it.
        SkillEvents.SkillFirstTimeEverUsed += _ => SendOnce(ref Saved.didLogFirstSkillUsed, "first_skill_use");
        AncientEvents.AncientPurchased += OnAncientPurchased;
        ZoneEvents.NewHighestZoneFinished += OnNewHighestZoneFinished;
        GuildEvents.GuildCreated += OnGuildCreated;
        GuildEvents.JoinGuildRequestSent += OnGuildJoined;
        GuildEvents.AutoJoinGuildRequestSent += OnGuildJoined;
        GuildEvents.LeftGuild += OnGuildLeft;
        GuildEvents.StartRaidFight += OnRaidStarted;
        GuildEvents.RaidFightEnded += OnRaidEnded;
        GuildEvents.ImmortalRaidRewardsCollected += OnRaidRewards;
        UserDataEvents.RubiesAdded += OnRubiesAdded;
    }

    private void OnVideoReported(VideoStep step, VideoInfo video)
    {
        if (step == VideoStep.RevenuePaid && MaySend)
            Kits.RevenueAttribution.RecordImpression(JsonSerializer.Serialize(video));
    }

    private void OnPlayerAscended(UserDataModel before)
    {
        // The save predates the ascension, so 0 means that none came before it in this
        // transcension.
        if (before.numAscensionsThisTranscension == 0)
            SendEvent("first_ascension");
    }

    private void OnPlayerTranscended(UserDataModel before)
    {
        if (before.numberOfTranscensions == 0)
            SendEvent("first_transcension");
    }

    private void OnHeroLeveledUp(HeroModel hero, long levelBefore, long levelAfter)
    {
        // Progress is checked as well as the flag, so an advanced save without the flag does not
        // report a first hero level.
        if (!Saved.didLogFirstHeroLeveled && Controllers.ascensionController.GetTotalAscensions() == 0 && !Player.IsTranscendent())
            SendOnce(ref Saved.didLogFirstHeroLeveled, "first_hero_level");
    }

    private void OnAncientPurchased(AncientModel ancient)
    {
        // Expects the new ancient to be counted already. A save that has had 2 or more reports
        // nothing.
        if (Player.GetUserDataModel().highestHistoricAncients == 1)
            SendOnce(ref Saved.didLogFirstAncientPurchased, "first_ancient_purchase");
    }

    /// <summary>
    /// The or joins the two origins within the pattern, so the purchase count is tested for both of
    /// them.
    /// </summary>
    private void OnRubiesAdded(double amount, RubiesOrigin origin)
    {
        // A purchase is counted after its goods have come.
        if (origin is RubiesOrigin.ShopPurchase or RubiesOrigin.OfferPurchase && Player.HasExactCountOfPurchasesRegistered(0))
            SendOnce(ref Saved.didLogFirstRubyPurchase, "first_ruby_purchase");
    }

    private void OnNewHighestZoneFinished(ZoneModel zone)
    {
        if (Player.IsTranscendent() || Saved.didLogAllZoneMilestones)
            return;
        // Needs milestones in ascending order. Were they 10, 20 and 30, with 10 logged, finishing
        // zone 25 would skip 10, send 20 and leave 30 for later. A jump over several sends one
        // event for each.
        foreach (int milestone in _zoneMilestones)
        {
            if (zone.level < milestone || Saved.highestZoneMilestoneLogged >= milestone)
                continue;
            Saved.highestZoneMilestoneLogged = milestone;
            SendEvent("zone_milestone", ("zone", milestone.ToString()));
        }
        // Once the last milestone is logged, later calls return at the top without going through
        // the list.
        Saved.didLogAllZoneMilestones = Saved.highestZoneMilestoneLogged == _zoneMilestones[^1];
    }

    private void OnGuildCreated()
    {
        // Founding a guild uses up the first join, so a guild joined afterwards is not reported as
        // the first.
        _told.Add(FirstGuildJoin);
        SendEvent("guild_created");
    }

    private void OnGuildJoined()
    {
        // Add answers false if the name is there already. Sent requests count as joining, whether
        // chosen or automatic.
        if (_told.Add(FirstGuildJoin))
            SendEvent(FirstGuildJoin);
    }

    private void OnGuildLeft() => SendEvent("guild_left", ("is_guild_master", Write(Controllers.guildController.IsPlayerGuildMaster())));

    private void OnRaidStarted(FightModel fight)
    {
        SendEvent("guild_raid_started", KindOf(fight), LevelOf(fight));
        // A bought fight sends this in addition to the start event, with the cost as the guild
        // controller gives it at that moment.
        if (fight.isPurchasedFight)
            SendEvent("guild_raid_ruby_spent", KindOf(fight), LevelOf(fight), ("ruby_cost", $"{Controllers.guildController.GetRetryFightRubyCost()}"));
    }

    private void OnRaidEnded(FightModel fight) =>
        SendEvent("guild_raid_finished", KindOf(fight), LevelOf(fight), ("monster_killed", Write(fight.monsterKilled)));

    private void OnRaidRewards(double immortalSouls, double rubies) =>
        SendEvent("guild_raid_rewards_collected", ("immortal_souls", Write(immortalSouls)), ("rubies", Write(rubies)));

    /// <summary>
    /// The bonus flag goes before the fight type: a bonus fight of type Titan is "bonus", not
    /// "legacy".
    /// </summary>
    private static (string, string) KindOf(FightModel fight) =>
        ("raid_type", fight.isBonusFight ? "bonus" : fight.fightType == FightType.Titan ? "legacy" : "immortal");

    private static (string, string) LevelOf(FightModel fight) => ("level", $"{fight.curLevel}");
    private static string Write(bool answer) => answer ? "true" : "false";
    /// <summary>
    /// Two decimals and a point in any system language: 1234.5 becomes "1234.50".
    /// </summary>
    private static string Write(double amount) => amount.ToString("F2", CultureInfo.InvariantCulture);
}
