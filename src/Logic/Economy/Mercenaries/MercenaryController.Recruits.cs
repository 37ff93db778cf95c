using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>How mercenaries come. A player without any gets one for nothing, at first at once and later after a while.</summary>
public sealed partial class MercenaryController
{
    public const int RECRUIT_TIMER_DURATION = 8 * TimeFormatter.MS_IN_HOUR;

    private const uint Portraits = 15;
    private const uint WinterPortraits = 3;

    private static int _numMercenariesHired;

    static MercenaryController() => FreshProcess.OnReset(() => _numMercenariesHired = 0);

    /// <summary>Hires a mercenary for rubies.</summary>
    public MercenaryModel HireMercenary()
    {
        _numMercenariesHired++;
        var mercenary = AddRandomMercenary();
        MercenaryEvents.MercenaryHired(mercenary);
        return mercenary;
    }

    public int GetNumMercenariesRecentlyHired() => _numMercenariesHired;
    public void ClearMercenaryPurchaseLog() => _numMercenariesHired = 0;

    /// <summary>Runs with every step of the game.</summary>
    public void UpdateRecruitmentTimer()
    {
        if (!CanAccessMercenaries() || GetEffectiveMercCount() > 0)
            return;
        if (!_model.hasGivenOneFreeRecruit)
        {
            AddRandomMercenary();
            _model.hasGivenOneFreeRecruit = true;
        }
        else if (GetElapsedRecruitTime(Now) <= 0)
        {
            GetNewMercenaryFromRecruitTimer(Now);
        }
    }

    /// <returns>The seconds until the next recruit, or -1 when nobody is on the way.</returns>
    public long GetElapsedRecruitTime(long timestamp)
    {
        if (_model.startRecruitTime < 1)
            return -1;
        // After a clock was set back the start can lie ahead. No more than the whole wait is shown.
        long waited = Math.Max(0, timestamp - _model.startRecruitTime);
        return Math.Max(0, RECRUIT_TIMER_DURATION - waited) / 1000;
    }

    public void GetNewMercenaryFromRecruitTimer(long timestamp)
    {
        if (_model.mercenaries.Count > 0 || timestamp < _model.startRecruitTime + RECRUIT_TIMER_DURATION)
            return;
        AddRandomMercenary();
        StopRecruitTime();
    }

    public void StopRecruitTime() => _model.startRecruitTime = 0;

    /// <summary>
    /// All draws but the picture's come from a saved generator, in this order: a reload brings the same mercenary.
    /// </summary>
    /// <returns>The new mercenary, even when all places are taken and he has not stayed.</returns>
    public MercenaryModel AddRandomMercenary()
    {
        _orderedMercs = null;
        var roller = _model.mercRoller;
        var mercenary = new MercenaryModel
        {
            createTime = Now,
            level = 1,
            name = RollName(roller),
            phrase1 = "",
            phrase2 = _deathPhrases[roller.Range(0, _deathPhrases.Length - 1)].GetUntranslatedText(),
            assetId = RollPortrait(),
            rarity = roller.WeightedChoice(_rarityChances),
        };
        RollTalent(mercenary, roller);
        mercenary.roller.SRand(Random.SafeSeed(roller.Rand() + 1));
        GenerateDeathTime(mercenary);
        Save.rarestMercenaryEver = Math.Max(Save.rarestMercenaryEver, mercenary.rarity);

        bool hasPlace = TryGivePlace(mercenary);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.MERCENARIES);
        if (hasPlace)
        {
            StopRecruitTime();
            MercenaryEvents.MercenaryAdded(mercenary);
        }
        CheckMercQuestionOptionsValid();
        return mercenary;
    }

    private static string RollName(Random roller)
    {
        var names = roller.Range(1, 2) == 1 ? MercenaryNames.femaleNames : MercenaryNames.maleNames;
        return names[roller.Range(1, names.Count)];
    }

    private static uint RollPortrait() => HolidayChecker.IsChristmas() && Rnd.ToBoolean(0.4)
        ? Rnd.ToUnisgnedInteger(Portraits + 1, Portraits + 1 + WinterPortraits)
        : Rnd.ToUnisgnedInteger(1, Portraits + 1);

    private static void RollTalent(MercenaryModel mercenary, Random roller)
    {
        do
            mercenary.statId = roller.Range(1, stats.Count);
        while (mercenary is { statId: BONUS_LIVES, rarity: <= 2 });
        if (mercenary.statId == BONUS_LIVES)
            mercenary.bonusLives = mercenary.rarity - 2;
    }

    private bool TryGivePlace(MercenaryModel mercenary)
    {
        for (uint slot = 0; slot < MAX_MERCENARIES; slot++)
        {
            if (!_model.mercenaries.TryAdd(slot, mercenary))
                continue;
            mercenary.slotId = slot;
            Save.mercenaryCount++;
            return true;
        }
        return false;
    }

    /// <summary>Draws a new name, which can come out as the old one.</summary>
    public void RerollMercenaryName(MercenaryModel mercenary, bool useLabelMaker)
    {
        if (useLabelMaker && !Controllers.userDataController.UseLabelMakers(1))
            return;
        _model.mercNameRoller.Rand();
        mercenary.name = RollName(_model.mercNameRoller);
        MercenaryEvents.MercenaryNameChanged(mercenary);
    }
}
