/*
 * Redeems a typed code in two stages. A first look outside the write finds whether the code has
 * limited uses that this player would take from, and if so counts that against the sender. UseCode
 * then checks the coupon and books its use within one call of WriteAsync, where a row in
 * redemptions marks the player as served.
 */
using Logic.Texts;
using Server.Data;
using Server.Hosting;

namespace Server.Rewards;

/// <summary>Codes that players type for a reward.</summary>
internal sealed class CouponEndpoints(Database database, ServerClock clock, Throttle throttle)
{
    private const int TriesInAMinute = 20;

    public void Map(IEndpointRouteBuilder game) => game.MapPost("/v2/coupons/redeem", Redeem);

    private async Task<IResult> Redeem(Redemption redemption, HttpRequest request)
    {
        string player = request.GetPlayer();
        if (player.Length == 0)
            throw Refusal.Unreadable("The server does not know whose game this is.");
        // Counted before the code is looked up, so wrong guesses count too: the 21st try within a
        // minute is refused.
        throttle.Count("coupons of " + request.GetSender(), TriesInAMinute);

        string code = redemption.Code?.Trim() ?? "";
        string[] supported = redemption.SupportedRewardTypes ?? [];
        if (FindLimited(code, player) is { } limited)
            throttle.CountUse(request, limited);
        var coupon = await database.WriteAsync(session => UseCode(session, code, player, supported));
        // With the code as it was made: the game recognises it by that, however the player typed it.
        return Results.Json(new { data = new { coupon.Code, coupon.Message, coupon.Reward } });
    }

    /// <summary>The code as it was made, when this player would leave fewer uses to others.</summary>
    private string? FindLimited(string code, string player)
    {
        // A code without a limit has no number in uses_left, and NULL > 0 is not true, so it is
        // not found here. Neither is one that this player has already redeemed.
        using var session = database.Open();
        return session.Text(
            $"""
            SELECT code FROM coupons WHERE code = {code} AND uses_left > 0
                AND NOT EXISTS (SELECT 1 FROM redemptions WHERE redemptions.code = coupons.code AND player = {player})
            """);
    }

    private Coupon UseCode(Session session, string code, string player, string[] supported)
    {
        var coupon = session.First($"SELECT * FROM coupons WHERE code = {code}", Coupon.Read) ?? throw Refused(TTexts.there_is_no_such_code);

        // The same answer again for the same player, whose first one may have been lost on the way.
        if (!session.Exists($"SELECT 1 FROM redemptions WHERE code = {coupon.Code} AND player = {player}"))
        {
            // These checks come before anything is written, so a refused player uses nothing up
            // and can try again after updating the game.
            if (!supported.Contains(coupon.Reward.Type))
                throw Unsupported(coupon);
            // Comparing null gives false, here and for UsesLeft, so a coupon without an end or a
            // limit passes. One that expires at this very moment is refused.
            if (coupon.ExpiresAt <= clock.Time)
                throw Refused(TTexts.this_code_is_no_longer_valid);
            if (coupon.UsesLeft <= 0)
                throw Refused(TTexts.this_code_has_been_used_up);
            // With one use left this leaves 0, and the next new player is refused. NULL - 1 stays
            // NULL, so unlimited codes stay unlimited.
            session.Execute($"UPDATE coupons SET uses_left = uses_left - 1 WHERE code = {coupon.Code}");
            session.Execute($"INSERT INTO redemptions (code, player, redeemed_at) VALUES ({coupon.Code}, {player}, {clock.Now})");
        }
        return coupon;
    }

    private static Refusal Refused(GameText message) => new(StatusCodes.Status400BadRequest, message);

    private static Refusal Unsupported(Coupon coupon) =>
        new(StatusCodes.Status409Conflict, PTexts.please_update_the_game_to_redeem_this_code)
        {
            Reason = "reward:incompatible",
            Meta = new { RewardType = coupon.Reward.Type, coupon.Code },
        };

    private sealed record Redemption(string? Code, string[]? SupportedRewardTypes);
}
