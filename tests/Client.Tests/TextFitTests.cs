/*
 * Runs whole games in a GameScene and has TextFaults.Find report the texts that can't be read.
 * Each test shapes the save in the callback it hands to GameScene, and then works on the running
 * game through Controllers and the headless host. The host has to run for a while before each
 * search, so that the screen has settled. One test goes through languages and window shapes, the
 * others push single numbers to great length.
 */
using Client.Popups;
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests;

/// <summary>Whether the longest texts and numbers can be read, in the languages that need most room and in windows of any shape.</summary>
public sealed class TextFitTests
{
    /// <summary>
    /// Three shapes are close to 16:9 in different sizes, and 1280x1024 is the narrow one with 5:4.
    /// </summary>
    private static readonly (int Width, int Height)[] _windows = [(1136, 640), (800, 450), (1920, 1080), (1280, 1024)];

    /// <summary>
    /// Each language is paired with each flag, which makes 5 x 2 = 10 cases.
    /// </summary>
    public static MatrixTheoryData<string, bool> Games => new(["en-us", "de-de", "ru-ru", "ar-sa", "ja-jp"], [false, true]);

    [Theory]
    [MemberData(nameof(Games))]
    public void Every_text_of_the_screen_can_be_read(string language, bool isLate)
    {
        using var game = new GameScene(save =>
        {
            save.language = language;
            if (isLate)
                LateGame.MakeUp(save);
        });
        if (isLate)
            LateGame.Play();
        game.Host.Run(3);
        // This query is lazy and resizes the window as it is read: Any stops at the first fault,
        // then Join goes through the windows again to list them all.
        var faults =
            from window in _windows
            from fault in FindFaults(game.Host, window)
            select $"{window.Width}x{window.Height}: {fault}";
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    [Fact]
    public void The_longest_levels_and_zones_leave_room_for_prices_and_neighbours()
    {
        using var game = new GameScene(save =>
        {
            save.language = "fr-fr";
            LateGame.MakeUp(save);
            save.currentZoneHeight = save.highestFinishedZone = save.highestFinishedZonePersist = 1_234_566;
        });
        LateGame.Play();
        // Places count from 1 up to and including NumAncients().
        for (int place = 1; place <= Controllers.ancientsController.NumAncients(); place++)
            Controllers.ancientsController.GetAncientByOrderOfPurchase(place)!.level = 54_321;
        Controllers.settingsController.ToggleLevelToNth();
        game.Host.Click("AncientsTab");
        game.Host.Run(0.5f);
        game.Host.Click("Step_1");
        game.Host.Run(3);
        // Proves that the French label is on the screen; without it, an empty list of faults could
        // come from the wrong language or panel.
        Assert.NotNull(game.Host.FindText("Jusqu'au niv."));
        Assert.Empty(TextFaults.Find(game.Host));
    }

    [Theory]
    [InlineData("de-de")]
    [InlineData("ar-sa")]
    public void The_head_of_a_panel_leaves_room_for_long_gold(string language)
    {
        using var game = new GameScene(save =>
        {
            LateGame.MakeUp(save);
            (save.language, save.rubies, save.rubyConversion, save.items.salvagePoints) = (language, 2_500, 1, 12_345);
        });
        Controllers.itemsController.BuyAscensionItems(5, false);
        Controllers.goldController.SetGold(new BigNumber("2.718e68901"));
        game.Host.Run(8, 0.1f); // The messages are gone.
        Popup.CloseAllPopups();
        game.Host.Run(0.5f);
        foreach (string tab in (string[])["HeroesTab", "AncientsTab", "OutsidersTab", "RelicsTab"])
        {
            game.Host.Click(tab);
            game.Host.Run(0.5f);
            // Only the Hud is searched here, so a fault in the open panel itself doesn't fail this
            // test.
            Assert.Empty(TextFaults.Find(game.Host, game.Host.Find("Hud")));
        }
    }

    /// <summary>
    /// The step after the resize lets the screen take the new size before it is searched. The host
    /// keeps that size afterwards.
    /// </summary>
    private static List<string> FindFaults(HeadlessHost host, (int Width, int Height) window)
    {
        host.Device.PixelSize = window;
        host.Step();
        return TextFaults.Find(host);
    }
}
