namespace TallowmereSdk;

/// <summary>Numbers that sort by the time at which they were made.</summary>
public static class GuidV7
{
    public static Guid Generate() => Generate(Tallowmere.Clock.GetUtcNow());
    public static Guid Generate(DateTimeOffset time) => Guid.CreateVersion7(time);
}
