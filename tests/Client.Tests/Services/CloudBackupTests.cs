/*
 * Plays the cloud backup through from the game to a test server, with one or two machines that are
 * told apart by name. A test opens a game, signs in, changes the rubies or the history of states,
 * backs up, and then reads the rows on the server and the notices on the screen. GoOnElsewhere
 * uploads past CloudBackupService, so the open game learns of the newer state only from the
 * server. The tests turn on which row the running game counts as its own: a row that has gone on
 * elsewhere must be left as it is, while the player's own progress goes to another one.
 */
using Client.App;
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Inputs;
using Logic.Gameplay;
using Logic.Saves;
using Server.Hosting;
using TallowmereSdk;

namespace Client.Tests.Services;

public sealed class CloudBackupTests : ServiceTest
{
    /// <summary>
    /// Found on the screen by its wording, so it has to match the game's text. If only the game's
    /// text changed, the tests that expect no notice would still pass, without proving anything.
    /// </summary>
    private const string Notice = "A newer version of this save exists in the cloud.";

    [Fact]
    public void Two_machines_take_turns_and_neither_loses_anything()
    {
        OpenGame("laptop");
        Register();
        Player.GetUserDataModel().rubies = 100;
        BackUp();
        // The row that the laptop's game is tied to. The desktop takes it over below, and the last
        // assert checks that it still has it.
        int shared = Player.GetAutoBackupCloudSaveId();

        OpenGame("desktop");
        LogIn(); // The new game of this machine is worth no cloud save yet.
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Pending);
        // Loading ties the desktop's game to this row, so its 200 rubies later replace the 100
        // there instead of opening a second row.
        Load(Rows().Single(save => save.Id == shared));
        Assert.Equal(100, Player.GetUserDataModel().rubies);
        Player.GetUserDataModel().rubies = 200;
        CloseGame(); // Which backs up.

        // Written while no game is open, so that the laptop reads a last upload of three hours ago
        // when it starts.
        SetLastBackup("laptop", DateTimeOffset.UtcNow.AddHours(-3));
        OpenGame("laptop");
        WaitForText(Notice);
        Game.Run(0.6f);
        Game.Tap(Key.Return);
        Assert.Equal(0, Popup.GetNumOpenPopups());
        // One row with the desktop's 200: the laptop has neither overwritten it nor put a copy
        // beside it yet.
        Assert.Equal([200], Rows().Select(Rubies).Order());

        // Whoever goes on here all the same gets a copy of this game beside the other one.
        Player.GetUserDataModel().rubies = 150;
        SaveManager.Save(false); // Not at once: most load the newer game now.
        Assert.Equal(CloudBackupStatus.Pending, CloudBackupService.Status);
        // The one row belongs to the desktop's game now, so the laptop must not take it for its
        // own, although it once wrote it.
        Assert.False(CloudBackupService.IsLiveCloudSave(Rows().Single()));
        OpenGame("laptop");
        // The restart with the older game moves it to a row of its own. The backup then leaves 150
        // there and 200 in the shared row.
        Assert.NotEqual(shared, Player.GetAutoBackupCloudSaveId());
        BackUp();
        Assert.Equal([150, 200], Rows().Select(Rubies).Order());

