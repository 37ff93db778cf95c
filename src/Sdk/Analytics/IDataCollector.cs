namespace TallowmereSdk;

/// <summary>Describes the device that a session runs on.</summary>
public interface IDataCollector
{
    void Collect(Session session, CollectionContext context);
}
