/*
 * Builds the table of skills in the constructor and answers questions about them by joining that
 * fixed table with the player's UserDataModel. The table holds what is the same for each player,
 * such as cooldown, icon and hero, while the model holds what was learnt, used and cooling down. A
 * skill counts as learnt once its id is a key in the model's skillCooldowns, so UnlockSkill only
 * has to write that entry. Init has to run after construction, because it compares the filled
 * table with the order of the skill bar.
 */
using Logic.Content;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>
/// The skills that heroes teach: boosts for a while and effects that work at once, each with its own cooldown.
/// Their state lies in the save, points in time are milliseconds of the server clock.
/// </summary>
public sealed partial class SkillsController : BaseController
{
    public const uint CLICKSTORM_SKILL = 1;
    public const uint DOUBLE_SKILL = 5;
    public const uint GOLDENCLICKS_SKILL = 6;
    public const uint DARK_RITUAL = 8;
    public const uint NUM_ACTION_BUTTONS = 9;

    /// <summary>
    /// Passed in place of a save field's name by skills that have no end time, here the dark ritual
    /// and reload.
    /// </summary>
    private const string NoEndTime = "nothing";
    /// <summary>
    /// Cooldowns are uint milliseconds, so 10 * Minute gives 600,000.
    /// </summary>
    private const uint Minute = TimeFormatter.MS_IN_MINUTES;
    private const uint Hour = TimeFormatter.MS_IN_HOUR;

    private readonly UserDataModel _model;

    /// <summary>When a special fight interrupted each skill.</summary>
    private readonly Dictionary<uint, long> _interruptions = [];

    /// <summary>
    /// Lives in memory and not in the save, so a new controller starts with activation enabled.
    /// </summary>
    private bool _skillActivationEnabled = true;

    public SkillsController(UserDataModel userData)
    {
        // The skills dictionary already exists here, since property initializers run before the
        // constructor's body; Add depends on that.
        _model = userData;
        // The last argument is the name of the save field with the end time, as text. Through
        // nameof it follows a rename of the field.
        Add(SkillType.FreeClicks, CTexts.clickstorm,
            ATexts.activates_a_temporary_auto_zararid_which_automatically_performs_10_clicks_per_second,
            cooldown: 10 * Minute, iconId: 7, heroId: 1, nameof(userData.skillClickstormEnd));
        Add(SkillType.DpsMultiplier, PTexts.powersurge, PTexts.plus_100_perc_DPS,
            cooldown: 10 * Minute, iconId: 108, heroId: 3, nameof(userData.skillDpsMultiplierEnd));
        Add(SkillType.CriticalClickChance, LTexts.lucky_strikes, PTexts.plus_50_perc_chance_of_critical_click,
            cooldown: 30 * Minute, iconId: 81, heroId: 10, nameof(userData.skillCriticalClickChanceEnd));
        Add(SkillType.GoldBonus, MTexts.metal_detector, PTexts.plus_100_perc_gold_dropped,
            cooldown: 30 * Minute, iconId: 67, heroId: 14, nameof(userData.skillGoldBonusEnd));
        Add(SkillType.Double, ETexts.energize, DTexts.doubles_the_effect_of_the_next_skill_you_use,
            cooldown: Hour, iconId: 112, heroId: 23, nameof(userData.skillDouble));
        Add(SkillType.WildGold, GTexts.golden_clicks, CTexts.clicks_give_s_perc_of_monster_gold,
            cooldown: Hour, iconId: 123, heroId: 16, nameof(userData.skillWildGoldEnd));
        Add(SkillType.ClickMultiplier, STexts.super_clicks, PTexts.plus_200_perc_click_damage,
            cooldown: Hour, iconId: 124, heroId: 21, nameof(userData.skillClickMultiplierEnd));
        Add(SkillType.DarkRitual, TTexts.the_dark_ritual,
            MTexts.multiply_your_current_dps_by_1_05_for_the_duration_of_your_world,
            cooldown: 8 * Hour, iconId: 76, heroId: 18, NoEndTime);
        Add(SkillType.Reload, RTexts.reload, RTexts.reduce_the_cooldown_of_the_last_skill_you_used_by_1_hour,
            cooldown: Hour, iconId: 51, heroId: 24, NoEndTime);
    }

