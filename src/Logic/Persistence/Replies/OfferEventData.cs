namespace Logic.Persistence;

/// <summary>Sent with every offer event, not received.</summary>
public sealed class OfferEventData : Model
{
    [Saved] public string? eventKey;
    [Saved] public string? offerId;
}
