/*
 * Builds the ruby counter, hidden at first. Its controller sits on the parent object, outside the
 * counter that it switches on.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Screen;

static class RubyCounterTemplate
{
    public static SceneObject Build()
    {
        var view = new PlayerRubyCountController { _label = Numbers.Body() };
        view.counter = Counters.Build("Counter", "ruby", view._label);
        view.counter.Active = false;
        return new("Rubies", view, new KeepsClear(), new Stack()) { Children = { view.counter } };
    }
}
