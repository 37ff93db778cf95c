namespace Logic.Economy;

/// <summary>How a finished quest went, for the views.</summary>
public sealed class MercenaryQuestResults
{
    public bool leveled;
    public bool gotSomething;
    public string? description;
}
