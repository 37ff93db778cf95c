/*
 * Restores an old game from the former cloud onto a phone that already has a new one. The
 * constructor plays both games in turn and keeps the old one as text; a test then starts the
 * search, answers the recorded requests by hand, and clicks through the popups. Nothing is
 * replaced before the player has confirmed the loss.
 */
using Client.Panels;
using Client.Popups;
using Client.Services;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.Services;

/// <summary>A player who comes back to a new phone.</summary>
public sealed class LegacyCloudRecoveryTests : ClientTest
{
    private readonly string _oldGame;

    public LegacyCloudRecoveryTests()
    {
        Machine.Display = DisplayKind.Phone;
        Machine.Android = true;
        Play(new UserDataModel { rubies = 77, highestFinishedZonePersist = 140, activityCount = 900 });
        // Taken before the second Play replaces the game; it serves as the server's answer later.
        _oldGame = SaveManager.GetSaveData();
        Play(new UserDataModel { rubies = 1, activityCount = 5 });
        NoticePopups.Register();
        OptionPopups.Register();
        InputContext.SetContext(GameContext.GAME);
        Host.Show(PopupRootTemplate.Build());
        // Drops the requests of the setup, so that index 0 is the first one of the search.
        Machine.Requests.Clear();
    }

    [Fact]
    public void The_old_game_is_restored_when_the_player_accepts_that_the_new_one_is_lost()
    {
        Search();
        Assert.Equal("google_pim", Machine.Requests.Single().Form["gameCenterId"]);
        Answer(0, _oldGame);
        Assert.Contains(Host.VisibleTexts(), text => text.Contains("Highest zone: 140") && text.Contains("900 (current game: 5)"));

        Press("Button A");
        Assert.Contains(Host.VisibleTexts(), text => text.Contains("If you restore now, it will be lost."));
        // The first press only brings the warning: the new game with its 1 ruby is still there. It
        // takes another press and Import to get the 77.
        Assert.Equal(1, Controllers.rubiesController.GetCurrentRubies());
        Press("Button A");
        Press("Import");
        Host.Run(0.3f);
        Assert.Equal(77, Controllers.rubiesController.GetCurrentRubies());
    }

    [Fact]
    public void The_ids_of_earlier_editions_are_tried_as_well()
    {
        (Machine.Android, Machine.IOS) = (false, true);
        Search();
        // No game under the first id, so the search must send a second request with another one.
        Answer(0, null);
        Answer(1, _oldGame);
        string older = Machine.Requests[1].Form["gameCenterId"]!;
        Assert.NotEqual(Machine.Requests[0].Form["gameCenterId"], older);
        Assert.Contains(Host.VisibleTexts(), text => text.Contains("found under older key: " + older));
    }

    private void Search()
    {
        // Set before the start, because the search derives the ids in its requests from it.
        CloudManager.SetUserPlatformId("pim");
        LegacyCloudRecovery.Start();
        Host.Run(0.3f);
    }

    private void Answer(int request, string? save)
    {
        // The save goes into the JSON unescaped, so it must hold no quotes or backslashes. Null
        // answers that there is no game.
        Machine.Requests[request].Answer(save == null ? """{"success": false}""" : $$"""{"success": true, "response": "{{save}}"}""");
        Host.Run(0.6f);
    }

    private void Press(string button)
    {
        Host.Click(button);
        Host.Run(0.6f);
    }
}
