using System.Reflection;

namespace Logic.Core;

/// <summary>The static classes that hold the events: GameEvents, ZoneEvents and so on.</summary>
internal static class EventHubs
{
    public static PropertyInfo[] All { get; } = [.. EventsOf(typeof(EventHubs).Assembly)];

    /// <summary>Unsubscribes everybody.</summary>
    public static void Clear() => Clear(All);

    /// <summary>Unsubscribes everybody from the hubs that another project declares.</summary>
    public static void Clear(Assembly assembly) => Clear(EventsOf(assembly));

    private static void Clear(IEnumerable<PropertyInfo> events)
    {
        foreach (var property in events)
            property.SetValue(null, null);
    }

    internal static IEnumerable<PropertyInfo> EventsOf(Assembly assembly) =>
        from type in assembly.GetTypes()
        where type.IsAbstract && type.IsSealed && type.Name.EndsWith("Events")
        from property in type.GetProperties(BindingFlags.Public | BindingFlags.Static)
        where property.PropertyType.IsSubclassOf(typeof(Delegate))
        select property;
}
