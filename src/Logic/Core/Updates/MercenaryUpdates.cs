/*
 * Collects redraw bits for mercenaries, indexed by place and not by id. Two kinds of bits share a
 * word: the UPDATE bits mean that a part is out of date, the SHOW bits ask for a quip or an
 * animation. Events about one mercenary mostly go through Update, which asks the mercenary
 * controller for the place; events that can change quest rewards mark all places.
 */
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Core;

/// <summary>Mercenaries, by the place that they were given when they came.</summary>
public sealed class MercenaryUpdates : RefreshTracker
{
    public const int UPDATE_MERC_IN_SLOT = 1;
    public const int UPDATE_MERC_MORTAL_STATUS = 2;
    public const int UPDATE_MERC_NAME = 4;
    public const int UPDATE_MERC_LEVEL = 8;
    public const int UPDATE_MERC_QUEST_STATUS = 16;
    public const int UPDATE_DISMISS_OPTION = 32;
    public const int UPDATE_BUTTON_TEXT = 64;
    public const int SHOW_NEWBIE_QUIP = 1024;
    public const int SHOW_QUEST_START_QUIP = 2048;
    public const int SHOW_REVIVE_QUIP = 4096;
    public const int SHOW_LEVEL_UP_ANIM = 8192;
    public const int REFRESH_MERCENARY = 16384;
    public const int UPDATE_LABEL_MAKERS = 32768;

    /// <summary>All bits but those for what is shown once, when it happens.</summary>
    public const int UPDATE_ALL =
        0xFFFFFF & ~(SHOW_NEWBIE_QUIP | SHOW_QUEST_START_QUIP | SHOW_REVIVE_QUIP | SHOW_LEVEL_UP_ANIM);

    /// <summary>
    /// The largest index and not a count: the flag handler adds one, which gives five words for
    /// places 0 to 4.
    /// </summary>
    private const int LAST_PLACE = 4;

    /// <summary>
    /// The base class sets UPDATE_ALL when controllers are initialised. As that leaves the SHOW
    /// bits out, a full redraw does not replay quips or animations.
    /// </summary>
    public MercenaryUpdates() : base(new FlagHandler(LAST_PLACE), UPDATE_ALL)
    {
        FollowMercenaries();
        FollowQuestRewards();
        GameEvents.LanguageChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        UserDataEvents.DisplayScientificNotationToggled += _ => _flagHandler.AddFlagsToAll(UPDATE_MERC_LEVEL | UPDATE_MERC_QUEST_STATUS);
        UserDataEvents.LabelMakerAmountChanged += _ => _flagHandler.AddFlagsToAll(UPDATE_LABEL_MAKERS);
    }

    /// <summary>
    /// For callers elsewhere: the subscriptions here set this bit only as part of UPDATE_ALL.
    /// </summary>
    public void UpdateDismissButton() => _flagHandler.AddFlagsToAll(UPDATE_DISMISS_OPTION);

    private void FollowMercenaries()
    {
        MercenaryEvents.MercenaryAdded += mercenary =>
        {
            // The quip bit goes to the newcomer alone and must be set separately, because
            // UPDATE_ALL in the next step does not contain it.
            Update(mercenary, SHOW_NEWBIE_QUIP);
            _flagHandler.AddFlagsToAll(UPDATE_ALL);
        };
        MercenaryEvents.MercenaryBuried += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        MercenaryEvents.MercenaryDismissed += _ => _flagHandler.AddFlagsToAll(UPDATE_ALL);
        MercenaryEvents.MercenaryRevived += mercenary =>
            Update(mercenary, SHOW_REVIVE_QUIP | UPDATE_MERC_QUEST_STATUS | UPDATE_MERC_MORTAL_STATUS);
        MercenaryEvents.MercenaryNameChanged += mercenary => Update(mercenary, UPDATE_MERC_NAME);
        MercenaryEvents.MercenaryStartedQuest += mercenary => Update(mercenary, SHOW_QUEST_START_QUIP | UPDATE_MERC_QUEST_STATUS);
        MercenaryEvents.MercenaryFinishedQuest += (mercenary, _) => Update(mercenary, UPDATE_MERC_QUEST_STATUS);
        MercenaryEvents.MercenaryLeveledUp += mercenary => Update(mercenary, SHOW_LEVEL_UP_ANIM | UPDATE_MERC_LEVEL);
    }

    /// <summary>What a quest pays depends on how strong the player is.</summary>
    private void FollowQuestRewards()
    {
        HeroEvents.HeroLeveledUp += (_, _, _) => UpdateQuests();
        HeroEvents.HeroEpicLevelChanged += (_, _, _) => UpdateQuests();
        AncientEvents.AncientLeveledUp += _ => UpdateQuests();
        OutsiderEvents.OutsiderLeveledUp += _ => UpdateQuests();
        ItemEvents.ItemAdded += _ => UpdateQuests();
        ItemEvents.ItemUpgraded += _ => UpdateQuests();
        ItemEvents.ItemMoved += (_, _, _) => UpdateQuests();
        ZoneEvents.ZoneChanged += _ => UpdateQuests();
    }

    /// <summary>
    /// The events that lead here are not about one mercenary, so all five places are marked, even
    /// those without a mercenary.
    /// </summary>
    private void UpdateQuests() => _flagHandler.AddFlagsToAll(UPDATE_MERC_QUEST_STATUS);

    private void Update(MercenaryModel mercenary, int flags)
    {
        int place = Controllers.mercenaryController.GetMercenaryCreationIndex(mercenary);
        // The place indexes the flag array directly, so a negative one has to be dropped; AddFlags
        // would throw on it.
        if (place >= 0)
            _flagHandler.AddFlags(place, flags);
    }
}
