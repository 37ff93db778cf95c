/*
 * Clicks through the list of cloud saves on a running game, with faults and delays set on the test
 * server. Upload puts rows there that the game has not written, and Entries reads the list as it
 * stands on the stage. The list builds new entries when it is loaded again, so a test that holds
 * an entry can tell from its absence that the new list has come.
 */
using Client.Popups;
using Client.Services;
using Client.Tests.Gamepads;
using Engine.Inputs;
using Server.Hosting;
using TallowmereSdk;

namespace Client.Tests.Services;

public sealed class CloudSavePopupTests : ServiceTest
{
    [Fact]
    public void Cloud_saves_are_named_and_deleted_but_never_the_live_one()
    {
        OpenGame();
        Register();
        BackUp();
        Upload("<color=#FF0000>Old</color>", 1);
        // This version is far above the game's own, which locks the entry; version 1 above stays
        // open.
        Upload("Of tomorrow", 1_000_000);
        // Slows one request, so that "Loading..." can be seen at all.
        Server.Faults.Add("/cloud-saves", Faults.Slow(TimeSpan.FromMilliseconds(200)), times: 1);
        Popup.ShowCloudSavesPopup();
        WaitForText("Loading...");
        WaitFor(() => Entries().Count == 3);
        Game.Run(0.5f);
        Assert.Null(Game.FindText("Loading..."));
        // The live save comes first, then "Of tomorrow", which is locked, then "Old". The indexes
        // below rest on this order.
        Assert.Equal([true, false, false], Entries().Select(entry => entry.IsCurrent));
        Assert.Equal([false, true, false], Entries().Select(entry => entry.locked));
        Assert.NotNull(Game.FindText("Update the game to load this save."));
        // The zero-width space after the bracket breaks the tag, so a name is shown as it was
        // typed and cannot colour the text.
        Assert.NotNull(Game.FindText("<\u200Bcolor=#FF0000>Old"));

        Game.Click(Entries()[0].Object);
        Game.Step();
        // The live save offers no button to delete it, even when it is selected.
        Assert.False(Entries()[0].deleteButton.Object.Active);
        Game.Click(Entries()[2].Object);
        Game.Click("Rename");
        Game.Run(0.5f);
        // Selects the old name, so that typing replaces it.
        Game.Tap(Key.A, Key.LeftControl);
        Game.Type("A name that is longer than twenty-seven letters");
        Game.Tap(Key.Return);
        WaitForText("Success!");
        Popup.GetTopMostPopup()!.Escape();
        // The first 27 characters of what was typed, the last of them a space; the rest is cut
        // off.
        WaitForText("A name that is longer than ");
        Game.Run(0.5f);

        // Looked up by name, because the renaming may have changed the order.
        Game.Click(Entries().Single(entry => CloudBackupService.GetAlias(entry.Save).StartsWith('A')).Object);
        Game.Step();
        Game.Click("Delete");
        Game.Agree();
        WaitForText("Cloud Save deleted succesfully!");
        Assert.Equal(2, Wait(Tallowmere.CloudSaves.GetAllAsync()).Count);
    }

    [Fact]
    public void A_game_that_lies_in_the_cloud_is_loaded_on_another_machine()
    {
        OpenGame("laptop");
        Register();
        Player.GetUserDataModel().rubies = 100;
        BackUp();
        OpenGame("desktop");
        LogIn();
        Popup.ShowCloudSavesPopup();
        WaitFor(() => Entries().Count == 1);
        Game.Run(0.5f);
        Game.Click(Entries()[0].Object);
        Game.Click("Import");
        WaitForText("Ruby balance:");
        Game.Run(0.6f);
        // The first Import only shows what the save holds. This second button, in the popup with
        // the details, replaces the game.
        Game.Click(Game.Find("ImportInfo").Find("Import")!);
        WaitFor(() => Player.GetUserDataModel().rubies == 100);
        // The desktop goes on in the laptop's row and does not start one of its own.
        Assert.True(CloudBackupService.IsLiveCloudSave(Wait(Tallowmere.CloudSaves.GetAllAsync()).Single()));
    }

