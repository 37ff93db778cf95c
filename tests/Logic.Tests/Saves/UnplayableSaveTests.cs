/*
 * Starts the game with saves that fail after or while being read, and checks which game is played,
 * which texts stay and what the player is told. The number of rubies tells the games apart: 5 for
 * the local save, 7 for its copy or the cloud's, 0 for a new game. Write makes these saves, and
 * messages from SaveTrouble are collected in _told.
 */
using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;
using Logic.Tests.Gameplay;

namespace Logic.Tests.Saves;

/// <summary>Saves that can be read, and still can't be played.</summary>
public sealed class UnplayableSaveTests : PlayedGameTest
{
    private readonly List<string> _told = [];

    public UnplayableSaveTests() => SaveTrouble.Told += _told.Add;

    private static string Write(double rubies, Action<UserDataModel>? damage = null)
    {
        // The previous login lies before the start time, which leaves time away for the offline
        // progress that one test hooks into. The damage is applied last, so it can override these
        // values.
        var save = new UserDataModel { rubies = rubies, rubyConversion = 1, prevLoginTimestamp = TestBridge.StartTime - 3_600_000 };
        damage?.Invoke(save);
        return save.ToJsonString();
    }

    [Theory]
    [InlineData(true, 7)]
    [InlineData(false, 0)]
    public void The_copy_takes_its_place_or_a_new_game_that_is_never_saved(bool hasCopy, double rubies)
    {
        string save = Machine.Save = Write(5);
        Machine.SaveCopy = hasCopy ? Write(7) : "";

        // The text itself is readable; this assertion makes it unplayable by throwing when the
        // game with 5 rubies is initialised. The copy and a new game pass.
        Controllers.AddInitListener(() => Assert.NotEqual(5, Save.rubies), false);

        Simulation.Start();

        Assert.Equal(rubies, Save.rubies);
        Assert.Single(_told);
        // With a copy, the failed save moves to an export and saving goes on. Without one it stays
        // where it is, and saving is refused so that the new game can't overwrite it.
        Assert.Equal(save, hasCopy ? Machine.Exports["damaged.txt"] : Machine.Save);
        Assert.Equal(hasCopy, SaveManager.Save(false).status == SaveDataResult.SUCCESS);
    }

    /// <summary>What fails with every save has another cause, a picture for instance.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_failure_later_in_the_start_sets_a_save_aside_only_when_that_helps(bool isSaveToBlame)
    {
        string save = Machine.Save = Write(5);
        Machine.SaveCopy = Write(7);
        GameEvents.OfflineProgressPerformed += _ =>
        {
            // When the save is to blame, only the game with 5 rubies fails and the copy starts.
            // Otherwise the copy fails too, so the error reaches the caller, the save stays and
            // nothing is told.
            if (!isSaveToBlame || Save.rubies == 5)
                throw new InvalidOperationException("The start fails.");
        };

        var failure = Record.Exception(Simulation.Start);

        Assert.Equal(isSaveToBlame, failure is null);
        Assert.Equal(isSaveToBlame ? 7 : 5, Save.rubies);
        Assert.Equal(save, isSaveToBlame ? Machine.Exports["damaged.txt"] : Machine.Save);
        Assert.Equal(isSaveToBlame ? 1 : 0, _told.Count);
    }

    [Fact]
    public void A_save_of_a_newer_build_waits_for_that_build()
    {
        string save = Machine.Save = Write(5, save => save.latestBuildLoaded = BuildInfo.BUILD + 1);
        Machine.SaveCopy = Write(7);
        Simulation.Start();
        Frame(60);
        // The copy with 7 rubies is passed over: a new game runs, and the save is neither
        // overwritten nor exported as damaged. Running on after the start gives a save made during
        // play the chance to show.
        Assert.Equal((0, save, ""), (Save.rubies, Machine.Save, Machine.Exports.GetValueOrDefault("damaged.txt", "")));
        Assert.StartsWith("Update the game to load this save.", Assert.Single(_told));
    }

