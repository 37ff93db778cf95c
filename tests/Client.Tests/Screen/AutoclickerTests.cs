/*
 * Drives the whole game without a window through a GameScene and checks what the pointer can do on
 * its screen: drag autoclickers out of their tray, and click the things that turn up on the field.
 * Each test makes its own scene, acts through game.Host, and lets a little time pass with Run so
 * that the screen takes up a change before it is looked at. Results are read from the static
 * Controllers as well as from the stage, so state and picture must agree. Controllers are asked
 * only after the scene has been made.
 */
using System.Numerics;
using Client.Screen;
using Client.Tests.Panels;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.Screen;

public sealed class AutoclickerTests : ClientTest
{
    /// <summary>To the monster, a hero and a skill, and back with the cross that each of them has.</summary>
    [Theory]
    [InlineData("HitArea", true)]
    [InlineData("LevelUp", true)]
    [InlineData("Skill 2", true)]
    [InlineData("Music", false)]
    public void An_autoclicker_is_dragged_to_its_work(string target, bool isTaken)
    {
        using var game = new GameScene(save => save.autoclickers = 2);
        var autoclickers = Controllers.autoClickController;
        Controllers.skillsController.UnlockSkill(2);
        game.Host.Run(0.2f);
        // "Music" is the counterexample: it is on the screen but takes no autoclicker, so both
        // counts stay 0 and the test ends before "Remove".
        game.Host.Drag(game.Host.Find("AutoclickerTray"), game.Host.Find(target));
        Assert.Equal(isTaken ? 1 : 0, autoclickers.GetNumAutoclickersInUse());
        Assert.Equal(isTaken ? 1 : 0, game.Host.Stage.FindAll<Autoclicker>().Count);
        if (!isTaken)
            return;
        // Two are owned and one is placed, hence 1/2.
        Assert.NotNull(game.Host.FindText("1/2"));
        game.Host.Click("Remove");
        game.Host.Run(0.1f);
        Assert.Equal(0, autoclickers.GetNumAutoclickersInUse());
        Assert.Empty(game.Host.Stage.FindAll<Autoclicker>());
    }

    [Fact]
    public void With_shift_all_go_to_the_monster_and_with_c_all_come_back()
    {
        using var game = new GameScene(save => save.autoclickers = 3);
        game.Host.Run(0.2f);
        // Shift stays down for the whole drag and is released only after the drop; that makes one
        // drag place all three, told by "x3".
        game.Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.LeftShift));
        game.Host.Drag(game.Host.Find("AutoclickerTray"), game.Host.Find("HitArea"));
        game.Host.Send(new InputEvent(InputKind.KeyReleased, Key: Key.LeftShift));
        Assert.NotNull(game.Host.FindText("x3"));
        // C is still held when the tray is clicked, and that one click brings back all three.
        game.Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.C));
        game.Host.Run(0.1f);
        game.Host.Click("AutoclickerTray");
        game.Host.Run(0.1f);
        Assert.Equal(3, Controllers.autoClickController.GetUnassignedAutoclickers());
    }

    [Fact]
    public void Things_to_find_reward_a_click()
    {
        using var game = new GameScene();
        var clickables = Controllers.clickablesController;
        int rewards = 0;
        // Counts the grants and ignores which reward it was. Each round must leave the field
        // empty, so that the next "Clickable" found is the new one.
        ClickableEvents.ClickableRewardGranted += _ => rewards++;
        for (int i = 0; i < 3; i++)
        {
            clickables.SpawnRandomClickable();
            game.Host.Run(0.1f);
            game.Host.Click("Clickable");
            game.Host.Run(0.1f);
            Assert.Empty(game.Host.Stage.FindAll<ClickableItemController>());
        }
        Assert.Equal(3, rewards);
    }

    [Fact]
    public void Things_to_find_look_at_the_player_however_they_lie()
    {
        using var game = new GameScene();
        // Five ids in turn make eight of each. So many are needed because at least one has to lie
        // upside down, or the check of the faces would prove little.
        for (int i = 0; i < 40; i++)
            ClickableEvents.SpawnClickable(new uint[] { 1, 6, 8, 10, 11 }[i % 5]);
        game.Host.Run(0.1f);
        var found = game.Host.Stage.FindAll<ClickableItemController>();
        Assert.Contains(found, item => GetUp(item.Object).Y < 0);
        // Some sway a little.
        Assert.All(found, item => Assert.True(GetUp(item.face).Y > 0.9f));

        // TransformNormal leaves out the position and Normalize the scale, so Y tells the turn
        // alone: 1 is upright, -1 upside down, and 0.9 a tilt of about 26 degrees.
        static Vector2 GetUp(SceneObject item) => Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitY, item.ToWorld));
    }

    [Fact]
    public void The_floater_can_be_caught_on_its_way()
    {
        using var game = new GameScene();
        Controllers.clickablesController.SpawnFloater();
        game.Host.Run(0.3f);
        var floater = game.Host.Find("Floater");
        float start = floater.Position.X;
        // The floater is still active before each of the fifty clicks and gone after the last. The
        // object found at the start is kept, so it can be asked even when it has left the scene.
        for (int i = 0; i < 50; i++)
        {
            Assert.True(floater.IsActiveInScene);
            game.Host.Click(floater);
            game.Host.Run(0.1f);
        }
        Assert.False(floater.IsActiveInScene);
        Assert.True(floater.Position.X < start);
    }
}
