/*
 * Keeps lifetime and per-transcension counts in the save and hands out developer gifts. Most
 * methods read or raise a single counter. The relic counts can also be adjusted downwards and stop
 * at zero, and a gift is recorded by its id once granted.
 */
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What the player has done and received so far.</summary>
public sealed partial class UserDataController
{
    public void AddHeroLevels(uint numLevels) => _userData.totalHeroLevels += numLevels;
    public uint GetEpicHeroReceivedUpTo() => _userData.epicHeroReceivedUpTo;
    public void IncrementUpgradeCount() => _userData.totalUpgrades++;
    public long GetTotalUpgrades() => _userData.totalUpgrades;

    /// <summary>Hero souls of primal bosses, paid at the next ascension.</summary>
    public BigNumber GetCurrentPrimalSouls() => _userData.primalSouls;

    public uint GetTotalRelicsReceived() => _userData.totalRelicsReceived;
    public long GetRelicsReceivedThisTranscension() => _userData.relicsReceivedThisTranscension;

    /// <summary>
    /// Adding an int to a uint is done in long, so a negative sum stays negative instead of
    /// wrapping round: 3 received and an amount of -5 give -2, which becomes 0. Only then is it
    /// cast back to uint.
    /// </summary>
    public void AdjustTotalRelicsReceived(int amount) =>
        _userData.totalRelicsReceived = (uint)Math.Max(0, _userData.totalRelicsReceived + amount);

    /// <summary>
    /// Follows the same floor as the lifetime count, but the two are separate: adjusting one does
    /// not touch the other, so a caller who wants both changed must call both.
    /// </summary>
    public void AdjustRelicsReceivedThisTranscension(int amountToAdjust) => _userData.relicsReceivedThisTranscension =
        Math.Max(0, _userData.relicsReceivedThisTranscension + amountToAdjust);

    public int GetRarestMercenaryEver() => _userData.rarestMercenaryEver;
    public uint GetHighestMercenaryLevelEver() => _userData.highestMercenaryLevelEver;
    public uint GetMercenaryCount() => _userData.mercenaryCount;
    public uint GetTotalMercenariesRevived() => _userData.totalMercenariesRevived;
    public uint GetTotalMercenariesBuried() => _userData.totalMercenariesBuried;
    public uint GetRushwickBuried() => _userData.rushwickBuried;

    public uint GetRubyQuestsCompleted() => _userData.rubyQuestsCompleted;
    public uint GetHeroSoulQuestsCompleted() => _userData.heroSoulQuestsCompleted;
    public uint GetRelicQuestsCompleted() => _userData.relicQuestsCompleted;
    public uint GetGoldQuestsCompleted() => _userData.goldQuestsCompleted;
    public uint GetSkillQuestsCompleted() => _userData.skillQuestsCompleted;
    public uint GetTotal5MinuteQuests() => _userData.total5MinuteQuests;

    // Gifts of the makers, one of each for a player.

    public bool HasDevGift(uint id) => _userData.devGifts.GetValueOrDefault(id) != 0;

    /// <summary>
    /// Grants the gift and records it, without looking whether it was granted before. Ask
    /// HasDevGift first, as a second call pays out again.
    /// </summary>
    public void GetDevGift(uint id)
    {
        // Gifts 1 and 2 pay hero souls, 5 and 30; gifts 3 and 4 add two free respecs and one.
        switch (id)
        {
            case 1:
                Controllers.heroSoulsController.AddSouls(5, true, true);
                break;
            case 2:
                Controllers.heroSoulsController.AddSouls(30, true, true);
                break;
            case 3:
                _userData.freeRespecs += 2;
                break;
            case 4:
                _userData.freeRespecs++;
                break;
        }
        // The id doubles as the stored value, since HasDevGift looks for anything but 0. An id
        // with no case above pays nothing but is recorded too.
        _userData.devGifts[id] = id;
    }
}
