/*
 * Lists the unclaimed rewards of the request's account and lets one of its games claim them. Both
 * handlers find the account first and use its id in their queries, so a reward of another account
 * is never listed or claimed. The player stored in claimed_by decides who gets a claimed reward
 * again.
 */
using Logic.Texts;
using Server.Accounts;
using Server.Data;
using Server.Hosting;

namespace Server.Rewards;

/// <summary>Rewards that wait on an account until one of its games claims them.</summary>
internal sealed class PendingRewardEndpoints(Database database, ServerClock clock, AccountStore accounts)
{
    public void Map(IEndpointRouteBuilder game)
    {
        game.MapGet("/pending-rewards", List);
        game.MapPost("/pending-rewards/{id:long}/claim", Claim);
    }

    private IResult List(HttpRequest request)
    {
        long account = accounts.GetAccount(request).Id;
        // Without the parameter this gives one empty text rather than an empty list.
        string[] supported = request.Query["supported_reward_types"].ToString().Split(',');
        using var session = database.Open();
        var waiting = session.Query(
            $"SELECT * FROM pending_rewards WHERE account_id = {account} AND claimed_at IS NULL ORDER BY id", PendingReward.Read);
        // A reward is shown only if the game knows all its items. One with rubies and gold is held
        // back from a game that knows just rubies, and is counted as unsupported.
        var data = waiting.FindAll(reward => reward.Rewards.All(item => supported.Contains(item.Type)));
        return Results.Json(new { data, meta = new { UnsupportedRewardsCount = waiting.Count - data.Count } });
    }

    private async Task<IResult> Claim(long id, HttpRequest request)
    {
        long account = accounts.GetAccount(request).Id;
        string player = request.GetPlayer();
        // The update changes only an unclaimed row, so the first claim stands; reading afterwards
        // shows who made it.
        var reward = await database.WriteAsync(session =>
        {
            // A game that did not hear the first answer asks again and gets the same one. Another game gets nothing.
            session.Execute(
                $"UPDATE pending_rewards SET claimed_at = {clock.Now}, claimed_by = {player} WHERE id = {id} AND account_id = {account} AND claimed_at IS NULL");
            var found = session.First(
                $"SELECT * FROM pending_rewards WHERE id = {id} AND account_id = {account}", PendingReward.Read) ?? throw Refusal.NotFound();
            return session.Text($"SELECT claimed_by FROM pending_rewards WHERE id = {id}") == player
                ? found
                : throw new Refusal(StatusCodes.Status409Conflict, ATexts.another_of_your_games_has_claimed_this_reward);
        });
        return Results.Json(new { data = reward });
    }
}
