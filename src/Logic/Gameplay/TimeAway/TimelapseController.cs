using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Gameplay;

/// <summary>
/// Turns a span of time into progress without playing it: zone after zone at a known price in seconds.
/// Used for the time that the game was closed, for bought hours, and after a long pause.
/// </summary>
public sealed partial class TimelapseController : BaseController
{
    /// <summary>
    /// After this time every skill has done all that lasts: the dark ritual works twenty times, with hours between.
    /// </summary>
    private const long LongestReplayMS = 30L * TimeFormatter.MS_IN_DAYS;

    private static float _numHoursPurchased;

    private MonsterModel _defaultMonster = null!;
    private MonsterModel _defaultBoss = null!;

    static TimelapseController() => FreshProcess.OnReset(() => _numHoursPurchased = 0);

    public override void Init()
    {
        _defaultMonster = Controllers.monsterController.GetDefaultMonster();
        _defaultBoss = Controllers.monsterController.GetDefaultMonster();
        _defaultBoss.isBoss = true;
    }

    /// <summary>Pays the time since the game was last saved.</summary>
    public void DoOfflineProgress()
    {
        var player = Controllers.userDataController;
        bool progressed = false;
        if (!player.IsNewPlayer())
        {
            float hours = TimeFormatter.MSToHours(ServerTimeKeeper.instance.timestamp - player.GetPrevLoginTimestamp());
            var info = HandleTimeLapse(TimelapseType.OfflineProgress, hours, FirstUnfinishedZone, 0);
            GameEvents.OfflineProgressPerformed(info);
            progressed = info.didPlayerProgress;
        }
        if (!progressed)
            Controllers.adController.IncrementAdSegment();
    }

    public TimelapseInfo DoTimelapse(float hours, bool fromAppFocus)
    {
        var info = HandleTimeLapse(TimelapseType.ShopPurchase, hours, FirstUnfinishedZone, 0);
        if (!fromAppFocus)
            Controllers.userDataController.IncrementTimelapseCount();
        GameEvents.TimelapsePerformed(info);
        return info;
    }

    public TimelapseInfo BuyTimelapse(float hours)
    {
        _numHoursPurchased += hours;
        return DoTimelapse(hours, false);
    }

    public float GetNumTimelapseHoursRecentlyPurchased() => _numHoursPurchased;
    public void ClearTimelapsePurchaseLog() => _numHoursPurchased = 0;

    /// <summary>Follows the player's progress mode, and the skills and clicks of the autoclickers count too.</summary>
    /// <param name="currentProgress">How much of the starting zone is done, from 0 to 1.</param>
    /// <param name="goesOn">Heroes leave the starting zone also without progress mode.</param>
    public TimelapseInfo DoTimelapseAfterUnpause(float hours, int startingZone, float currentProgress, bool goesOn = false)
    {
        ProcessSkillAutoclicks();
        Controllers.skillsController.CheckIfActiveSkillsExpired();
        bool staysInZone = !goesOn && !Controllers.settingsController.IsProgressModeEnabled();
        var info = HandleTimeLapse(TimelapseType.ReturnFromPause, hours, startingZone, currentProgress, staysInZone);
        GameEvents.TimelapsePerformed(info);
        return info;
    }

    public string DescribeTimelapse(TimelapseInfo info)
    {
        string text = "";
        if (info.zonesBeaten > 1)
            text += "\n" + MiscTexts.s_zones_beaten.Localize(NumericFuncs.Shorten(info.zonesBeaten - 1));
        if (info.soulsGained > 0)
            text += "\n" + YTexts.you_gained_s_hero_souls.Localize(NumericFuncs.Shorten(info.soulsGained));
        return text + "\n" + YTexts.you_gained_s_gold_excl.Localize(NumericFuncs.Shorten(info.goldGained));
    }

    private static int FirstUnfinishedZone => Controllers.userDataController.GetHighestFinishedZone() + 1;

    /// <summary>Casts the skills that autoclickers kept running, each at the moment when it was ready again.</summary>
    private static void ProcessSkillAutoclicks()
    {
        var skills = Controllers.skillsController;
        if (!skills.IsSkillActivationEnabled())
            return;

        long now = ServerTimeKeeper.instance.timestamp;
        uint[] kept = [.. skills.skillUnlockOrder.Where(skill =>
            skills.IsSkillUnlocked(skill) && Controllers.autoClickController.HasAutoclickerForSkill(skill))];
        while (kept.Length > 0)
        {
            uint next = kept.MinBy(skills.GetSkillCooldownEndTime);
            long ready = Math.Max(skills.GetSkillCooldownEndTime(next), now - LongestReplayMS);
            if (ready > now)
                return;
            skills.OnSkillClick(next, true, ready);
            if (ready == now)
                return;
        }
    }
}
