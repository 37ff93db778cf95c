/*
 * Turns one reward into calls on the controllers and a result with the words for the player. Apply
 * chooses by the reward's type: small whole numbers come from IntValue, gold and souls pass
 * through ReadNumber because they may be far larger. Each value is read before its controller is
 * called, so an exception while reading leaves the balance as it was. No record is kept of what
 * was granted, so each call grants anew.
 */
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Grants what the server gives. A reward whose value can't be read fails before anything is granted.</summary>
public static class RewardApplier
{
    private const int DebugRubies = 10_000, DebugFinishedZone = 140, DebugZone = 300;

    public static RewardApplyResult Apply(RewardItem reward)
    {
        switch (reward.Type)
        {
            case RewardTypes.rubies:
                int rubies = reward.IntValue;
                Controllers.rubiesController.AddRubies(rubies, RubiesOrigin.Coupons);
                return Grant("Added redeemed rubies", YTexts.you_received_s_rubies.Localize(rubies));
            case RewardTypes.gold:
                var gold = ReadNumber(reward);
                Controllers.goldController.AddGold(gold);
                return Grant("Added redeemed gold", YTexts.you_received_s_gold.Localize(NumericFuncs.Shorten(gold)));
            case RewardTypes.heroSouls:
                var souls = ReadNumber(reward);
                Controllers.heroSoulsController.AddSouls(souls, recalculateDamage: true, dispatchEvent: true);
                return Grant("Added redeemed soul", YTexts.you_received_s_hero_souls.Localize(NumericFuncs.Shorten(souls)));
            case RewardTypes.autoZararid:
                int helpers = reward.IntValue;
                Controllers.autoClickController.AddAutoclickers(helpers);
                return Grant("Granted redeemed auto clickers", YTexts.you_received_s_auto_clickers.Localize(helpers));
            case RewardTypes.autoZararidSkin:
                // Here the value picks the skin and is no amount, which is why the message carries
                // no number.
                Controllers.autoClickController.GrantAutoclickerSkin((uint)reward.IntValue);
                return Grant("Granted redeemed auto clicker skin", YTexts.you_received_a_new_auto_zararid_skin);
            case RewardTypes.console:
                Log.Write("Popped redeemed console");
                Controllers.userDataController.EnableDebug();
                // Goes straight to Ok rather than through Grant, so no sound is played.
                return Ok(CTexts.console_unlocked_reload_game_to_access);
            case RewardTypes.debug:
                ApplyDebugReward();
                // Success with nothing to tell: a caller must be ready for an empty message.
                return Ok("");
            default:
                Log.Write("Couldn't redeem, unknown reward type: " + reward.Type);
                // An unknown type is a failed result and no exception, and no controller has been
                // touched by then.
                return new(false, RTexts.reward_type_not_found);
        }
    }

    /// <summary>No game recovers from gold that is no number.</summary>
    private static BigNumber ReadNumber(RewardItem reward)
    {
        // A missing value is read as empty text, so the constructor isn't handed null.
        var number = new BigNumber(reward.RawValue ?? "");
        // Both parts are checked, since NaN or infinity in either one would spread into each later
        // sum. The exception leaves Apply before AddGold or AddSouls is reached.
        return double.IsFinite(number.numBase) && double.IsFinite(number.numPower)
            ? number
            : throw new InvalidDataException($"The reward \"{reward.Type}\" holds no number.");
    }

    private static RewardApplyResult Grant(string note, string message)
    {
        // Called after the controller has done its work, so a grant that throws leaves neither the
        // note nor the sound.
        Log.Write(note);
        AudioEvents.PlaySFX(SoundIds.Deal);
        return Ok(message);
    }

    private static RewardApplyResult Ok(string message) => new(true, message);

    /// <summary>For whoever tries out the game far ahead.</summary>
    private static void ApplyDebugReward()
    {
        var player = Controllers.userDataController;
        player.UpdateHighestFinishedZone(DebugFinishedZone);
        // Completes the zone being played before SetCurZoneByHeight below moves the player
        // elsewhere; after that call currentZone could be another one.
        Controllers.zoneController.CompleteZone(Game.Instance.currentZone);
        Controllers.goldController.AddGold(new BigNumber("1e300"));
        Controllers.heroSoulsController.AddSouls(new BigNumber("1e5"), recalculateDamage: true, dispatchEvent: true);
        Controllers.rubiesController.AddRubies(DebugRubies, RubiesOrigin.Coupons);
        // Adds to the count that is there, so a second reward of this kind brings two more resets.
        player.GetUserDataModel().numWorldResets += 2;
        Controllers.zoneController.SetCurZoneByHeight(DebugZone, null);
        player.EnableDebug();
    }
}
