using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>
/// Codes that the player types in. What comes of them is told by <see cref="CodeRedeemEvents"/>. The server answers a
/// repeated code like the first time, so none is lost with an answer; the save knows which are paid.
/// </summary>
public static class CouponsHandler
{
    /// <summary>Codes that the server has not answered yet: an impatient player asks once.</summary>
    private static readonly HashSet<string> _asked = [];

    private static bool _isReady;

    static CouponsHandler() => FreshProcess.OnReset(() =>
    {
        _isReady = false;
        _asked.Clear();
    });

    public static void Init() => Controllers.AddInitListener(OnControllersInitialized, true);

    public static void RedeemCode(string code)
    {
        if (!_isReady || _asked.Contains(code))
            return;
        if (Controllers.userDataController.HasUsedCoupon(code))
            CodeRedeemEvents.InvalidCode(code, YTexts.you_have_already_redeemed_that_code);
        else if (SaveManager.loadError) // The code would be used up for a game that is never saved.
            CodeRedeemEvents.CodeRedeemNewError(UTexts.unable_to_save_due_to_previous_load_error);
        else
            Stage.Current.Tasks.Forget(RedeemCoupon(code));
    }

    private static void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        _isReady = true;
    }

    private static async Task RedeemCoupon(string code)
    {
        _asked.Add(code);
        try
        {
            Log.Write("Redeeming code: " + code);
            string player = Controllers.userDataController.GetUniqueId();
            var coupon = await Tallowmere.Coupons.RedeemAsync(new() { Code = code, SupportedRewardTypes = RewardTypes.Supported })
                ?? throw new InvalidDataException("The server answered without a coupon.");
            if (player != Controllers.userDataController.GetUniqueId())
                throw new InvalidOperationException("Another game was loaded before the code was answered.");
            HandleCodeRedemption(coupon);
        }
        catch (Exception failure)
        {
            CodeRedeemEvents.CodeRedeemNewError(Refusals.Tell(failure, UTexts.unexpected_error));
        }
        finally
        {
            _asked.Remove(code);
        }
    }

    private static void HandleCodeRedemption(Coupon coupon)
    {
        // The server names the code as it was made, however the player typed it.
        if (Controllers.userDataController.HasUsedCoupon(coupon.Code))
        {
            CodeRedeemEvents.InvalidCode(coupon.Code, YTexts.you_have_already_redeemed_that_code);
            return;
        }
        var reward = coupon.Reward;
        Log.Write($"Coupon info: \nCode: {coupon.Code}\nMessage: {coupon.Message}\nReward Type: {reward.Type}\nRaw Value: {reward.RawValue}\nValueDataType: {reward.ValueDataType}");
        var result = RewardApplier.Apply(reward);
        Controllers.userDataController.LogCouponRedeemed(coupon.Code);
        SaveManager.Save(false);

        // The success is told in a single event, because that is also counted.
        string message = string.Join("\n\n", new[] { coupon.Message, result.Success ? result.Message : "" }.Where(part => !string.IsNullOrEmpty(part)));
        CodeRedeemEvents.CodeSuccessfullyRedeemed(coupon.Code, message.Length > 0 || !result.Success ? message : STexts.success);
        if (!result.Success)
            CodeRedeemEvents.InvalidCode(coupon.Code, result.Message);
    }
}