    /// <summary>All skills by id.</summary>
    public Dictionary<uint, SkillData> skills { get; } = [];

    /// <summary>From left to right on the skill bar.</summary>
    public uint[] skillUnlockOrder { get; } = [1, 2, 3, 4, 6, 8, 7, 5, 9];

    private static long Now => ServerTimeKeeper.instance.timestamp;

    public override void Init()
    {
        // Reads the server clock, so ServerTimeKeeper.instance must be ready before Init runs.
        _prevTimestamp = Now;
        // Catches a skill that was added to the table without a place on the bar: ten skills
        // against nine places throw. The check compares counts and not ids.
        if (skillUnlockOrder.Length < skills.Count)
            throw new InvalidOperationException("The skill unlock order count differs from the actual skill count. Was a skill added or removed?");
    }

    /// <summary>An unknown id gives a record without values.</summary>
    public SkillData GetSkillData(uint id) => skills.TryGetValue(id, out var skill)
        ? skill
        : new SkillData(id, $"Skill {id}", $"Skill {id}", 0, 0, 0, SkillType.Unassigned, "");

    /// <summary>
    /// The hero comes from the static data by the heroId in the table. An unknown skill is looked
    /// up as hero 0, and the result may be null.
    /// </summary>
    public HeroData? GetHeroForSkill(uint id) => StaticData.GetData<HeroData>(GetSkillData(id).heroId);

    /// <summary>The skill's English name.</summary>
    public string GetSkillName(uint id) => GetSkillData(id).name;

    /// <summary>
    /// Gives 0 for an unknown id, from the record that GetSkillData makes up.
    /// </summary>
    public uint GetIconID(uint id) => GetSkillData(id).iconId;

    /// <summary>
    /// The key decides and not its value: a learnt skill whose cooldown entry is 0 is unlocked as
    /// well.
    /// </summary>
    public bool IsSkillUnlocked(uint id) => _model.skillCooldowns.ContainsKey(id);
    public bool IsSkillLocked(uint id) => !IsSkillUnlocked(id);
    public bool HasAnySkills() => _model.skillCooldowns.Count > 0;
    public bool HasUsedAnySkills() => _model.usedSkills.Count > 0;
    public uint GetLastUsedSkillId() => _model.lastSkillUsed;

    /// <summary>The skill is learnt and was never used.</summary>
    public bool IsNewSkill(uint id) => IsSkillUnlocked(id) && !_model.usedSkills.ContainsKey(id);

    /// <summary>
    /// Goes through the ids of the table and not those of the save, and stops at the first new
    /// skill.
    /// </summary>
    public bool HasNewSkill() => skills.Keys.Any(IsNewSkill);

    /// <summary>
    /// Writing 0 creates the entry that marks the skill as learnt. For a skill that is already
    /// learnt it overwrites the stored cooldown.
    /// </summary>
    public void UnlockSkill(uint id)
    {
        _model.skillCooldowns[id] = 0;
        // The flag lets the event through for the first skill only; later unlocks end here.
        if (_model.persistentVars.didPurchaseSkill)
            return;
        _model.persistentVars.didPurchaseSkill = true;
        Controllers.userDataController.TrackEvent("step_060_purchased_skill", null);
    }

    /// <summary>
    /// Takes the skill id as decimal text; null, a negative number or anything else that is no uint
    /// throws.
    /// </summary>
    public void UpgradeGetSkill(string parameters) => UnlockSkill(uint.Parse(parameters));

    /// <summary>
    /// While this is false, the replay of autoclicked skills after a pause returns without casting.
    /// </summary>
    public bool IsSkillActivationEnabled() => _skillActivationEnabled;
    public void EnableSkillActivation() => _skillActivationEnabled = true;
    public void DisableSkillActivation() => _skillActivationEnabled = false;

    /// <summary>
    /// The enum's number becomes the id and the key, so registering a type twice replaces the first
    /// record. Name and description are stored untranslated, whatever language the player uses.
    /// </summary>
    private void Add(
        SkillType type, GameText name, GameText description, uint cooldown, uint iconId, uint heroId, string timeEndId)
    {
        uint id = (uint)type;
        skills[id] = new SkillData(
            id, name.GetUntranslatedText(), description.GetUntranslatedText(), cooldown, iconId, heroId, type, timeEndId);
    }
}
