using Logic.Core;

namespace Logic.Saves;

/// <summary>The player's own sales; the end of the last one is in seconds of the game's clock.</summary>
public sealed class SalesModel : Model
{
    [Saved] public uint _largestPurchaseBundleId;
    [Saved] public long _saleEndTimestamp;
    [Saved] public uint _numHistoricSales;
    [Saved] public bool flashSalesEnabled;
    [Saved] public bool seasonalSalesEnabled = true;
}
