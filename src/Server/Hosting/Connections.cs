using System.Net;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Connections;

namespace Server.Hosting;

/// <summary>
/// Keeps one sender from holding all connections that the machine has. A proxy on this machine may have as many as it
/// needs, as it brings everybody's.
/// </summary>
internal sealed class Connections
{
    private const int MostOfASender = 500;

    private readonly PartitionedRateLimiter<string> _senders = PartitionedRateLimiter.Create<string, string>(sender =>
        RateLimitPartition.GetConcurrencyLimiter(sender, _ => new() { PermitLimit = MostOfASender }));

    /// <summary>Lets further connections fall.</summary>
    public ConnectionDelegate Limit(ConnectionDelegate next) => async connection =>
    {
        var address = (connection.RemoteEndPoint as IPEndPoint)?.Address;
        if (address is null || IPAddress.IsLoopback(address))
        {
            await next(connection);
            return;
        }
        using var place = _senders.AttemptAcquire(Sender.Of(address));
        if (place.IsAcquired)
            await next(connection);
    };
}
