/*
 * Drives the developer console through key presses in a headless game, and reads the outcome from
 * the input field, the text on screen and the gold controller. The first test sets the save's
 * debug flag, and the second shows that the same key opens nothing in a save made without it.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Widgets;
using GameScenes;
using Logic.DevConsole;
using Logic.Gameplay;

namespace Client.Tests.DevConsole;

public sealed class ConsoleViewTests : ClientTest
{
    [Fact]
    public void The_console_takes_the_keys_runs_lines_and_completes_names()
    {
        using var game = new GameScene(save => save.debug = true, host: Host);
        Host.Tap(Key.Backquote);
        Host.Type("add gold 7");
        // The 7 belongs to the typed line, so the game's own digit check must not see it as
        // pressed.
        Assert.False(InputChecker.IsDigitDown(7));
        Host.Tap(Key.Return);
        Host.Step();
        Assert.Equal(7, Controllers.goldController.GetCurrentGold());
        Assert.NotNull(Host.FindText("Added 7 gold"));

        Host.Tap(Key.Up);
        Assert.Equal("add gold 7", Typed);

        // Three names match, so the fourth Tab wraps round to the first.
        Complete("clearo", "clearOffer", "clearOfferHistory", "clearOfferTimes", "clearOffer");
        Host.Type("x");
        // With no matching name, Tab leaves the text as typed.
        Complete("unkn", "unkn");

        Host.Tap(Key.Backquote);
        Assert.False(GameConsole.active);
        Assert.Null(Host.FindText("Added 7 gold"));
    }

    [Fact]
    public void Players_do_not_see_it()
    {
        using var game = new GameScene(host: Host);
        Host.Tap(Key.Backquote);
        Assert.False(GameConsole.active);
    }

    private string Typed => Host.Find("inputField").Require<TextField>().Text;

    private void Complete(string typed, params string[] names)
    {
        Host.Find("inputField").Require<TextField>().Text = "";
        Host.Type(typed);
        foreach (string name in names)
        {
            Host.Tap(Key.Tab);
            Assert.Equal(name, Typed);
        }
    }
}
