using Logic.Core;

namespace Logic.Economy;

/// <summary>What the game tells the offers server with every offer event.</summary>
public sealed class OfferEventData : Model
{
    [Saved] public string? eventKey;
    [Saved] public string? offerId;
}