    [Fact]
    public void What_is_no_game_is_refused_and_the_own_one_goes_on()
    {
        OpenGame();
        Register();
        BackUp();
        Upload("Broken", 1);
        Popup.ShowCloudSavesPopup();
        WaitFor(() => Entries().Count == 2);
        Game.Run(0.5f);
        Game.Click(Entries()[1].Object);
        // Fails one download. The second click then gets the three bytes of Upload, which are no
        // game, so the two messages come from different causes.
        Server.Faults.Add("/file", Faults.Answer(500), times: 1);
        Game.Click("Import");
        WaitForText("Unexpected Error");
        Popup.GetTopMostPopup()!.Escape();
        Game.Run(0.1f);
        Game.Click("Import");
        WaitForText("Invalid save data.");

        Popup.CloseAllPopups();
        Popup.ShowCloudSavesPopup();
        WaitFor(() => Entries().Count == 2);
        Game.Run(0.5f);
        // Set without a number of times, so that the backup cannot succeed by trying again.
        Server.Faults.Add("/cloud-saves", Faults.Answer(500));
        Game.Click("BackUp");
        WaitForText("Cloud backup failed");
    }

    [Fact]
    public void A_page_that_comes_instead_of_a_game_does_not_take_its_place()
    {
        OpenGame();
        Register();
        Upload("Old", 1);
        var save = Wait(Tallowmere.CloudSaves.GetAllAsync()).Single();
        // A success by its status, but a web page by its content. If the renaming took it for the
        // game, it could write the page over the save.
        Server.Faults.Add("/file", Faults.Answer(200, "<html>", "text/html"), times: 1);
        Assert.Throws<InvalidDataException>(() => Wait(CloudBackupService.RenameAsync(save, "New")));
        // The three bytes from Upload are still there.
        Assert.Equal([1, 2, 3], Wait(Tallowmere.CloudSaves.DownloadAsync(save.Id)));
    }

    [Theory]
    [InlineData(null, "Connection Error")]
    [InlineData(200, "Unexpected Error")] // Some networks answer in the server's place.
    [InlineData(500, "Unexpected Error")]
    public void Whoever_gets_no_list_reads_whether_the_server_was_reached(int? status, string reason)
    {
        OpenGame();
        Register();
        // Null cuts the connection, a number answers with a page. Even 200 must count as an error
        // then, since a page is no list.
        Server.Faults.Add("/cloud-saves", status is { } answer ? Faults.Answer(answer, "<html>", "text/html") : Faults.CutConnection);
        Popup.ShowCloudSavesPopup();
        WaitForText(reason);
    }

    [Fact]
    public void A_backup_that_ends_covers_nothing_that_the_player_has_opened_meanwhile()
    {
        OpenGame();
        Register();
        BackUp();
        Upload("Old", 1);
        Popup.ShowCloudSavesPopup();
        WaitFor(() => Entries().Count == 2);
        Game.Run(0.5f);
        // Keeps the backup running until the question about deleting is open, so that the backup
        // ends behind it.
        Server.Faults.Add("/cloud-saves", Faults.Slow(TimeSpan.FromMilliseconds(200)));
        var row = Entries()[1];
        Game.Click("BackUp");
        Game.Click(row.Object);
        Game.Click("Delete");
        // The old entry is gone, so the list has been loaded again after the backup, and the
        // selection with it.
        WaitFor(() => Entries().Count == 2 && !Entries().Contains(row));
        Assert.False(Entries()[1].bgSelected.Active);
        // Answers the question on top. If the end of the backup had covered it, the deletion below
        // would not come.
        Game.Agree();
        WaitForText("Cloud Save deleted succesfully!");
        Assert.Equal(2, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void A_controller_begins_at_the_first_save_unless_the_player_has_moved_on()
    {
        OpenGame();
        Register();
        BackUp();
        // Makes the controller the device in use before the popup opens.
        new ControllerHand(Game).Press(GamepadButton.Down);
        Popup.ShowCloudSavesPopup();
        WaitFor(() => Entries().Count == 1);
        Game.Run(0.5f);
        var row = Entries()[0];
        Assert.Same(row.Object, Game.Stage.Selection.Current);

        var backUp = Game.Find("BackUp");
        Game.Stage.Selection.Select(backUp);
        CloudHandler.RetrieveAll();
        // Waits for a new entry in place of the old one; otherwise the assert would look at the
        // list from before.
        WaitFor(() => Entries().Count == 1 && !Entries().Contains(row));
        Game.Run(0.5f);
        Assert.Same(backUp, Game.Stage.Selection.Current);
    }

    private List<CloudSaveEntryController> Entries() => Game.Stage.FindAll<CloudSaveEntryController>().ToList();

    /// <summary>
    /// The three bytes are no game, which is enough for tests that only list, rename or delete. The
    /// version decides whether the entry is locked.
    /// </summary>
    private void Upload(string alias, int version) => Wait(Tallowmere.CloudSaves.CreateAsync(new()
    {
        File = [1, 2, 3],
        Metadata = new() { ["alias"] = alias, ["internal_version"] = version },
    }));
}
