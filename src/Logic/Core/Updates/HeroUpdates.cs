/*
 * Translates game events into bits that say which parts of a hero's entry must be redrawn. The
 * constructor subscribes in three groups: events that name one hero, events that concern the whole
 * list, and relic events. The handlers add bits to the inherited flag handler and draw nothing
 * themselves, so repeated events before a redraw merge until the reader clears the entry.
 */
using Logic.Content;
using Logic.Gameplay;

namespace Logic.Core;

public sealed class HeroUpdates : RefreshTracker
{
    public const int UPDATE_COST = 1;
    public const int UPDATE_SINGLE_LEVEL_COST = 2;
    public const int UPDATE_AFFORDABLE = 4;
    public const int UPDATE_LEVEL = 8;
    public const int UPDATE_DAMAGE = 16;
    public const int UPDATE_GILDED_STATUS = 32;
    public const int UPDATE_UPGRADES = 64;
    public const int UPDATE_SIZE = 128;
    public const int UPDATE_NAME = 256;
    public const int UPDATE_ORANGEFISH_STATUS = 512;
    public const int REFRESH_HERO = 1024;
    public const int UPDATE_AUTOZARARID = 2048;
    public const int UPDATE_INDIVIDUAL_HERO_DPS_VISIBLE = 4096;
    /// <summary>
    /// The low 24 bits: all bits named above and spare ones, so a new bit below 1 &lt;&lt; 24 is
    /// covered without a change here.
    /// </summary>
    public const int UPDATE_ALL = 0xFFFFFF;

    /// <summary>
    /// What a relic can alter in a hero's entry: 1 | 2 | 16 = 19.
    /// </summary>
    private const int UPDATE_RELIC_EFFECTS = UPDATE_COST | UPDATE_SINGLE_LEVEL_COST | UPDATE_DAMAGE;

    public HeroUpdates() : base(new FlagHandler(StaticData.GetAllIDs<HeroData>()), UPDATE_ALL)
    {
        FollowSingleHeroes();
        FollowAllHeroes();
        FollowRelics();
    }

    private void FollowSingleHeroes()
    {
        HeroEvents.HeroLeveledUp += (hero, _, _) => _flagHandler.AddFlags(
            hero.id,
            UPDATE_COST | UPDATE_SINGLE_LEVEL_COST | UPDATE_AFFORDABLE | UPDATE_LEVEL | UPDATE_DAMAGE | UPDATE_UPGRADES);
        HeroEvents.HeroEpicLevelChanged += (hero, _, _) => _flagHandler.AddFlags(hero.id, UPDATE_DAMAGE | UPDATE_GILDED_STATUS);
        HeroEvents.HeroEntryMaximized += hero => _flagHandler.AddFlags(hero.id, UPDATE_SIZE);
        HeroEvents.HeroEntryMinimized += hero => _flagHandler.AddFlags(hero.id, UPDATE_SIZE);
        HeroEvents.HeroOrangeFishRewardInitialized += hero => _flagHandler.AddFlags(hero.id, UPDATE_ORANGEFISH_STATUS);
        HeroEvents.HeroOrangeFishRewardClaimed += hero => _flagHandler.AddFlags(hero.id, UPDATE_ORANGEFISH_STATUS);
        UpgradeEvents.HeroUpgraded += hero => _flagHandler.AddFlags(hero.id, UPDATE_DAMAGE);
        // This event passes the id itself and not the hero.
        AutoclickerEvents.AutoZararidAddedToHero += heroId => _flagHandler.AddFlags(heroId, UPDATE_AUTOZARARID);
    }

    private void FollowAllHeroes()
    {
        GameEvents.GameReset += () => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        GameEvents.LanguageChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        HeroEvents.RecalculateAllHeroLevelCosts += () => _flagHandler.AddFlagsToAll(UPDATE_COST | UPDATE_SINGLE_LEVEL_COST | UPDATE_AFFORDABLE);
        UserDataEvents.RestrictToNthLevelToggled += _ => _flagHandler.AddFlagsToAll(UPDATE_COST | UPDATE_AFFORDABLE);
        GameEvents.HeroLevelScalingChanged += () => _flagHandler.AddFlagsToAll(UPDATE_COST | UPDATE_AFFORDABLE);
        // Gold decides what can be bought and not what it costs, so the cost bits stay out.
        GoldEvents.GoldAmountChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_AFFORDABLE | UPDATE_UPGRADES);
        UpgradeEvents.AllHeroesUpgraded += () => _flagHandler.AddFlagsToAll(UPDATE_DAMAGE);
        UserDataEvents.HeroSoulsAmountChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_DAMAGE);
        // The values stay the same and just their text changes, so UPDATE_AFFORDABLE is not
        // needed.
        UserDataEvents.DisplayScientificNotationToggled += _ => _flagHandler.AddFlagsToAll(
            UPDATE_COST | UPDATE_SINGLE_LEVEL_COST | UPDATE_LEVEL | UPDATE_DAMAGE);
        UserDataEvents.ShowHeroDPSToggled += _ => _flagHandler.AddFlagsToAll(UPDATE_INDIVIDUAL_HERO_DPS_VISIBLE);
    }

    private void FollowRelics()
    {
        ItemEvents.ItemMoved += (_, from, to) =>
        {
            // Both ends are checked: equipping has the equipment slot in to, taking off has it in
            // from. If both are equipment slots, the second call sets the same bits again without
            // effect.
            OnRelicChanged(from);
            OnRelicChanged(to);
        };
        ItemEvents.ItemSalvaged += (_, slot) => OnRelicChanged(slot);
        // The event carries the relic but no slot, so the slot is looked up by uid.
        ItemEvents.ItemUpgraded += relic => OnRelicChanged(Controllers.itemsController.GetSlotFromItem(relic.uid));
    }

    private void OnRelicChanged(int slot)
    {
        if (IsEquipmentSlot(slot))
            _flagHandler.AddFlagsToAll(UPDATE_RELIC_EFFECTS);
    }
}
