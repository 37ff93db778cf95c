/*
 * Checks how a game is saved, loaded, exported, imported and started over, on a test machine that
 * holds the save as a plain string. Tests put a game in play with Play, call SaveManager, then
 * compare the status returned, the text in Machine.Save and what was announced. Write errors are
 * planted in Machine.WriteFailure, which shows in the same call, or Machine.LateWriteFailure,
 * which shows once SaveAndWait is called.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Tests.Saves;

public class SaveManagerTests : LogicTest
{
    private int _timesSaved;

    /// <summary>
    /// xUnit builds a new instance for each test, so the count starts at 0 and a test can tell one
    /// announced save from none.
    /// </summary>
    public SaveManagerTests() => GameEvents.GameSaved += () => _timesSaved++;

    [Fact]
    public void A_saved_game_goes_on_where_it_was()
    {
        Play(new UserDataModel { rubies = 7 });
        var result = SaveManager.Save(false);

        Assert.Equal((SaveDataResult.SUCCESS, Machine.Save, 1), (result.status, result.saveData, _timesSaved));
        Assert.Equal(7, SaveManager.Load(null).rubies);
    }

    [Fact]
    public void An_unreadable_save_stays_until_another_one_takes_its_place()
    {
        Game.LoadStaticData();
        Play(new UserDataModel { rubies = 7 });
        string good = SaveManager.GetSaveData();
        // Losing the last 60 characters leaves the start of the text intact, so the damage shows
        // only when the rest is unpacked.
        string damaged = Machine.Save = good[..^60];
        string? report = null;
        GameEvents.LoadSaveDataError += text => report = text;

        Play(SaveManager.Load(null));
        // Import only turns text into a model. The save on the next line is still refused, because
        // the unreadable text is still in its place.
        var imported = SaveManager.Import(good)!;
        var result = SaveManager.Save(true);

        Assert.NotNull(report);
        Assert.Equal(SaveDataResult.SAVE_ERROR, result.status);
        Assert.Equal((damaged, 0), (Machine.Save, _timesSaved));

        // Putting the imported game in play is what replaces the damaged text, so loading gives 7
        // rubies again.
        Controllers.Import(imported);
        Assert.Equal(7, SaveManager.Load(null).rubies);
    }

    [Fact]
    public void A_failed_write_is_told_and_announces_no_save()
    {
        Play(new UserDataModel());
        Machine.WriteFailure = new IOException("No space left on device");

        var result = SaveManager.Save(false);

        Assert.Equal(SaveDataResult.SAVE_ERROR, result.status);
        Assert.Contains("No space left on device", result.statusMessage);
        Assert.Equal(0, _timesSaved);
    }

    [Fact]
    public void A_failed_write_is_told_once_until_one_succeeds()
    {
        var told = new List<string>();
        SaveTrouble.Told += told.Add;
        Play(new UserDataModel());

        Machine.LateWriteFailure = new IOException("The disk is worn out");
        SaveManager.Save(false);
        // Two saves have failed by now, yet one message was told. The result of the first is not
        // looked at, since a late failure is known only after waiting.
        Assert.Equal(SaveDataResult.SAVE_ERROR, SaveManager.SaveAndWait().status);
        Assert.Equal("Your game could not be saved: The disk is worn out", Assert.Single(told));

        // A successful write ends the silence, so the next failure is told again and the list
        // grows from 1 to 2.
        Machine.LateWriteFailure = null;
        Assert.Equal(SaveDataResult.SUCCESS, SaveManager.SaveAndWait().status);
        Machine.WriteFailure = new IOException("No space left on device");
        SaveManager.Save(false);
        Assert.Equal(2, told.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_copy_takes_the_place_of_a_damaged_or_missing_save(bool isDamaged)
    {
        var told = new List<string>();
        SaveTrouble.Told += told.Add;
        Play(new UserDataModel { rubies = 7 });
        Machine.SaveCopy = SaveManager.GetSaveData();
        Machine.Save = isDamaged ? Machine.SaveCopy[..^40] : "";

        Assert.Equal(7, SaveManager.Load(null).rubies);

        // With a copy loaded, saving works at once, unlike after a load that found nothing
        // readable. Only a damaged text is exported first; an empty one leaves nothing to keep.
        Assert.Equal(SaveDataResult.SUCCESS, SaveManager.Save(false).status);
        Assert.Equal(isDamaged, Machine.Exports.ContainsKey("damaged.txt"));
        Assert.Contains(isDamaged ? "damaged.txt" : "missing", Assert.Single(told));
    }

    [Fact]
    public void Saving_can_be_switched_off()
    {
        Play(new UserDataModel());
        Machine.SavingEnabled = false;

        Assert.Equal(SaveDataResult.SAVING_DISABLED, SaveManager.Save(false).status);
        Assert.Equal("", Machine.Save);
    }

    [Fact]
    public void An_export_carries_the_game_into_a_new_one()
    {
        // Without a timestamp the export has a fixed name, by which it is looked up below.
        Play(new UserDataModel { rubies = 7, appendTimestampToFiles = false });

        var result = SaveManager.Export();

        Assert.Equal("exported\n WARNING: If you are in a clan, DO NOT share this save game.", result.statusMessage);
        var imported = SaveManager.Import(Machine.Exports["vellmoorSave.txt"])!;
        Assert.Equal((7, "pc"), (imported.rubies, imported.saveOrigin));
    }

    [Fact]
    public void Starting_over_keeps_the_options_and_nothing_else()
    {
        Game.LoadStaticData();
        var live = new UserDataModel
        {
            rubies = 7,
            activityCount = 10,
            uniqueId = "old",
            musicEnabled = false,
            language = "de_DE",
            tinyMonsters = true,
        };
        Play(live);
        // Loading a damaged text blocks saving, so the last assertion also proves that Reset lifts
        // the block and writes the new game.
        Machine.Save = "damaged";
        SaveManager.Load(null);

        SaveManager.Reset();

        // Reset changes the model in place, so references to it stay valid. The activity count
        // goes from 10 to 11 instead of back to 0, while tinyMonsters is not among the options
        // kept.
        Assert.Same(live, Controllers.userDataController.GetUserDataModel());
        Assert.Equal((0, 11, false, "de_DE", false), (live.rubies, live.activityCount, live.musicEnabled, live.language, live.tinyMonsters));
        Assert.NotEqual("old", live.uniqueId);
        Assert.Equal(11, SaveManager.Load(null).activityCount);
    }
}
