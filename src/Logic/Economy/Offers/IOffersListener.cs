namespace Logic.Economy;

/// <summary>Somebody whom offers have to wait for.</summary>
public interface IOffersListener
{
    bool IsReady();
}
