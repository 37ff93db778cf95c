using System.Threading.RateLimiting;
using Server.Hosting;

namespace Server.CloudSaves;

/// <summary>
/// Whole saves on their way in and out. They may be large and lie in memory meanwhile, so each account and each sender has
/// only a few of them at once, and further ones wait their turn.
/// </summary>
internal sealed class Transfers
{
    public const int LargestSave = 8 * 1024 * 1024;

    /// <summary>Whatever else belongs to an upload, and all of it written as a form.</summary>
    public const int LargestRequest = 2 * LargestSave;

    /// <summary>Far more than most games need, and still little: such a save does not wait for a neighbour's slow line.</summary>
    public const int OrdinarySize = 256 * 1024;

    private readonly PartitionedRateLimiter<string> _turns = PartitionedRateLimiter.Create<string, string>(who =>
        RateLimitPartition.GetConcurrencyLimiter(who, _ => new() { PermitLimit = 4, QueueLimit = 16 }));

    /// <summary>The turn lasts until the request is answered.</summary>
    public async Task WaitForTurnAsync(HttpRequest request, string who)
    {
        var turn = await _turns.AcquireAsync(who, cancellationToken: request.HttpContext.RequestAborted);
        request.HttpContext.Response.RegisterForDispose(turn);
        if (!turn.IsAcquired)
            throw Refusal.TooOften();
    }
}
