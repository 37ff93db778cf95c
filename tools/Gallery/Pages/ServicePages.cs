/*
 * Registers the popups around the account, cloud saves and rewards. Add plays each the same way:
 * it connects to MuteServer, which never answers, sets up sign-in, reports a made-up user and only
 * then opens the popup. Whatever a server would have sent is raised as an event by the exhibit's
 * own step, as ShowCloudSaves and ShowRewards do with their lists. New exhibits that wait for an
 * answer need such a step as well.
 */
using Client.Popups;
using Client.Screen;
using Client.Services;
using Client.Ui;
using Engine.Hosts;
using Logic.Core;
using Logic.Gameplay;
using TallowmereSdk;

namespace Gallery.Pages;

/// <summary>What players see of their account, its cloud saves and its rewards.</summary>
static class ServicePages
{
    private static readonly User _ann = new() { Username = "ann", Email = "ann@example.org", PointsBalance = 12_345 };

    public static void Register(Exhibits exhibits)
    {
        // The user is reported once more, now that the menu is open, so that the menu itself gets
        // to hear of it.
        Add("menu", "The menu of somebody with an account", () => Popup.ShowOptionsPopup(), _ => TallowmereAuthEvents.UserRetrieved(_ann));
        Add("account", "The account that is signed in", () => Popup.ShowTallowmereAccountPopup());
        Add("cloud-saves", "All games of the account", () => Popup.ShowCloudSavesPopup(), ShowCloudSaves);
        Add("cloud-save-name", "A name for a cloud save", () => Popup.ShowCloudSaveEnterNamePopup(_ => { }, "Sunday's game"));
        Add("rewards-hub", "The ways to rewards", () => Popup.ShowRewardsHubPopup());
        Add("redeem", "A code that was used before", () => Popup.ShowCodeRedemptionPopup(), host =>
        {
            // The code is typed as a player would, and the refusal is raised by hand in place of
            // the server's answer. Both name the same code.
            host.Type("WELCOME");
            CodeRedeemEvents.InvalidCode("WELCOME", Logic.Texts.YTexts.you_have_already_redeemed_that_code);
        });
        Add("pending-rewards", "Rewards that wait", () => Popup.ShowPendingRewardsPopup(), ShowRewards);
        Add("no-rewards", "No rewards wait", () => Popup.ShowPendingRewardsPopup(), _ => PendingRewardsEvents.Listed(new()));
        Add("announcement", "News from the maker", () => TallowmereSDKEvents.ShowAnnouncement(new()
        {
            Id = "1",
            Title = "A new land",
            Body = "Behind the old mill there is a path that nobody has walked for years. Go and see!",
            Link = "https://example.org",
            Button = "Read more",
        }));
        Add("verify-email", "The address is not verified", AuthHandler.ShowVerifyEmailPrompt);

        void Add(string name, string summary, Action show, Action<HeadlessHost>? play = null)
        {
            // Only the build step is told the language, but the play step needs it for the server.
            // This variable carries it over, so building has to come before playing; each call of
            // Add has a variable of its own.
            string language = "";
            exhibits.Add(new("popup-" + name, summary, chosen =>
            {
                language = chosen;
                return GameScreenTemplate.BuildForDisplay();
            }, host =>
            {
                // The order matters: the server must be connected before sign-in is set up, and
                // the user known before `show`, so that the popup opens for somebody who is signed
                // in.
                MuteServer.Connect(language);
                AuthHandler.Init();
                AuthHandler.Setup();
                TallowmereAuthEvents.UserRetrieved(_ann);
                show();
                host.Run(0.6f);
                play?.Invoke(host);
                host.Run(0.2f);
            })
            { Save = save => save.autoBackupCloudSaveId = 1 });
        }
    }

    private static void ShowCloudSaves(HeadlessHost host)
    {
        // The first one holds the running game.
        Controllers.userDataController.AddCloudState(1);
        // The numbers are chosen to try the display: 90,061 seconds are one day, one hour, one
        // minute and one second, and 7,200 are exactly two hours. The third save has a far higher
        // internal version than the others.
        TallowmereAuthEvents.CloudSavesMultipleFetched(
        [
            Make(2, "Sunday's game", GamePlatform.Desktop, 1_000_000),
            Make(1, "Game from Mar 1, 2026", GamePlatform.Desktop, 90_061),
            Make(3, "On the road", GamePlatform.Web, 7_200, build: 1_000_000),
        ]);
        host.Run(0.1f);
        // Selects the third entry on the stage, by place and not by id. The run before it gives
        // the entries time to appear.
        host.Stage.FindAll<CloudSaveEntryController>()[2].OnSaveSelected();

        // The id is also the day of the month and the local timestamp, so it has to be a valid
        // day, from 1 up. The cast stores it as a long, like the other numbers here.
        static CloudSave Make(int id, string alias, GamePlatform platform, long seconds, long build = 1) => new()
        {
            Id = id,
            Platform = platform,
            UpdatedAt = new(2026, 3, id),
            Metadata = new()
            {
                ["alias"] = alias,
                ["local_timestamp"] = (long)id,
                ["internal_version"] = build,
                ["last_played_at"] = "2026-03-01T12:30:15.0000000+00:00",
                ["save_duration_in_seconds"] = seconds,
            },
        };
    }

    /// <summary>
    /// The times are counted back from now, so the rewards stay five hours and three days old
    /// whenever the picture is taken. The second has no message and an empty label, which shows how
    /// the popup copes with less.
    /// </summary>
    private static void ShowRewards(HeadlessHost host) => PendingRewardsEvents.Listed(new()
    {
        UnsupportedRewardsCount = 2,
        Rewards =
        [
            new()
            {
                Id = 1,
                Message = "Thank you for playing with us!",
                CreatedAt = DateTime.UtcNow.AddHours(-5),
                Rewards = [Make(RewardTypes.rubies, "250", "250 rubies"), Make(RewardTypes.autoZararid, "1", "1 helper")],
            },
            new() { Id = 2, CreatedAt = DateTime.UtcNow.AddDays(-3), Rewards = [Make(RewardTypes.autoZararidSkin, "8", "")] },
        ],
    });

    /// <summary>
    /// The value is passed as text and declared as an Int, so it has to be a whole number, such as
    /// "250".
    /// </summary>
    private static RewardItem Make(string type, string value, string label) => new() { Type = type, RawValue = value, DisplayLabel = label, ValueDataType = RewardDataType.Int };
}
