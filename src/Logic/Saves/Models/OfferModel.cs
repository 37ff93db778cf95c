using Logic.Core;

namespace Logic.Saves;

/// <summary>An offer of the offers server; the price is in US cents, times are in milliseconds (in seconds in the server's answer).</summary>
public sealed class OfferModel : Model
{
    [Saved] public uint price;
    [Saved] public long duration;
    [Saved] public long startTime;
    [Saved] public string? id;
    [Saved] public string? sku;
    [Saved] public string? name;
    [Saved] public string? imageUrl;
    [Saved] public string? valueDescription;
    [Saved] public Dictionary<string, double> rewards = [];
    [Saved] public int steamItemId;
}
