using System.Reflection;
using Client.Tests.Account;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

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
        string[] missing = [];
        for (int life = 0; life < MostLives; life++)
        {
            var before = FindListeners();
            Live(Make(build));
            var after = FindListeners();
            before.ForEach(listener => after.Remove(listener));
            missing = [.. after.Select(DescribeMissingLine)];
            if (missing is [])
                return;
        }
        Assert.Fail(string.Join('\n', missing));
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

    private static List<(string Event, Delegate Listener)> FindListeners()
    {
        var hubs = EventHubs.All.Concat(EventHubs.EventsOf(typeof(Theme).Assembly))
            .Select(hub => ($"{hub.DeclaringType!.Name}.{hub.Name}", (Delegate)hub.GetValue(null)!))
            .Append(("Controllers.AddInitListener", (Delegate)typeof(Controllers).GetField("_onInit", Any)!.GetValue(null)!));
        return [.. hubs.SelectMany(hub => hub.Item2.GetInvocationList().Select(listener => (hub.Item1, listener)))];
    }

    private static string DescribeMissingLine((string Event, Delegate Listener) heard)
    {
        var method = heard.Listener.Method;
        return $"{method.DeclaringType!.Name}.cs: a view that is gone still hears {heard.Event}; OnDestroyed lacks \"{heard.Event} -= {method.Name};\"";
    }
}
