/*
 * Checks that events kept as delegate properties can be raised without a null check. An
 * EventWrapper always holds its default action, to which subscribers are added, and EventHubs.All
 * lists the static events that a reset must bring back to that default alone.
 */
using System.Reflection;
using Logic.Core;

namespace Logic.Tests.Core;

public class EventTests : LogicTest
{
    [Fact]
    public void An_event_without_subscribers_can_still_be_raised()
    {
        int calls = 0;
        void Subscriber() => calls += 10;
        var wrapper = new EventWrapper<Action>(() => calls++);

        wrapper.value += Subscriber;
        wrapper.value();
        wrapper.value -= Subscriber;
        wrapper.value();
        // 1 + 10 from the first call and 1 from the second make 12.
        Assert.Equal(12, calls);

        // Null takes off the subscribers but not the default, which adds the thirteenth.
        wrapper.value = null;
        wrapper.value();
        Assert.Equal(13, calls);
    }

    [Fact]
    public void Every_event_of_every_hub_keeps_a_chain_of_its_own()
    {
        static int Subscribers(PropertyInfo anEvent) =>
            ((Delegate)anEvent.GetValue(null)!).GetInvocationList().Length;

        Assert.NotEmpty(EventHubs.All);
        foreach (var anEvent in EventHubs.All)
        {
            // The chains before it are doubled by now, so an event that shared its chain with one
            // of them would show 2 here.
            Assert.Equal(1, Subscribers(anEvent));
            var chain = (Delegate)anEvent.GetValue(null)!;
            anEvent.SetValue(null, Delegate.Combine(chain, chain));
            Assert.Equal(2, Subscribers(anEvent));
        }

        FreshProcess.Reset();
        Assert.All(EventHubs.All, anEvent => Assert.Equal(1, Subscribers(anEvent)));
    }
}
