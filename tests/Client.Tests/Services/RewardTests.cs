/*
 * Checks that codes and rewards of an account are paid exactly once, whatever happens to answers,
 * disk, save or sign-in. Tests put a reward or code on the server, spoil chosen requests through
 * Server.Faults and compare the rubies with the open claims, which are kept in the save until they
 * are settled. The handlers report through events, so a test subscribes before it sends. The
 * server is new for each test, which is why the first reward has the number 1.
 */
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Inputs;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;
using Server.Hosting;
using TallowmereSdk;

namespace Client.Tests.Services;

public sealed class RewardTests : ServiceTest
{
    [Fact]
    public void A_code_pays_once_however_it_is_typed()
    {
        Server.Run("coupon", "WELCOME", "rubies=250", "--message", "Hello <color=#FF0000>you</color>!");
        OpenGame();
        Popup.ShowCodeRedemptionPopup();
        Game.Run(0.5f);

        // The player gets an error for the first try. The same code sent again must then pay, and
        // not be refused as used.
        Server.Faults.Add("/redeem", Faults.LostAnswer, times: 1);
        Game.Type("welcome");
        Game.Click("RedeemButton");
        WaitForText("Unexpected Error");
        Assert.Equal(0, Rubies);

        int told = 0;
        CodeRedeemEvents.CodeSuccessfullyRedeemed += (_, _) => told++;
        Game.Click("RedeemButton");
        // Two clicks in a row, yet the success is told once, as the count below shows.
        Game.Click("RedeemButton"); // Impatient.
        WaitForText("You received 250 Rubies!");
        Game.Tap(Key.Return); // Even more so.
        Game.Step();
        Assert.Equal(1, told);
        Assert.NotNull(Game.FindText("You received 250 Rubies!"));
        Assert.NotNull(Game.FindText("Success!"));
        // The zero-width space after the bracket breaks the tag, so a colour in the server's
        // message is shown as letters and not applied.
        Assert.NotNull(Game.FindText("<\u200Bcolor=#FF0000>"));
        Popup.GetTopMostPopup()!.Escape();
        Game.Step();

        Game.Click("RedeemButton");
        WaitForText("You have already redeemed that code.");
        Assert.Equal(250, Rubies);

        OpenGame(); // Paid and noted in the same write, however the game ends.
        Assert.Equal((250, true), (Rubies, Player.HasUsedCoupon("WELCOME")));
    }

    [Fact]
    public void Whoever_is_signed_in_sees_no_points_shop_where_there_is_none()
    {
        OpenGame();
        Popup.ShowRewardsHubPopup();
        Game.Run(0.5f);
        Assert.NotNull(Game.FindText("Points Shop"));

        // The popup stays open during the sign-in and has to drop the entry by itself.
        Register();
        Game.Step();
        Assert.Null(Game.FindText("Points Shop"));
        Assert.NotNull(Game.FindText("Redeem code"));
    }

    [Fact]
    public void A_claim_whose_answer_was_lost_is_made_up_for_at_the_next_listing()
    {
        OpenGame();
        Register();
        Server.Run("reward", Email, "rubies=10", "auto_zararid=2");
        Popup.ShowPendingRewardsPopup();
        WaitFor(() => Game.Stage.Find("Claim") != null);
        Game.Run(0.5f);

        // Each fault spoils one claim. The 404 is a page of HTML and not the server's word that
        // the reward is gone, so the claim must stay open after it as well.
        foreach (var fault in (Fault[])[Faults.LostAnswer, Faults.Answer(404, "<html>", "text/html")]) // The second one is a proxy's.
        {
            Server.Faults.Add("/claim", fault, times: 1);
            Game.Click("Claim");
            WaitForText("Unexpected Error");
            Popup.GetTopMostPopup()!.Escape();
            Game.Run(0.5f);
        }
        OpenGame();
        // Two failed tries for the same reward leave one open claim and not two, and it outlives
        // the restart.
        Assert.Equal((0, 1), (Rubies, Player.GetOpenClaims().Length));

        // Nobody clicks "Claim" this time: opening the list is enough to settle what is open.
        Popup.ShowPendingRewardsPopup();
        WaitForText("You received 10 Rubies!");
        Assert.Equal((10, 2), (Rubies, Controllers.autoClickController.GetTotalAutoclickers()));
        Assert.Empty(Player.GetOpenClaims());
    }

    [Fact]
    public void Who_claims_again_before_the_first_answer_is_paid_once()
    {
        OpenGame();
        Register();
        Server.Run("reward", Email, "rubies=10");
        int answers = 0;
        PendingRewardsEvents.Claimed += (_, _) => answers++;

        PendingRewardsHandler.Claim(1);
        // The claim is noted while its answer is still out, so the next call meets a claim that is
        // already open.
        WaitFor(() => Player.GetOpenClaims().Length == 1);
        Server.Faults.Add("/profile", Faults.Slow(TimeSpan.FromSeconds(0.2)), times: 1);
        PendingRewardsHandler.Claim(1); // From a popup that was opened meanwhile.
        // Both calls get their answer, but only one pays: 10 rubies and not 20.
        WaitFor(() => answers == 2);
        Assert.Equal(10, Rubies);
    }

