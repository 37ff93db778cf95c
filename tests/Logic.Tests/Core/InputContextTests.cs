/*
 * Checks the stack of input contexts, in which an action runs only if its context, or the id given
 * by SetContext, is the one on top. An entry can be taken away by its context or by its id, and
 * the latter also works from below the top.
 */
using Logic.Core;

namespace Logic.Tests.Core;

public class InputContextTests : LogicTest
{
    private static bool Fires(int context)
    {
        bool ran = false;
        // FireAction must return true exactly when it ran the action.
        Assert.Equal(InputContext.FireAction(context, () => ran = true), ran);
        return ran;
    }

    [Fact]
    public void Only_the_top_context_gets_input()
    {
        // An empty stack reports -1 for both, yet -1 can't be used to fire.
        Assert.False(Fires(-1));
        Assert.Equal((-1, -1), (InputContext.CurrentContext, InputContext.CurrentContextUID));

        InputContext.SetContext(GameContext.GAME);
        int lower = InputContext.SetContext(GameContext.POPUP);
        int upper = InputContext.SetContext(GameContext.POPUP);
        Assert.False(Fires(GameContext.GAME));
        Assert.False(InputContext.FireActionUID(lower, () => Assert.Fail()));

        // The lower popup may close first.
        Assert.True(InputContext.RemoveContextWithUID(lower));
        Assert.False(InputContext.RemoveContextWithUID(lower));
        Assert.Equal(upper, InputContext.CurrentContextUID);
        Assert.True(InputContext.RemoveContext(GameContext.POPUP));
        Assert.True(Fires(GameContext.GAME));
    }

    [Fact]
    public void The_topmost_entry_of_a_context_goes_first_and_ids_are_never_used_twice()
    {
        InputContext.SetContext(GameContext.POPUP);
        InputContext.SetContext(GameContext.POPUP);
        InputContext.RemoveContext(GameContext.POPUP);
        // The second entry went, so id 1 is on top again. Clear empties the stack but not the
        // count: after 1 and 2 comes 3.
        Assert.Equal(1, InputContext.CurrentContextUID);
        InputContext.Clear();
        Assert.Equal(3, InputContext.SetContext(GameContext.GAME));
    }
}
