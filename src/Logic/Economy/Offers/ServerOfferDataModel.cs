using Logic.Core;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>The times are seconds here, those of the offer too.</summary>
public sealed class ServerOfferDataModel : Model
{
    [Saved] public bool success;
    [Saved] public long nextOfferAvailable;
    [Saved] public OfferModel offer = new();
}