    /// <summary>A server that went back to a backup gives them again, and a game may run for weeks.</summary>
    [Fact]
    public void A_new_reward_with_the_number_of_an_old_one_is_paid()
    {
        OpenGame();
        Register();
        Server.Run("reward", Email, "rubies=10");
        PendingRewardsHandler.Claim(1);
        WaitFor(() => Rubies == 10);

        bool isListed = false;
        PendingRewardsEvents.Listed += _ => isListed = true;
        // Lists a reward with the number 1 again, after the first one was paid.
        Server.Faults.Add("/pending-rewards", Faults.Answer(200, """
            {"data":[{"id":1,"message":"","rewards":[{"type":"rubies","value":"10","data_type":"int"}],"created_at":"2026-03-01T12:00:00+00:00"}],"meta":{"unsupported_rewards_count":0}}
            """), times: 1);
        PendingRewardsHandler.Fetch();
        // The listing has to be heard before the claim. It is what makes number 1 a new reward; a
        // mere repeat pays nothing, as the test before shows.
        WaitFor(() => isListed);
        PendingRewardsHandler.Claim(1);
        // 10 from the first reward and 10 from the second.
        WaitFor(() => Rubies == 20);
    }

    [Fact]
    public void A_claim_that_is_repeated_on_a_full_disk_takes_nothing_from_the_first()
    {
        OpenGame();
        Register();
        Server.Run("reward", Email, "rubies=10");
        string refusal = "";
        PendingRewardsEvents.ClaimFailed += (_, message) => refusal = message;
        // Holds the first claim at the server, so that it is still open when the second one fails.
        var answer = HoldUp("/claim");
        PendingRewardsHandler.Claim(1);
        WaitFor(() => Player.GetOpenClaims().Length == 1);

        // A plain file takes the name of the folder, so nothing can be written into it, as on a
        // full disk.
        string folder = FolderOf("laptop"), away = folder + "-away";
        Directory.Move(folder, away);
        File.WriteAllText(folder, "no folder");
        PendingRewardsHandler.Claim(1);
        // The second claim can't be noted on the disk and is refused with a message.
        WaitFor(() => refusal.Length > 0);
        // The folder must be back before the first answer is let through, so that its payment can
        // be saved.
        File.Delete(folder);
        Directory.Move(away, folder);
        answer.SetResult();
        // Both calls share the open claim of reward 1. Had the refusal removed it, these 10 rubies
        // would not come.
        WaitFor(() => Rubies == 10);
    }

    [Fact]
    public void Waiting_rewards_tell_how_much_they_are_in_the_players_language()
    {
        OpenGame();
        Register();
        Player.SetLanguage("de-de");
        Server.Run("reward", Email, "rubies=250", "hero_souls=1e6", "auto_zararid=2", "auto_zararid_skin=2", "console");
        Popup.ShowPendingRewardsPopup();
        // 1e6 souls are written as 1,000K. The 2 of the skin is no amount but picks the skin, and
        // "console" has no value at all.
        WaitForText("250 Rubine, 1,000K Heldenseelen, 2 Auto-Zararid, Zombie-Auto-Zararid, Console");
    }

    [Fact]
    public void What_only_newer_games_know_is_passed_over()
    {
        OpenGame();
        Register();
        // Comes in place of the server's answer, so no reward has to be made first. The game
        // doesn't know the type "hat".
        Server.Faults.Add("/claim", Faults.Answer(200, """
            {"data":{"id":1,"message":"Merry!","rewards":[{"type":"hat","value":"1","data_type":"int"},{"type":"rubies","value":"10","data_type":"int"}]}}
            """));
        string told = "";
        PendingRewardsEvents.Claimed += (_, message) => told = message;
        PendingRewardsHandler.Claim(1);
        WaitFor(() => told.Length > 0);
        // The message, an empty line and the known reward; the unknown one leaves no trace in the
        // text.
        Assert.Equal("Merry!\n\nYou received 10 Rubies!", told);
    }