        OpenGame("desktop");
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        // The desktop goes on in the shared row, and the laptop's copy beside it has not drawn it
        // away.
        Assert.Equal(shared, Player.GetAutoBackupCloudSaveId());
    }

    [Fact]
    public void Another_machine_that_saves_in_the_same_minute_is_not_overwritten()
    {
        OpenGame();
        Register();
        BackUp();
        int shared = Rows().Single().Id;
        // Keeps the very bytes that the other machine uploaded, to show after the next backup that
        // they are still there.
        byte[] newer = GoOnElsewhere(shared);

        BackUp();
        Assert.Equal(newer, Wait(Tallowmere.CloudSaves.DownloadAsync(shared)));
        // The shared row and a new one for this game, which had to give way.
        Assert.Equal(2, Rows().Count);
        WaitForText(Notice);
    }

    [Fact]
    public void Whoever_loads_the_newer_game_hears_of_the_next_one_too()
    {
        OpenGame();
        Register();
        BackUp();
        int shared = Rows().Single().Id;
        // The second round is the point: loading the newer game in the first must not silence the
        // notice for the state that follows it.
        for (int change = 0; change < 2; change++)
        {
            GoOnElsewhere(shared);
            BackUp();
            WaitForText(Notice);
            Game.Run(0.6f);
            Game.Tap(Key.Return);
            // Fetched again, because GoOnElsewhere has changed the metadata by which the game is
            // tied to the row.
            Load(Row(shared));
        }
    }

    [Fact]
    public void A_notice_of_a_newer_game_that_nobody_has_closed_comes_again()
    {
        OpenGame();
        Register();
        BackUp();
        GoOnElsewhere(Rows().Single().Id);
        BackUp();
        WaitForText(Notice);
        // The notice is left open here, so it has to come back after the restart. Once Return has
        // closed it, the next restart and backup must stay quiet.
        OpenGame();
        WaitForText(Notice);
        Game.Run(0.6f);
        Game.Tap(Key.Return);
        OpenGame();
        BackUp();
        // Gives a notice time to appear, as its absence right after the backup would prove little.
        Game.Run(1);
        Assert.Null(Game.FindText(Notice));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_leaves_before_he_is_told_of_a_newer_game_is_told_at_the_next_start(bool isFoundOnLeaving)
    {
        OpenGame();
        Register();
        BackUp();
        GoOnElsewhere(Rows().Single().Id);
        // An open message keeps the notice back, so the newer game can be found before the player
        // is told of it.
        Popup.ShowMessage("Wait.");
        // With false, this backup finds the newer game while the message is open. With true,
        // nothing is sent until OpenGame below closes the running game, so it is found on leaving.
        if (!isFoundOnLeaving)
        {
            BackUp();
            Popup.CloseAllPopups();
            Game.Run(0.5f);
        }
        // A change, so that there is something to back up on leaving.
        Player.GetUserDataModel().rubies += 1;
        OpenGame();
        WaitForText(Notice);
        Assert.Equal(2, Rows().Count);
        Assert.Single(Rows(), CloudBackupService.IsLiveCloudSave); // Who looks for the newer one must know his own.
    }

    [Fact]
    public void Whoever_signs_out_before_he_is_told_of_a_newer_game_is_told_afterwards()
    {
        OpenGame();
        Register();
        BackUp();
        GoOnElsewhere(Rows().Single().Id);
        Popup.ShowMessage("Wait.");
        BackUp();
        // Signs out past the game's own AuthHandler while the message still holds the notice back.
        // What was found must outlast the change of session.
        Wait(Tallowmere.Auth.LogoutAsync());
        LogIn();
        Popup.CloseAllPopups();
        BackUp();
        WaitForText(Notice);
    }

    [Fact]
    public void Two_accounts_in_turn_have_one_cloud_save_each_and_hear_of_newer_games()
    {
        const string bob = "bob@example.org";
        OpenGame();
        Player.GetUserDataModel().totalInAppPurchases = 1; // A new game is worth no new cloud save.
        Register("bob", bob);
        BackUp();
        Register();
        BackUp();
        // Each return to an account has to find that account's row again. If it opened a new one
        // instead, Single below would throw.
        for (int turn = 0; turn < 2; turn++)
        {
            PlayAs(bob);
            PlayAs(Email);
        }
        int ann = Rows().Single().Id;
        // Only this account's row goes on elsewhere, so the other account must hear nothing and
        // its own player must be told.
        GoOnElsewhere(ann);
        PlayAs(bob);
        Assert.Single(Rows());
        Assert.Null(Game.FindText(Notice));
        PlayAs(Email);
        WaitForText(Notice);

        // The extra ruby makes the game differ from the last upload, so each turn has something to
        // send.
        void PlayAs(string email)
        {
            Wait(Tallowmere.Auth.LoginAsync(new() { Email = email, Password = Password }));
            Player.GetUserDataModel().rubies++;
            BackUp();
        }
    }

    [Fact]
    public void Whoever_signs_in_where_another_has_played_gets_that_game_only_if_he_goes_on_with_it()
    {
        OpenGame();
        Register();
        // The second registration leaves bob signed in, so the backup below makes this bob's game
        // before the first account returns.
        Register("bob", "bob@example.org");
        Player.GetUserDataModel().totalInAppPurchases = 1; // A new game is worth no cloud save.
        BackUp();
        Server.Faults.Add("/profile", Faults.CutConnection, times: 1); // The next try is still the first look.
        LogIn();
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Pending);
        // Even a forced request must not upload here: the game was last backed up for another
        // account, and the status stays at Pending.
        CloudBackupService.RequestBackup(force: true, evenIfUnchanged: false);
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Pending);
        Assert.Equal("Cloud backup pending", CloudBackupService.GetLocalizedStatus());
        AuthHandler.Logout(); // Backs up only what is the player's own.
        WaitFor(() => !CloudBackupService.HasSession());
        LogIn();
        Assert.Empty(Rows());
        // Closing and opening the game again counts as going on with it. Only then does the
        // account get its one row; before, it had none.
        CloseGame();
        OpenGame();
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        Assert.Single(Rows());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_done_until_signing_out_is_backed_up_while_the_game_goes_on(bool isClosedAtOnce)
    {
        OpenGame("laptop");
        Register();
        Player.GetUserDataModel().totalInAppPurchases = 1; // A new game is worth no cloud save.
        // Refused, so that no row exists yet and the 700 rubies can reach the server only through
        // the signing out.
        Server.Faults.Add("/cloud-saves", Faults.Answer(422, """{"message":"Full."}"""));
        Assert.False(Wait(CloudBackupService.UploadNowAsync()));
        Server.Faults.Clear();
        Player.GetUserDataModel().rubies = 700;
        // The delay keeps the last upload under way during both calls of Logout, which is why
        // there is still a session right after them.
        Server.Faults.Add("/cloud-saves", Faults.Slow(TimeSpan.FromSeconds(0.3)));
        AuthHandler.Logout();
        AuthHandler.Logout(); // The player may open the account again.
        Assert.True(CloudBackupService.HasSession());
        // With true, the game is closed while that upload is running; with false, it runs on until
        // the session ends by itself.
        if (isClosedAtOnce)
            OpenGame("laptop");
        else
            WaitFor(() => !CloudBackupService.HasSession());
        Assert.False(CloudBackupService.HasSession());
        // Read from another machine, so that only what reached the server counts.
        OpenGame("desktop");
        LogIn();
        Assert.Equal(700, Rubies(Rows().Single()));
    }

    [Fact]
    public void An_account_that_was_left_long_ago_holds_no_newer_game()
    {
        OpenGame();
        Player.GetUserDataModel().totalInAppPurchases = 1; // A new game is worth no new cloud save.
        Register("bob", "bob@example.org");
        BackUp();
        Register();
        // Moves the game on by a hundred states before it returns to bob, whose row still holds a
        // state from before them. That row must not pass for a newer game.
        for (int i = 0; i < 100; i++)
            Player.AddCloudState(BackupSession.NowMs);
        BackUp();
        Wait(Tallowmere.Auth.LoginAsync(new() { Email = "bob@example.org", Password = Password }));
        BackUp();
        Game.Run(1);
        Assert.Null(Game.FindText(Notice));
    }

    [Fact]
    public void A_game_whose_cloud_save_was_deleted_elsewhere_gets_a_new_one_although_other_copies_are_left()
    {
        OpenGame();
        Register();
        Player.GetUserDataModel().totalInAppPurchases = 1; // A new game is worth no new cloud save.
        BackUp();
        // Makes the next backup open a second row. The game's own row is then deleted, and the
        // copy from elsewhere is what is left.
        GoOnElsewhere(Rows().Single().Id);
        Player.IncrementTotalTimePlayed(7200);
        BackUp();
        Popup.CloseAllPopups(); // The notice of what went on elsewhere.
        Wait(Tallowmere.CloudSaves.DeleteAsync(Player.GetAutoBackupCloudSaveId()));
        OpenGame();
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        // Counts only the rows that the game takes for its own. The other copy may lie beside it,
        // but must not be adopted in place of the deleted one.
        Assert.Single(Rows(), CloudBackupService.IsLiveCloudSave);
        Assert.Null(Game.FindText(Notice));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_is_told_of_a_newer_game_that_he_has_loaded_or_deleted_meanwhile(bool isLoaded)
    {
        OpenGame();
        Register();
        BackUp();
        int shared = Rows().Single().Id;
        GoOnElsewhere(shared);
        // Holds the notice back, so that the newer game can be loaded or deleted between its
        // discovery and the message about it.
        Popup.ShowMessage("Wait.");
        BackUp();
        if (isLoaded)
        {
            Load(Row(shared));
        }
        else
        {
            Delete(shared);
            // While the message was open, the notice would be missing anyway, and the last assert
            // would pass for the wrong reason.
            Popup.CloseAllPopups();
        }
        SaveManager.Save(false);
        Game.Run(1);
        Assert.Null(Game.FindText(Notice));
    }

    [Fact]
    public void The_newer_game_does_not_take_the_place_of_the_older_one_that_is_still_on_its_way()
    {
        OpenGame();
        Register();
        BackUp();
        int shared = Rows().Single().Id;
        GoOnElsewhere(shared);
        var newer = Row(shared);
        Player.GetUserDataModel().rubies = 150;
        // The server handles the request first and only then holds back the answer to a POST for a
        // second. Meanwhile the new row exists, but the game has not heard of its id.
        Server.Faults.Add("/cloud-saves", async (context, next) =>
        {
            await next(context);
            if (context.Request.Method == "POST")
                await Task.Delay(1000);
        });
        var upload = CloudBackupService.UploadNowAsync();
        WaitFor(() => Rows().Count == 2);
        // The loaded game is tied to the shared row while the older one's answer is still under
        // way. When that answer comes, it must not tie the loaded game to the new row.
        Load(newer);
        Wait(upload);
        BackUp();
        Assert.Equal(shared, Player.GetAutoBackupCloudSaveId());
        // The older game with its 150 rubies is kept in the other row.
        Assert.Equal(150, Rubies(Rows().Single(save => save.Id != shared)));
    }

    /// <summary>The second upload is the one that the window waits for when it closes.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_happens_during_an_upload_is_backed_up_on_leaving(bool isStillUploading)
    {
        OpenGame();
        Register();
        BackUp();
        // Holds the answer until SetResult. The rubies change only after the upload has begun, so
        // this upload cannot carry the 700.
        var answer = HoldUp("/cloud-saves");
        var upload = CloudBackupService.UploadNowAsync();
        Game.Run(0.1f);
        Player.GetUserDataModel().rubies = 700;
        answer.SetResult();
        // With false, the upload has ended before the game closes; with true, closing meets it
        // still running and has to send the 700 after it.
        if (!isStillUploading)
            Wait(upload);
        CloseGame();

        OpenGame();
        Assert.Equal(700, Rubies(Rows().Single()));
    }

    [Fact]
    public void What_lies_in_the_cloud_already_is_not_sent_again_at_the_next_start()
    {
        OpenGame();
        Register();
        BackUp();
        var row = Rows().Single();
        Assert.StartsWith($"{row.Id}|", DevicePreferences.Get("cloudBackup_lastSignature")); // Other versions read it, too.
        OpenGame();
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        // An unchanged time shows that the start wrote nothing to the row.
        Assert.Equal(row.UpdatedAt, Rows().Single().UpdatedAt);
    }

    [Fact]
    public void Saving_in_the_menu_backs_up_at_once()
    {
        OpenGame();
        Register();
        BackUp();
        Player.GetUserDataModel().rubies = 100;
        Popup.ShowOptionsPopup();
        Game.Run(0.5f);
        // No request from the test follows, so the click alone has to bring the rubies to the
        // cloud.
        Game.Click("Save");
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        Assert.True(Rubies(Rows().Single()) >= 100);
    }

    [Fact]
    public void A_date_that_was_ahead_stops_no_backups()
    {
        OpenGame();
        Register();
        BackUp();
        CloseGame();
        // A time since the last upload, reckoned from this date, is negative, and waiting for it
        // to pass would hold up the backups for a day. The name must be that of the machine which
        // OpenGame() opens by default.
        SetLastBackup("laptop", DateTimeOffset.UtcNow.AddDays(1));
        OpenGame();
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        Player.GetUserDataModel().rubies = 100;
        SaveManager.Save(false);
        // The status was Idle before the change as well, so it proves the upload only together
        // with IsPending.
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle && !CloudBackupService.IsPending);
        Assert.Equal(100, Rubies(Rows().Single()));
    }

    [Fact]
    public void No_room_in_the_cloud_stops_the_backups_until_somebody_makes_room_or_asks_again()
    {
        OpenGame();
        Register();
        BackUp();
        // Three ways to lift the stop, each tried after a new refusal: loading a cloud save,
        // deleting one, and a backup that the player asks for.
        foreach (var end in (Action[])[() => Load(Rows().Single()), DeleteAll, BackUp])
        {
            // Counts for one request, so the server would take the next one. What keeps the status
            // at Failed after the automatic request is the game itself.
            Server.Faults.Add("/cloud-saves", Faults.Answer(422, """{"message":"Full."}"""), times: 1);
            Assert.False(Wait(CloudBackupService.UploadNowAsync()));
            CloudBackupService.RequestBackup(force: true, evenIfUnchanged: true);
            Assert.Equal((CloudBackupStatus.Failed, "Full."), (CloudBackupService.Status, CloudBackupService.GetLocalizedStatus()));
            end();
            CloudBackupService.RequestBackup(force: true, evenIfUnchanged: true);
            WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
        }

        void DeleteAll()
        {
            Delete(Rows().Single().Id);
            Player.GetUserDataModel().totalInAppPurchases = 1; // A new game is worth no new cloud save.
        }
    }

    [Theory]
    [InlineData(401)]
    [InlineData(403)]
    public void A_proxy_that_refuses_for_a_while_signs_nobody_out_and_stops_no_backups(int status)
    {
        OpenGame();
        Register();
        BackUp();
        // The same path as in the refusals with 422, but with a page instead of JSON. Such an
        // answer must count as a passing fault: the automatic request below goes out again, and
        // with the same session.
        Server.Faults.Add("/cloud-saves", Faults.Answer(status, "<html>", "text/html"));
        Assert.False(Wait(CloudBackupService.UploadNowAsync()));
        Server.Faults.Clear();
        CloudBackupService.RequestBackup(force: true, evenIfUnchanged: true);
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
    }

    [Fact]
    public void Leaving_backs_up_what_was_refused_before()
    {
        OpenGame();
        Register();
        BackUp();
        Server.Faults.Add("/cloud-saves", Faults.Answer(422, """{"message":"Full."}"""), times: 1);
        Assert.False(Wait(CloudBackupService.UploadNowAsync()));
        Player.GetUserDataModel().rubies = 700;
        // Closes the running game first. The refusal has stopped the automatic backups, but
        // leaving must try once more, and the server takes it this time.
        OpenGame();
        Assert.Equal(700, Rubies(Rows().Single()));
    }

    [Fact]
    public void A_refusal_that_comes_late_stops_no_backups_of_the_next_game()
    {
        OpenGame();
        Register();
        BackUp();
        var row = Rows().Single();
        bool isRefused = false;
        // Lets reading through and refuses only the first write, a second late. The flag is set
        // before the delay, so the test knows that the upload is under way, and later writes pass.
        Server.Faults.Add("/cloud-saves", async (context, next) =>
        {
            if (isRefused || context.Request.Method == "GET")
            {
                await next(context);
                return;
            }
            isRefused = true;
            await Task.Delay(1000);
            await Faults.Answer(422, """{"message":"Full."}""")(context, next);
        });
        var upload = CloudBackupService.UploadNowAsync();
        WaitFor(() => isRefused);
        Load(row);
        // Now the refusal has arrived, but it belongs to the game that was played before Load. The
        // status must come back to Idle, not stay at Failed.
        Wait(upload);
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
    }

    [Fact]
    public void A_server_that_was_put_back_by_hours_is_caught_up_with()
    {
        OpenGame();
        Register();
        BackUp();
        var old = Rows().Single();
        for (int i = 0; i < 50; i++)
            BackUp();
        // Puts the metadata of fifty backups ago back into the row, as a server restored from an
        // old copy would. The game must know this state as one of its own past and overwrite the
        // row.
        Wait(Tallowmere.CloudSaves.UpdateAsync(old.Id, new() { File = [1, 2, 3], Metadata = old.Metadata }));
        BackUp();
        Assert.Equal(old.Id, Rows().Single().Id);
    }

    [Fact]
    public void A_server_that_was_put_back_by_a_day_holds_no_newer_game()
    {
        OpenGame();
        Register();
        BackUp();
        var old = Rows().Single();
        BackUp();
        // Goes further than the fifty backups of the test above, so that the state put back lies
        // over a hundred states behind.
        for (int i = 0; i < 100; i++)
            Player.AddCloudState(BackupSession.NowMs);
        Wait(Tallowmere.CloudSaves.UpdateAsync(old.Id, new() { File = [1, 2, 3], Metadata = old.Metadata }));
        BackUp();
        Game.Run(1);
        Assert.Null(Game.FindText(Notice));
        // Does not ask for the same row, unlike the test above: whichever row the game goes on in,
        // there must be exactly one.
        Assert.Single(Rows(), CloudBackupService.IsLiveCloudSave);
    }

    [Fact]
    public void An_upload_whose_answer_was_lost_is_found_again()
    {
        OpenGame();
        Register();
        // Lets an upload that signing in has begun come to its end, or it would use up the faults
        // meant for the calls below.
        WaitFor(() => CloudBackupService.Status != CloudBackupStatus.Uploading);
        Server.Faults.Add("/cloud-saves", Faults.LostAnswer, times: 2); // The list, then the upload itself.
        Assert.False(Wait(CloudBackupService.UploadNowAsync()));
        // The first try fails at the list. This one gets the list and creates the row, but does
        // not hear of it, so the next backup has to find that row instead of adding a second.
        Assert.False(Wait(CloudBackupService.UploadNowAsync()));
        BackUp();
        BackUp();
        Assert.Single(Rows());
    }

    [Fact]
    public void Nothing_is_sent_without_need_or_leave()
    {
        OpenGame();
        Assert.Equal(CloudBackupStatus.NeedsLogin, CloudBackupService.Status);
        // Registers through the SDK and leaves the address unconfirmed, so the game has a session
        // but may not upload yet.
        Wait(Tallowmere.Auth.RegisterAsync(new() { Username = "ann", Email = Email, Password = Password, PasswordConfirmation = Password, TermsOfService = true }));
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.NeedsEmailVerification);

        Server.Faults.Add("/profile", Faults.Answer(422, """{"message":"No more."}"""));
        Assert.False(Wait(CloudBackupService.UploadNowAsync()));
        Assert.Equal("failed: No more.", CloudBackupService.GetStatusDescription());
        // An ordinary save must not hide the failure behind another status.
        SaveManager.Save(false);
        Assert.Equal(CloudBackupStatus.Failed, CloudBackupService.Status);

        Wait(Tallowmere.Auth.LogoutAsync());
        // Signing out clears the failure and leaves no backup waiting.
        Assert.Equal((CloudBackupStatus.NeedsLogin, false), (CloudBackupService.Status, CloudBackupService.IsPending));
    }

    [Fact]
    public void A_name_changes_only_what_the_player_saw()
    {
        OpenGame();
        Register();
        BackUp();
        var live = Rows().Single();
        Assert.Equal(CloudBackupService.RenameResult.Renamed, Wait(CloudBackupService.RenameAsync(live, "Main")));
        Assert.Equal("Main", CloudBackupService.GetAlias(Rows().Single()));

        // Makes the game forget its row, so the same row is now renamed as a stored save and no
        // longer as the live one.
        CloudBackupService.ResetTrackedCloudSave();
        var stored = Rows().Single();
        byte[] file = Wait(Tallowmere.CloudSaves.DownloadAsync(stored.Id));
        Assert.Equal(CloudBackupService.RenameResult.Renamed, Wait(CloudBackupService.RenameAsync(stored, "Old")));
        // The variable still holds the row from before the first renaming. The name there has
        // changed since, so this try is refused and "Old" stays.
        Assert.Equal(CloudBackupService.RenameResult.ChangedElsewhere, Wait(CloudBackupService.RenameAsync(stored, "Older")));
        Assert.Equal("Old", CloudBackupService.GetAlias(Rows().Single()));
        // A new name must leave the stored game as it was, byte for byte.
        Assert.Equal(file, Wait(Tallowmere.CloudSaves.DownloadAsync(stored.Id)));
    }

    /// <summary>
    /// Asks the server at each call. A row kept from an earlier call therefore shows the older
    /// state, which several tests compare with the new one.
    /// </summary>
    private IReadOnlyList<CloudSave> Rows() => Wait(Tallowmere.CloudSaves.GetAllAsync());

    private CloudSave Row(int id) => Wait(Tallowmere.CloudSaves.GetAsync(id))!;

    /// <summary>Another machine plays on from the game in the cloud save.</summary>
    /// <returns>The game that lies there now.</returns>
    private byte[] GoOnElsewhere(int rowId)
    {
        var row = Row(rowId);
        long state = row.GetState();
        var save = Player.GetUserDataModel();
        var settings = save.settings;
        // The new state is added to a copy of the settings, which are put back after encoding.
        // Otherwise the open game would know the other machine's state as its own, and there would
        // be nothing to be told of.
        save.settings = new(settings);
        // The new state follows directly on the one in the row: if the row is at 1000, the file
        // and the metadata both say 1001, built on 1000.
        Player.AddCloudState(state + 1, state);
        byte[] file = CloudHandler.EncodeToBytes(SaveManager.GetSaveData());
        save.settings = settings;
        (row.Metadata["builds_on"], row.Metadata["local_timestamp"]) = (state, state + 1);
        // Sent through the SDK and not through the backup service, so the open game does not
        // notice it.
        Wait(Tallowmere.CloudSaves.UpdateAsync(row.Id, new() { File = file, PlayTime = row.PlayTime + TimeSpan.FromHours(1), Metadata = row.Metadata }));
        return file;
    }

    /// <summary>
    /// Writes milliseconds since 1970 as text into the machine's own preferences. Call it only
    /// while that machine's game is closed, as both callers do.
    /// </summary>
    private void SetLastBackup(string machine, DateTimeOffset time)
    {
        using var preferences = DevicePreferences.Open(FolderOf(machine));
        preferences.SetText("cloudBackup_lastUploadedAt", $"{time.ToUnixTimeMilliseconds()}");
    }

    /// <summary>
    /// Reads the metadata of the row, not the uploaded file; a row without the entry counts as 0.
    /// </summary>
    private static int Rubies(CloudSave save) => save.GetMetadata("rubies", 0);

    private void Delete(int rowId)
    {
        bool isDeleted = false;
        // Subscribed before the call, so that the event cannot be missed.
        TallowmereAuthEvents.CloudSaveDeleted += () => isDeleted = true;
        CloudHandler.Delete(rowId);
        WaitFor(() => isDeleted);
    }

    private void Load(CloudSave save)
    {
        var game = SaveManager.Import(CloudHandler.DecodeToUTF8(Wait(Tallowmere.CloudSaves.DownloadAsync(save.Id))));
        // Ties the game to the row before it becomes the one that is played. The row has to be the
        // current one, since its metadata says which state the game builds on.
        CloudBackupService.AdoptCloudSave(save, game);
        Controllers.Import(game!);
        WaitFor(() => CloudBackupService.Status == CloudBackupStatus.Idle);
    }
}
