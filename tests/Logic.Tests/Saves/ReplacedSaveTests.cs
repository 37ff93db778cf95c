/*
 * Checks what happens to the running game when an import or a reset puts another one in its place.
 * The old game is first brought up to date and exported as "replaced.txt", then the new one is
 * built and saved; if either step fails, the old game has to go on. The tests compare three
 * places: the running game, Machine.Save and the export.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Tests.Gameplay;

namespace Logic.Tests.Saves;

public sealed class ReplacedSaveTests : PlayedGameTest
{
    [Fact]
    public void An_import_replaces_the_game_and_an_unreadable_save()
    {
        Machine.Save = "damaged";
        Simulation.Start();
        Frame();
        // While the stored save is unreadable, saving reports an error; the import below ends that
        // state.
        Assert.Equal(SaveDataResult.SAVE_ERROR, SaveManager.Save(false).status);

        Assert.True(Controllers.Import(new UserDataModel { highestFinishedZone = 7, currentZoneHeight = 6, gold = 123 }));
        Frame();

        Assert.Equal(6, Game.Instance.currentZone.level);
        Assert.Equal(7, SaveManager.Import(Machine.Save)!.highestFinishedZone);
        Assert.Equal(123, Controllers.goldController.GetCurrentGold());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_game_that_another_one_replaces_is_kept(bool isImport)
    {
        Simulation.Start();
        Save.gold = 50; // Later than the last save.
        if (isImport)
            Controllers.Import(new UserDataModel());
        else
            SaveManager.Reset();
        // The export holds 50, so it was taken from the running game and not from the save on
        // record.
        Assert.Equal(50, SaveManager.Import(Machine.Exports["replaced.txt"])!.gold);
        Assert.Equal(0, SaveManager.Import(Machine.Save)!.gold);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_fight_whose_time_is_up_counts_though_another_game_begins(bool isImport)
    {
        Simulation.Start();
        FightModel? finished = null;
        GuildEvents.RaidFightEnded += fight => finished = fight;
        GuildEvents.StartRaidFight(FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: false));
        Simulation.Run(TimeSpan.FromSeconds(31));
        // The time that passes does not end the fight by itself here. The replacement ends it, and
        // early enough for the raid to be counted in the exported old game.
        Assert.Null(finished);
        if (isImport)
            Controllers.Import(new UserDataModel());
        else
            SaveManager.Reset();
        Assert.NotNull(finished);
        Assert.Equal(1u, SaveManager.Import(Machine.Exports["replaced.txt"])!.numRaidsToday);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_reward_that_was_claimed_goes_to_the_same_game(bool isSameGame)
    {
        Simulation.Start();
        Controllers.userDataController.OpenClaim(5, "ann");
        // The uniqueId is read from the old game before the import begins. Afterwards an open
        // claim is found, and can be closed, only if the new save carries the same id.
        Assert.True(Controllers.Import(new UserDataModel { uniqueId = isSameGame ? Save.uniqueId : "another" }));
        Assert.Equal(isSameGame ? "ann" : null, Controllers.userDataController.GetClaimant(5));
        Assert.Equal(isSameGame, Controllers.userDataController.CloseClaim(5));
    }

    [Fact]
    public void A_game_that_cannot_be_kept_is_not_replaced()
    {
        var told = new List<string>();
        SaveTrouble.Told += told.Add;
        Simulation.Start();
        Save.gold = 50;
        Machine.WriteFailure = new IOException("No space left on device");
        SaveManager.Reset();
        SaveManager.Reset();
        // The gold shows that the old game runs on, and the count that each of the two refused
        // resets is reported.
        Assert.Equal((50, 2), (Save.gold, told.Count));
    }

    [Fact]
    public void A_save_that_cannot_be_played_changes_nothing()
    {
        Simulation.Start();
        var played = Save;
        played.gold = 50;
        string? report = null;
        GameEvents.ControllerInitializationError += text => report = text;

        Assert.False(Controllers.Import(new UserDataModel { heroCollection = null! }));

        Assert.Contains("Error initializing user data", report);
        // The very same object must be in use again, not an equal one. The gold was set after the
        // start, so finding 50 in Machine.Save shows that the running game was written despite the
        // refusal.
        Assert.Same(played, Save);
        Assert.Equal(50, Controllers.goldController.GetCurrentGold());
        Assert.Equal(50, SaveManager.Import(Machine.Save)!.gold);
    }

    [Fact]
    public void A_reset_that_fails_puts_the_old_values_back()
    {
        Machine.Save = "damaged";
        Simulation.Start();
        var played = Save;
        played.gold = 50;
        // Only the first build after the reset fails.
        Action fail = null!;
        // The listener takes itself off before it throws, so a second build succeeds. The variable
        // is set to null first because the lambda refers to it.
        fail = () =>
        {
            Controllers.RemoveInitListener(fail);
            throw new InvalidOperationException("a view that can't cope");
        };
        Controllers.AddInitListener(fail, false);

        SaveManager.Reset();

        Assert.Same(played, Save);
        Assert.Equal(50, Controllers.goldController.GetCurrentGold());
        // Going back includes the load error and the damaged text, so the stored save is still
        // protected as before the attempt.
        Assert.True(SaveManager.loadError);
        Assert.Equal("damaged", Machine.Save);

        // With the listener gone the same call goes through and replaces the damaged save.
        SaveManager.Reset();
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
        Assert.NotEqual("damaged", Machine.Save);
    }
}
