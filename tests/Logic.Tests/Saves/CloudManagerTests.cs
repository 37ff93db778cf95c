/*
 * Checks when saves are sent to the cloud and what is accepted when a copy is fetched. The
 * constructor sets up an Android phone with a signed-in player and a game of 7 rubies. Requests do
 * not leave the test: they gather in Machine.Requests, where a test answers or fails them by hand,
 * and the clock moves only when Machine.Milliseconds is changed.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Saves;

public class CloudManagerTests : LogicTest
{
    private readonly List<string> _log = [];

    public CloudManagerTests()
    {
        Log.Write = message => _log.Add(message.ToString()!);
        Machine.Android = true;
        Machine.Display = DisplayKind.Phone;
        Play(new UserDataModel { rubies = 7 });
        CloudManager.SetUserPlatformId("player1");
    }

    [Fact]
    public void Every_save_goes_up_when_the_last_copy_is_old_enough()
    {
        SaveManager.Save(false);
        var first = Assert.Single(Machine.Requests);
        Assert.Equal(["gameCenterId", "time", "save", "forceCloudSave", "activityCount"], first.Form.Keys);
        Assert.Equal("google_player1", first.Form["gameCenterId"]);

        // A failed upload does not start the waiting time, so the next save is sent at once. After
        // a successful one 119,999 ms are too few and 120,000 are enough. Save(true) goes up
        // without waiting again.
        first.Answer("database down", hasErrorStatus: true);
        SaveManager.Save(false);
        Assert.Equal(2, Machine.Requests.Count);

        Machine.Requests[1].Answer("ok");
        Machine.Milliseconds += 119_999;
        SaveManager.Save(false);
        Assert.Equal(2, Machine.Requests.Count);

        Machine.Milliseconds += 1;
        SaveManager.Save(false);
        SaveManager.Save(true);
        Assert.Equal(4, Machine.Requests.Count);
    }

    [Theory]
    [InlineData("""{"success": true, "response": "SAVE"}""", true)]
    [InlineData("""{"success": false, "response": "SAVE"}""", false)]
    [InlineData("""{"success": true, "response": ""}""", false)]
    [InlineData("""{"success": true, "response": "{\"rubies\": [}"}""", false)]
    [InlineData("nonsense", false)]
    [InlineData(null, false)]
    public void The_copy_comes_down_only_when_it_is_one(string? answer, bool isCopy)
    {
        string save = SaveManager.GetSaveData();
        // The copy starts as an object, not null, so a callback that never comes would fail the
        // rows that expect null.
        UserDataModel? copy = new();
        CloudManager.LoadAndCheck(answered => copy = answered);

        var request = Assert.Single(Machine.Requests);
        // A row of null stands for a request that gets no answer at all. In the others SAVE is
        // replaced by real save data, so the second row is refused for its success flag alone.
        if (answer is null)
            request.Fail();
        else
            request.Answer(answer.Replace("SAVE", save));

        Assert.Equal(isCopy ? 7 : null, copy?.rubies);
    }

    [Fact]
    public void Nobody_is_asked_for_players_without_game_services()
    {
        // Both loads must still call back, or a caller would wait for ever; no request is made for
        // them or for the forced save.
        int answers = 0;
        CloudManager.LoadWithKey("", _ => answers++);
        CloudManager.SetUserPlatformId(null);
        CloudManager.LoadAndCheck(_ => answers++);
        SaveManager.Save(true);

        Assert.Equal(2, answers);
        Assert.Empty(Machine.Requests);
    }

    [Fact]
    public void Saves_and_credentials_stay_out_of_the_log()
    {
        // Debug is switched on and both requests are answered, so that there is something in the
        // log to search.
        Machine.Debug = true;
        SaveManager.Save(true);
        Machine.Requests[^1].Answer("ok");
        CloudManager.LoadAndCheck(null);
        Machine.Requests[^1].Answer($$"""{"success": true, "response": "{{Machine.Save}}"}""");

        var save = Controllers.userDataController.GetUserDataModel();
        string log = string.Join('\n', _log);
        Assert.Contains("saved to cloud!", log);
        // A slice of 32 characters from inside the save is searched for, because the whole save
        // would not be found if only a part of it had been logged.
        Assert.All(["player1", save.uniqueId, save.passwordHash, Machine.Save[32..64]], secret => Assert.DoesNotContain(secret!, log));
    }

    [Theory]
    [InlineData("12.3", "ios_")]
    [InlineData("12.4", "ios_vm1_")]
    [InlineData("13.0", "ios_vm1_")]
    public void Newer_phones_name_their_players_by_game(string system, string prefix) =>
        Assert.Equal(prefix, CloudMobileBridge.GetIOSPrefix(Version.Parse(system)));
}
