using System.Reflection;
using Client.Tests.Account;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Client.Tests;

/// <summary>
/// Finds every template by itself: builds it, looks for empty slots, takes it off the stage, and looks whether its views
/// have left all events. The account screens ask for the services, so those are there.
/// </summary>
public sealed class TemplateTests : AccountTest
{
    private const int MostLives = 5;
    private const BindingFlags Any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    // Those whose Build needs something from outside are shown as part of the template that gives it.
    public static TheoryData<string> Names =>
        [.. typeof(Theme).Assembly.GetTypes().Where(type => type.Name.EndsWith("Template") && FindBuilder(type) != null).Select(type => type.FullName!)];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_view_fills_its_slots_and_leaves_all_events_when_it_goes(string name)
    {
        if (name.Contains(".Mobile"))
            Machine.Display = DisplayKind.Phone;
        Sprites.Init();
        Play(new UserDataModel());
        var build = FindBuilder(typeof(Theme).Assembly.GetType(name)!)!;
        Assert.Empty(FindEmptySlots(Make(build)));

        // Some parts of the game come to life only now, and stay. A view that doesn't leave an event shows each time.
        string stillHeard = "";
        for (int life = 0; life < MostLives; life++)
        {
            var before = CountHandlers();
            Live(Make(build));
            stillHeard = string.Join(", ", CountHandlers().Where(hub => hub.Value != before[hub.Key]).Select(hub => hub.Key));
            if (stillHeard.Length == 0)
                return;
        }
        Assert.Fail("Still heard: " + stillHeard);
    }

    private static MethodInfo? FindBuilder(Type type) =>
        type.GetMethods(Any).FirstOrDefault(method => method.Name == "Build" && method.GetParameters().All(parameter => parameter.HasDefaultValue));

    private static SceneObject Make(MethodInfo build)
    {
        object made = build.Invoke(null, [.. build.GetParameters().Select(parameter => parameter.DefaultValue)])!;
        return made as SceneObject ?? ((Component)made).Object;
    }

    private void Live(SceneObject view)
    {
        Host.Show(view);
        Host.Run(0.1f);
        view.Destroy();
        Host.Step();
    }

    private static IEnumerable<string> FindEmptySlots(SceneObject view)
    {
        var nullability = new NullabilityInfoContext();
        return
            from component in view.GetAllInChildren<Component>(withInactive: true)
            where component.GetType().Assembly == typeof(Theme).Assembly
            from slot in component.GetType().GetFields()
            where !slot.FieldType.IsValueType && slot.GetValue(component) == null
            where nullability.Create(slot).WriteState == NullabilityState.NotNull
            select $"{component.GetType().Name}.{slot.Name}";
    }

    private static Dictionary<string, int> CountHandlers()
    {
        var counts = EventHubs.All.Concat(EventHubs.EventsOf(typeof(Theme).Assembly))
            .ToDictionary(hub => $"{hub.DeclaringType!.Name}.{hub.Name}", hub => ((Delegate)hub.GetValue(null)!).GetInvocationList().Length);
        var listeners = (Delegate)typeof(Controllers).GetField("_onInit", Any)!.GetValue(null)!;
        counts["Controllers.AddInitListener"] = listeners.GetInvocationList().Length;
        return counts;
    }
}
