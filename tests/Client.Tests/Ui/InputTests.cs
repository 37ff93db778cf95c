/*
 * Sends keys and pointer events to the headless host and checks what the input components make of
 * them. InputChecker turns held keys into static flags, and the level checkers for heroes and
 * ancients turn keys into a purchase quantity. That quantity is kept as an index in LevelInputs,
 * which the T key and clicks move on. The tests that need a game call Play before they show the
 * checkers. The last test covers ActivityCounter, which tells real activity from mere presence.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.Ui;

public sealed class InputTests : ClientTest
{
    [Fact]
    public void Keys_rest_while_the_player_types()
    {
        Show(new InputChecker());
        var field = new TextField();
        Host.Show(new SceneObject("Field", field, new HitArea()));
        // The keypad 3 and the right command key stand in for their more common twins.
        Hold(Key.Keypad3, Key.RightCommand, Key.Q);
        Assert.Equal((true, true, true), (InputChecker.is3Down, InputChecker.isControlDown, InputChecker.isQDown));

        field.Focus();
        Host.Step();
        Assert.Equal((false, false, false), (InputChecker.is3Down, InputChecker.isControlDown, InputChecker.isQDown));

        // The keys are still held, so once the field takes no more typing they count again without
        // a new press.
        field.Interactable = false;
        Host.Step();
        Assert.True(InputChecker.isQDown);
    }

    [Fact]
    public void On_the_phone_no_key_counts()
    {
        Machine.Display = DisplayKind.Phone;
        Show(new InputChecker());
        Hold(Key.Q);
        Assert.False(InputChecker.isQDown);
    }

    /// <summary>Levels that a hero purchase buys under held keys.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(10, Key.LeftShift)]
    [InlineData(25, Key.Z)]
    [InlineData(100, Key.LeftControl, Key.Z, Key.LeftShift)]
    [InlineData(10000, Key.Q, Key.LeftControl)]
    [InlineData(1, Key.V)]
    public void Held_keys_choose_how_many_hero_levels_a_purchase_buys(uint levels, params Key[] keys)
    {
        Play(new UserDataModel());
        Show(new InputChecker());
        var checker = Show(new HeroLevelInputChecker());
        Hold(keys);
        // When several keys are held, the largest quantity wins: Control with Z and Shift gives
        // 100, and Q beats Control.
        Assert.Equal(levels, checker.GetLevelScaling());
        Assert.Equal(levels == 10000, checker.isShowingMaxLevelInput);
    }

    [Fact]
    public void The_t_key_and_clicks_step_through_the_quantities()
    {
        Play(new UserDataModel());
        Show(new InputChecker());
        var checker = Show(new HeroLevelInputChecker());
        // The spread runs the taps at once and in order, each followed by its reading. The start
        // is 1, so the fifth tap comes back to it.
        uint[] seen = [.. Enumerable.Range(0, 5).Select(_ =>
        {
            Host.Tap(Key.T);
            return checker.GetLevelScaling();
        })];
        Assert.Equal([10u, 25u, 100u, 10000u, 1u], seen);
        Host.Step();
        checker.IncrementLevelScale();
        Assert.Equal(10u, checker.GetLevelScaling());
        LevelInputs.heroLevelInputs.SetKeyIndex(7);
        // An index past the five steps wraps round: 7 - 5 = 2.
        Assert.Equal(2, LevelInputs.heroLevelInputs.GetKeyIndex());
    }

    [Fact]
    public void Ancients_take_a_typed_value()
    {
        Play(new UserDataModel());
        Show(new InputChecker());
        var checker = Show(new AncientLevelInputChecker());
        Hold(Key.V);
        Assert.True(checker.isVKeyDown && checker.CanInputLevelValue());

        // The T key leads only to the five steps that have a button.
        for (int i = 0; i < 5; i++)
            Host.Tap(Key.T);
        // Five taps lead back to 0; with a sixth stop, the index would be 5 here.
        Assert.Equal(0, LevelInputs.ancientLevelInputs.GetKeyIndex());
    }

    [Fact]
    public void Clicks_count_as_activity_once_the_game_runs_and_moves_only_keep_the_player_awake()
    {
        var save = Play(new UserDataModel());
        Show(new ActivityCounter());
        Host.Press();
        Host.Step();
        Assert.Equal(0, save.activityCount);

        Game.Instance.Start();
        // Set to zero so that any new time stamp can be seen.
        save.unixTimestamp = 0;
        Host.MovePointer(new SkiaSharp.SKPoint(9, 9));
        Host.Step();
        Assert.Equal((0, true), (save.activityCount, save.unixTimestamp > 0));
        save.unixTimestamp = 0;
        Host.Tap(Key.Return);
        // The return key stamps the time as a move does, but doesn't count as a click.
        Assert.Equal((0, true), (save.activityCount, save.unixTimestamp > 0));
        // The button has been down since the press before the start, so it must come up before a
        // new press can count.
        Host.Release();
        Host.Press();
        Host.Step();
        Assert.Equal(1, save.activityCount);
    }

    /// <summary>
    /// The keys are never released, so they stay held for the rest of the test. The second step
    /// lets a component that reads the flags of InputChecker see them, whichever of the two is
    /// updated first.
    /// </summary>
    private void Hold(params Key[] keys)
    {
        foreach (var key in keys)
            Host.Send(new InputEvent(InputKind.KeyPressed, Key: key));
        Host.Step();
        Host.Step();
    }
}
