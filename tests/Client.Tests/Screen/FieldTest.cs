/*
 * Open starts the logic on a prepared save and puts only the play field, its coin counter and an
 * InputChecker on the stage; Spawn then shows a monster and Active finds components by type. Open
 * has to come first, because Spawn changes the current monster of the game that it starts.
 */
using Client.Screen;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using SkiaSharp;

namespace Client.Tests.Screen;

/// <summary>Shows the play field over a game that stands still: the test tells what happens in it.</summary>
public abstract class FieldTest : ClientTest
{
    protected static MonsterModel Monster => Game.Instance.currentMonster;

    /// <param name="makeUp">Changes the save of a new player.</param>
    protected void Open(Action<UserDataModel>? makeUp = null)
    {
        // The entering text is off by default; makeUp runs afterwards, so a test can turn it on
        // again.
        var save = new UserDataModel { showEnteringZoneText = false };
        makeUp?.Invoke(save);
        Play(save);
        Sprites.Init();
        Game.Instance.Start();
        InputContext.SetContext(GameContext.GAME);
        var counter = Icons.Of("coin", 32);
        Host.Stage.Add(new SceneObject("Screen", new InputChecker()) { Children = { PlayFieldTemplate.Build(counter, out _), new("Counter", counter) } });
        Host.MovePointer(new SKPoint(10, 10));
        Host.Run(0.1f);
    }

    protected void Spawn(uint id = 1, int level = 1, bool isBoss = false)
    {
        (Monster.id, Monster.level, Monster.isBoss) = (id, level, isBoss);
        Monster.curLife = Monster.curMaxLife = 100;
        MonsterEvents.ShowSpawnedMonster(Monster);
    }

    protected List<T> Active<T>() where T : Component => Host.Stage.FindAll<T>();
}
