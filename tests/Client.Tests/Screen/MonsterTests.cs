/*
 * Covers the monster in the field: how it drops in and dies, what clicks, a held key or a long
 * touch do to it, and when a primal boss glows. Input goes in through the Host, and results are
 * read from the scene or from Controllers. Each test opens the field before it spawns or clicks,
 * and a display other than the default has to be set before that.
 */
using Client.Screen;
using Client.Ui;
using Engine.Animation;
using Engine.Inputs;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Tests.Screen;

public sealed class MonsterTests : FieldTest
{
    [Fact]
    public void Monsters_drop_in_facing_alternate_ways_and_their_views_are_used_again()
    {
        Open();
        foreach (bool isMirrored in new[] { false, true, false, true })
        {
            Spawn();
            Host.Step();
            // The monster before may still be dying in view, so the new one is told from it by its
            // depth of 0.
            var view = Active<MonsterAvatarView>().Single(each => each.Object.Position.Z == 0);
            Assert.Equal(isMirrored, view.Get<FigureView>()!.IsMirrored);
            // It starts more than 0.5 above its place and has to stand there 0.3 seconds later.
            Assert.True(view.Object.LocalPosition.Y > 0.5f);
            Host.Run(0.3f);
            Assert.Equal(0, view.Object.LocalPosition.Y, 3);

            MonsterEvents.ShowMonsterDeath(Monster);
            Host.Run(0.1f);
            Assert.True(view.Object.IsActiveInScene);
        }
        Host.Run(0.4f);
        Assert.Empty(Active<MonsterAvatarView>());
        // When the third monster comes, the first has been dead for about half a second and its
        // view is free again. Four monsters therefore need two views, one dying and one alive.
        Assert.Equal(2, Host.Stage.FindAll<MonsterAvatarView>(withInactive: true).Count);
    }

    [Fact]
    public void Without_animations_a_dead_monster_is_gone_at_once()
    {
        Open(save => save.animatedMonsters = false);
        Spawn();
        Host.Step();
        MonsterEvents.ShowMonsterDeath(Monster);
        // No time runs between the death and this line, so the view has to go within the event
        // itself. The sound of dying is still played.
        Assert.Empty(Active<MonsterAvatarView>());
        Assert.Equal(StaticData.GetData<MonsterData>(1)!.dieSoundId, Sounds[^1]);
    }

    [Fact]
    public void Clicks_count_while_nothing_lies_over_the_game()
    {
        Open();
        Host.Click("HitArea");
        Assert.Equal(1, Controllers.clickCounter.GetUserClicksPerSecond());
        Assert.NotNull(Host.Stage.Find("Hit"));

        InputContext.SetContext(GameContext.POPUP);
        Host.Click("HitArea");
        Assert.Equal(1, Controllers.clickCounter.GetUserClicksPerSecond());
    }

    /// <summary>
    /// With one placed, two of the three later clicks place the rest and the last one counts as a
    /// click: 1. With Shift all three are placed at once, so the three later clicks all count: 3.
    /// That is why the number placed is also the number of clicks expected at the end.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 3)]
    public void With_the_key_held_a_click_places_autoclickers_until_none_is_free(bool isShiftHeld, long placed)
    {
        Open(save => save.autoclickers = 3);
        Hold(Key.C, isShiftHeld);
        Host.Click("HitArea");
        Assert.Equal(placed, Controllers.autoClickController.NumAutoclickersOnMonster());
        Assert.Equal(0, Controllers.clickCounter.GetUserClicksPerSecond());

        for (int i = 0; i < 3; i++)
            Host.Click("HitArea");
        Assert.Equal(3, Controllers.autoClickController.NumAutoclickersOnMonster());
        Assert.Equal(placed, Controllers.clickCounter.GetUserClicksPerSecond());
    }

    /// <summary>
    /// The long touch begins somewhere between 0.7 and 0.8 seconds. Either way the touch counts as
    /// one click.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 0)]
    [InlineData(0.8f, 3)]
    public void On_a_phone_a_long_touch_places_all_autoclickers(float seconds, long placed)
    {
        Machine.Display = DisplayKind.Phone;
        Open(save => save.autoclickers = 3);
        Host.MovePointer(Host.Find("HitArea"));
        Host.Press();
        Host.Run(seconds);
        Host.Release();
        Host.Step();
        Assert.Equal(placed, Controllers.autoClickController.NumAutoclickersOnMonster());
        Assert.Equal(1, Controllers.clickCounter.GetUserClicksPerSecond());
    }

    /// <summary>
    /// Both are bosses, so being one is not enough for the glow.
    /// </summary>
    [Theory]
    [InlineData(95, false)]
    [InlineData(100, true)]
    public void Primal_bosses_glow(int level, bool glows)
    {
        Open(save => save.highestFinishedZone = level - 1);
        Spawn(level: level, isBoss: true);
        Assert.Equal(glows, Host.Stage.Find("PrimalGlow") != null);
    }

    /// <summary>
    /// Sends no release, so the keys stay down for the rest of the test. The step lets the input be
    /// read, and the check makes a key that was not noticed fail here rather than at the clicks.
    /// </summary>
    private void Hold(Key key, bool isShiftHeld)
    {
        Host.Send(new InputEvent(InputKind.KeyPressed, Key: key));
        if (isShiftHeld)
            Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.LeftShift));
        Host.Step();
        Assert.True(InputChecker.isCDown);
    }
}
