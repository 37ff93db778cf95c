/*
 * Checks what becomes of a running game when its save is replaced by an import or a reset. After a
 * success the zone, the gold and the stored text follow the new data. After a failure while the
 * controllers are built, the old save object, its gold and the old text must all be in place, so
 * the tests look at memory and at Machine.Save separately.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Tests.Gameplay;

public sealed class ReplacedSaveTests : PlayedGameTest
{
    [Fact]
    public void An_import_replaces_the_game_and_an_unreadable_save()
    {
        Machine.Save = "damaged";
        Simulation.Start();
        Frame();
        // After an unreadable start saving ends in an error. The import has to lift that, or zone
        // 7 would not reach Machine.Save below.
        Assert.Equal(SaveDataResult.SAVE_ERROR, SaveManager.Save(false).status);

        Assert.True(Controllers.Import(new UserDataModel { highestFinishedZone = 7, currentZoneHeight = 6, gold = 123 }));
        Frame();

        Assert.Equal(6, Game.Instance.currentZone.level);
        Assert.Equal(7, SaveManager.Import(Machine.Save)!.highestFinishedZone);
        Assert.Equal(123, Controllers.goldController.GetCurrentGold());
    }

    [Fact]
    public void A_save_that_cannot_be_played_changes_nothing()
    {
        Simulation.Start();
        var played = Save;
        played.gold = 50;
        string file = Machine.Save;
        string? report = null;
        GameEvents.ControllerInitializationError += text => report = text;

        // Without a hero collection the controllers can't be built, so the import fails halfway.
        Assert.False(Controllers.Import(new UserDataModel { heroCollection = null! }));

        Assert.Contains("Error initializing user data", report);
        Assert.Same(played, Save);
        Assert.Equal(50, Controllers.goldController.GetCurrentGold());
        Assert.Equal(file, Machine.Save);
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
        // The listener removes itself before it throws, so neither the rebuild with the old values
        // nor the second reset meets it again. The variable is set to null first because the
        // lambda refers to it.
        fail = () =>
        {
            Controllers.RemoveInitListener(fail);
            throw new InvalidOperationException("a view that can't cope");
        };
        Controllers.AddInitListener(fail, false);

        SaveManager.Reset();

        Assert.Same(played, Save);
        Assert.Equal(50, Controllers.goldController.GetCurrentGold());
        // A failed reset must not clear the load error either, since the damaged text is still
        // there.
        Assert.True(SaveManager.loadError);
        Assert.Equal("damaged", Machine.Save);

        SaveManager.Reset();
        Assert.Equal(0, Controllers.goldController.GetCurrentGold());
        Assert.NotEqual("damaged", Machine.Save);
    }
}
