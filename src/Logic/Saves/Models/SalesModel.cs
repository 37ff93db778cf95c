using Logic.Core;

namespace Logic.Saves;

public sealed class SalesModel : Model
{
    [Saved] public uint _largestPurchaseBundleId;
    [Saved] public long _saleEndTimestamp;
    [Saved] public uint _numHistoricSales;
    [Saved] public bool flashSalesEnabled;
    [Saved] public bool seasonalSalesEnabled = true;
}
