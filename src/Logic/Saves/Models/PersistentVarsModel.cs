/*
 * Small flags and counters that UserDataModel marks both Ascend and Transcend, so that a hint
 * already dealt with doesn't return with the next run. The class only stores them; there is no
 * logic here.
 */
using Logic.Core;

namespace Logic.Saves;

/// <summary>Hints still to show, notification switches and seasonal counters.</summary>
public sealed class PersistentVarsModel : Model
{
    /// <summary>
    /// These start as true, meaning the hint is still to come, while the "did" flags below start as
    /// false and turn true once the thing has happened. Mind the opposite sense when adding one.
    /// </summary>
    [Saved] public bool showBossDefeatHelp = true;
    [Saved] public bool showLevel100Help = true;
    [Saved] public bool showPrimalBossHelp = true;
    [Saved] public bool showGildedHeroHelp = true;
    [Saved] public bool showItemHelp = true;
    [Saved] public bool showAscensionHint = true;
    [Saved] public long bossDefeatHelpTimestamp;
    [Saved] public long ascensionHintTimestamp;
    [Saved] public long previousPermaAdsTimestamp;
    [Saved] public long previousEventAdsTimestamp;
    [Saved] public long previousMainScreenAdsTimestamp;
    [Saved] public bool didPurchaseSkill;
    [Saved] public bool didUseSkill;
    [Saved] public bool didOpenShop;
    [Saved] public bool didOpenAncientScreen;
    [Saved] public bool didOpenOnlineSave;
    [Saved] public bool didShowTranscendenceNews;
    /// <summary>
    /// One-time marks for logging: each keeps a first event from being logged again.
    /// </summary>
    [Saved] public bool didLogFirstHeroLeveled;
    [Saved] public bool didLogFirstSkillUsed;
    [Saved] public bool didLogFirstAncientPurchased;
    [Saved] public bool didLogFirstRubyPurchase;
    [Saved] public int highestZoneMilestoneLogged;
    [Saved] public bool didLogAllZoneMilestones;
    [Saved] public uint pwbWon;
    [Saved] public uint pwbPlayed;
    [Saved] public uint pwbClosest;
    [Saved] public uint plimsyCoins;
    [Saved] public uint karma;
    [Saved] public long plimsyCoinRequestDonationTimestamp;
    [Saved] public bool pwbHelp;
    /// <summary>
    /// The notification switches are on for a new save.
    /// </summary>
    [Saved] public bool bossFailureNotificationsEnabled = true;
    [Saved] public bool goldNotificationsEnabled = true;
    [Saved] public bool cooldownNotificationsEnabled = true;
    [Saved] public bool mercenaryNotificationsEnabled = true;
    /// <summary>
    /// A double, unlike the long timestamps above.
    /// </summary>
    [Saved] public double nextRatePromptTime;
    [Saved] public uint halloweenSaleBuys;
    [Saved] public uint christmasSaleBuys;
    [Saved] public bool allVisualEffects = true;
    [Saved] public bool preloadAds = true;
    [Saved] public bool fullScreen;
}