    /// <summary>
    /// One case has no save and a damaged copy, the other a save that is valid JSON but has no
    /// known key. Neither text may be overwritten.
    /// </summary>
    [Theory]
    [InlineData("", "damaged")]
    [InlineData("{\"a\":1}", "")]
    public void What_is_lost_is_told(string save, string copy)
    {
        (Machine.Save, Machine.SaveCopy) = (save, copy);
        Simulation.Start();
        Frame(60);
        Assert.StartsWith(YTexts.your_save_cant_be_read, Assert.Single(_told));
        Assert.Equal((save, copy), (Machine.Save, Machine.SaveCopy));
    }

    [Fact]
    public void Players_are_told_in_their_language()
    {
        (Machine.Save, Machine.SaveCopy) = ("damaged", Write(7, save => save.language = "de-de"));
        // The damaged save can't tell its language, so the message has to take it from the copy.
        Simulation.Start();
        Assert.StartsWith("Dein Spielstand war beschädigt", Assert.Single(_told));
    }

    [Fact]
    public void Whose_language_is_lost_with_the_save_is_told_in_that_of_the_system()
    {
        // Austrian German has to lead to "de-de", both for the message and for the new game's
        // language.
        CultureInfo.CurrentUICulture = new("de-AT");
        Machine.Save = "damaged";
        Simulation.Start();
        Assert.StartsWith("Dein Spielstand ist nicht lesbar", Assert.Single(_told));
        Assert.Equal("de-de", Save.language);
    }

    /// <summary>
    /// The local save has an activity count of 3. A cloud count of 4 wins and gives 7 rubies, 2
    /// loses, and 4 from a build one ahead loses as well because it can't be played here.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 7)]
    [InlineData(2, 0, 5)]
    [InlineData(4, 1, 5)]
    public void A_cloud_copy_takes_the_local_saves_place_when_it_is_further_and_can_be_played(uint activity, uint buildsAhead, double rubies)
    {
        (Machine.Android, Machine.Display) = (true, DisplayKind.Phone);
        Play(new());
        CloudManager.SetUserPlatformId("player");
        Machine.Save = Write(5, save => save.activityCount = 3);
        Game.Instance.Init();
        string cloud = Write(7, save => (save.activityCount, save.latestBuildLoaded) = (activity, BuildInfo.BUILD + buildsAhead));
        // The answer arrives after Init has run, so the cloud's game has to replace one that is
        // already loaded.
        Machine.Requests[^1].Answer(new CloudSave { success = true, response = cloud }.ToJsonString());
        Assert.Equal(rubies, Save.rubies);
    }

    [Fact]
    public void One_wrong_letter_leaves_the_rest_of_the_game()
    {
        Machine.Save = Write(5, save =>
        {
            save.outsiders.outsiders[3] = new() { level = 8 };
            save.ancients.ancients[5] = new() { level = 9 };
            // The bonus type 999 has no text to show, so the item's stats come out empty at the
            // end instead of stopping the game.
            save.items.items[1] = new() { uid = 7, bonusType1 = 999, level = 3 };
            save.items.slots[1] = 1;
            (save.highestFinishedZone, save.currentZoneHeight) = (-1, int.MaxValue);
        });
        Game.Instance.Init();
        // The impossible height of int.MaxValue is brought back to 1 during Init, before the
        // resume below works with it.
        Assert.Equal(1, Save.currentZoneHeight);
        Game.Instance.DoResumeFromPrevLogin();
        Game.Instance.Start();
        Frame();
        // A save that is mended this way counts as playable: nothing is told, and the outsider and
        // the ancient keep their levels.
        Assert.Empty(_told);
        Assert.Equal((8, 9), (Save.outsiders.outsiders[3].level, Save.ancients.ancients[5].level));
        Assert.Equal("", Controllers.itemsController.GetStatsText(Save.items.items[1]));
    }
}
