/*
 * Checks the form endpoints that keep one save for each `gameCenterId`, with the option for them
 * switched on. The players here never register: a save is found by its id alone, and the room is
 * counted by the sender's address.
 */
using Server.Hosting;

namespace Server.Tests;

public sealed class PhoneSaveTests : ServerTest
{
    protected override ServerOptions Options => base.Options with { TakesPhoneSaves = true };

    [Fact]
    public async Task Each_sender_has_room_for_fifty()
    {
        var ada = NewPlayer("ada");
        async Task<bool> Save(int id) =>
            (bool)(await ada.PostForm("/saveMobile.php", ("gameCenterId", "google_" + id), ("save", "game"))).Body!["success"]!;
        // Ids 0 to 49 fill the room and 50 is refused. Saving 49 again takes no new place, and
        // another address has room of its own.
        for (int i = 0; i < 50; i++)
            Assert.True(await Save(i));
        Assert.False(await Save(50));
        Assert.True(await Save(49));
        ada.Sender = "10.0.0.2";
        Assert.True(await Save(50));
    }

    [Fact]
    public async Task A_phones_older_copy_is_replaced_only_by_one_that_was_played_for_longer()
    {
        var ada = NewPlayer("ada");
        Task<Answer> Save(string save, string activity, string force) => ada.PostForm(
            "/saveMobile.php", ("gameCenterId", "google_7"), ("save", save), ("activityCount", activity), ("forceCloudSave", force));
        async Task<string?> Load() =>
            (string?)(await ada.PostForm("/loadMobile.php", ("gameCenterId", "google_7"))).Body!["response"];

        Assert.Equal("", await Load());
        // Plus, slash and equals sign have meanings in form encoding, so they show whether the
        // save survives it.
        await Save("old+game/=", "50.5", "0");
        await Save("new game", "2", "0");
        // Comparisons with NaN are false, so a check written the wrong way round would let it
        // replace the save.
        await Save("new game", "NaN", "0");
        Assert.Equal("old+game/=", await Load());
        // The force flag wins although 2 is less than 50.5.
        await Save("new game", "2", "1");
        Assert.Equal("new game", await Load());
    }
}