    [Fact]
    public void A_claim_waits_for_the_account_that_made_it()
    {
        OpenGame();
        Register();
        Server.Run("reward", Email, "rubies=10");
        Server.Faults.Add("/claim", Faults.LostAnswer, times: 1);
        int failures = 0;
        PendingRewardsEvents.ClaimFailed += (_, _) => failures++;
        PendingRewardsHandler.Claim(1);
        WaitFor(() => failures > 0);

        Wait(Tallowmere.Auth.LogoutAsync());
        // Another account on the same machine, and so on the same save, which still has the open
        // claim of the first.
        Register("bob", "bob@example.org");
        OpenGame();
        PendingRewardsHandler.AutoShowOnGameOpen();
        PendingRewardsHandler.Fetch();
        // That nothing happens can't be waited for, so five full requests give a wrong payment the
        // time to show up.
        for (int i = 0; i < 5; i++)
            Wait(Tallowmere.Auth.GetProfileAsync());
        Assert.Equal((0, 1), (Popup.GetNumOpenPopups(), Player.GetOpenClaims().Length));

        Wait(Tallowmere.Auth.LogoutAsync());
        LogIn();
        // Opened in the name of the account that made claim 1, so both are due when it is signed
        // in again.
        Player.OpenClaim(99, Player.GetClaimant(1)!); // The server has forgotten this one.
        SaveManager.SaveAndWait();
        OpenGame();
        PendingRewardsHandler.AutoShowOnGameOpen();
        WaitForText("You received 10 Rubies!");
        // Claim 1 is paid and claim 99 is dropped. If an unknown one stayed, it would be asked for
        // again and again.
        WaitFor(() => Player.GetOpenClaims().Length == 0);
    }

    [Fact]
    public void A_game_that_is_never_saved_takes_no_reward()
    {
        OpenGame();
        Register();
        // Closed first, so that the save is complete and the running game can't write over the
        // damage below.
        CloseGame();
        Server.Run("reward", Email, "rubies=10");
        Server.Run("coupon", "ONCE", "rubies=20", "--uses", "1");
        string save = Path.Combine(FolderOf("laptop"), "playerSaveData.txt"), copy = Path.ChangeExtension(save, ".copy.txt");
        string good = File.ReadAllText(save);
        File.WriteAllText(save, "damaged");
        // Without the copy there is nothing to fall back on, so the game refuses to save from here
        // on.
        File.Delete(copy);

        OpenGame("laptop", "--simulate-services");
        ((SimulatedOfferwall)Kits.Offerwall).Balance = 30;
        List<string> refusals = [];
        PendingRewardsEvents.ClaimFailed += (_, message) => refusals.Add(message);
        CodeRedeemEvents.CodeRedeemNewError += refusals.Add;
        PendingRewardsHandler.Claim(1);
        CouponsHandler.RedeemCode("ONCE");
        WaitFor(() => refusals.Count == 2);
        // Runs past the delay of the offerwall, so that it had its chance to collect the 30.
        Game.Run(TapjoyHandler.NORMAL_DELAY + 1);
        Assert.All(refusals, refusal => Assert.Equal(UTexts.unable_to_save_due_to_previous_load_error, refusal));
        Assert.Equal((0, 30), (Rubies, ((SimulatedOfferwall)Kits.Offerwall).Balance));

        // A good save makes the game able to save again, and the same three sources may pay now.
        Assert.True(Controllers.Import(SaveManager.Import(good)!));
        PendingRewardsHandler.Claim(1);
        CouponsHandler.RedeemCode("ONCE");
        Game.Run(TapjoyHandler.NORMAL_DELAY + 1);
        // 10 from the reward, 20 from the code and 30 from the offerwall.
        WaitFor(() => Rubies == 60);
    }

    /// <summary>
    /// The last value is the end of the expected text. Null stands for an unknown type, and names
    /// are case-sensitive, so "Rubies" is one; "throws" stands for a value that doesn't fit its
    /// kind or is no number.
    /// </summary>
    [Theory]
    [InlineData("rubies", "5", RewardDataType.Int, "You received 5 Rubies!")]
    [InlineData("gold", "1.5e12", RewardDataType.Double, "Gold!")]
    [InlineData("debug", "", RewardDataType.None, "")]
    [InlineData("Rubies", "5", RewardDataType.Int, null)]
    [InlineData("rubies", "5", RewardDataType.Double, "throws")]
    [InlineData("gold", "NaN", RewardDataType.Double, "throws")]
    public void Only_known_rewards_with_a_sound_value_are_granted(string type, string value, RewardDataType kind, string? message)
    {
        // RewardApplier pays into the static controllers, which need an open game. The server
        // plays no part here.
        using var game = new GameScenes.GameScene();
        var reward = new RewardItem { Type = type, RawValue = value, ValueDataType = kind };
        if (message == "throws")
        {
            Assert.ThrowsAny<Exception>(() => RewardApplier.Apply(reward));
            // The exception comes before anything is credited.
            Assert.Equal((0, true), (Rubies, Controllers.userDataController.GetUserDataModel().gold == 0));
            return;
        }
        var result = RewardApplier.Apply(reward);
        Assert.Equal(message != null, result.Success);
        // Each text ends with an empty one, so the "debug" row checks only the success.
        Assert.EndsWith(message ?? "not found", result.Message);
    }

    private static double Rubies => Controllers.rubiesController.GetCurrentRubies();
}
