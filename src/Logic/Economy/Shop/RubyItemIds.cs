/*
 * Keys by which ShopPurchaseController picks what a purchase does: its goods table holds items
 * that it grants itself, its services table those that the seller performs. Ids are matched there
 * exactly, letter case included.
 */
namespace Logic.Economy;

/// <summary>Items of the shop that sells for rubies.</summary>
public static class RubyItemIds
{
    public const string GOLD_PACK_1 = "goldpack1";
    public const string HERO_PACK_1 = "heropack1";
    public const string SOUL_PACK_1 = "soulpack1";
    public const string DAMAGE_X_2 = "2xdamage";
    public const string RELICS_X_3 = "3relics";
    public const string AUTOZARARID_2 = "1autoclicker";
    /// <summary>
    /// The amount bought under this id counts hours. Under the four ids below it counts packs, so
    /// an amount of 2 of timelapse24 gives 48 hours.
    /// </summary>
    public const string TIMELAPSE = "timelapse";
    public const string TIMELAPSE_8_HRS = "timelapse8";
    public const string TIMELAPSE_24_HRS = "timelapse24";
    public const string TIMELAPSE_48_HRS = "timelapse48";
    public const string TIMELAPSE_168_HRS = "timelapse168";
    public const string HIRE_MERCENARY = "hireMerc";
    public const string CREATE_GUILD = "createGuild";
    public const string TITAN_FIGHT = "titanFight";
    public const string BONUS_IMMORTAL_FIGHT = "bonusImmortalFight";
    public const string RETRY_IMMORTAL_FIGHT = "retryImmortalFight";
    public const string MULTIPLY_OFFLINE_GOLD = "multiplyOfflineGold";
    public const string REVIVE_MERCENARY = "reviveMerc";
    public const string REROLL_QUESTS_FOR_MERCENARY = "rerollQuestsForMerc";
    public const string FASTER_MONSTER_RESPAWN = "fastermonsterrespawn";
    public const string GILDED_HERO_X_1 = "gildedhero";
    public const string HERO_SOUL_X_1 = "herosoul";
    public const string RELIC_X_1 = "relic";
}
