using System.Net;
using System.Net.Sockets;

namespace Server.Hosting;

/// <summary>
/// Who is counted where something is limited: an address, or for the newer kind of addresses the network, as each
/// household has more of them than can be counted.
/// </summary>
internal static class Sender
{
    public static string Of(IPAddress address)
    {
        if (address.IsIPv4MappedToIPv6)
            address = address.MapToIPv4();
        return address.AddressFamily == AddressFamily.InterNetworkV6
            ? Convert.ToHexString(address.GetAddressBytes(), 0, 8)
            : address.ToString();
    }

    public static string GetSender(this HttpRequest request) => Of(request.HttpContext.Connection.RemoteIpAddress ?? IPAddress.None);
}
