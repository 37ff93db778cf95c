/*
 * Tests several small views one at a time, each put on the stage with just the objects that it
 * needs. Play sets the user data, Host.Show adds the view, and the test then changes the data, the
 * clock or the zone and reads the visible texts or the active flags. Since no scene file wires the
 * fields, every test creates the objects for a view's fields itself and also lists them as
 * children, so that they are on the stage.
 */
using Client.Panels;
using Client.Popups;
using Client.Screen;
using Client.Services;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using SkiaSharp;

namespace Client.Tests.Screen;

public sealed class SmallViewTests : ClientTest
{
    [Fact]
    public void More_rubies_are_offered_everywhere_but_in_the_shop()
    {
        Play(new UserDataModel());
        // The handler is set before the view is shown, so that the view finds an active store from
        // its first frame.
        Platform.SetInAppPurchaseHandler(new OpenStore());
        var view = new RubyPurchaseUIController
        {
            promptText = Labels.Body(),
            rubiesAmountText = Numbers.Body(),
            getMoreRubiesText = Labels.Body(),
            plusButton = Frames.Inner(),
            mouseTarget = Frames.Inner(),
        };
        Host.Show(new SceneObject("Rubies", view)
        {
            Children =
            {
                new("Prompt", view.promptText), new("Amount", view.rubiesAmountText), new("More", view.getMoreRubiesText), new("Plus", view.plusButton),
                new("Ground", view.mouseTarget) { Box = { Size = new(100, 30) } },
            },
        });
        Controllers.rubiesController.AddRubies(12, RubiesOrigin.None);
        Point();
        Assert.Equal(["You Have:", "12", "Get More!"], Host.VisibleTexts());

        view.DisablePurchasing();
        Point();
        // After DisablePurchasing the amount stays readable, but the offer is gone and the target
        // no longer counts as an open stop.
        Assert.Equal(["You Have:", "12"], Host.VisibleTexts());
        Assert.False(Stops.IsOpen(view.mouseTarget.Object));

        // Moves the pointer to the corner first and then onto the target, with a frame after each
        // move. The second call thus enters the target afresh; without the way out the pointer
        // would simply stay where it was.
        void Point()
        {
            Host.MovePointer(new SKPoint(1, 1));
            Host.Step();
            Host.MovePointer(view.mouseTarget.Object);
            Host.Step();
        }
    }

    [Fact]
    public void The_ruby_counter_comes_with_the_first_ruby_of_each_game()
    {
        Play(new UserDataModel { rubies = 5 });
        Host.Show(RubyCounterTemplate.Build());
        Assert.Equal(["5"], Host.VisibleTexts());
        // The new game starts while the counter is still on the stage, so the counter has to
        // follow the change of game and hide by itself at zero rubies.
        Play(new UserDataModel());
        Assert.Empty(Host.VisibleTexts());
    }

    /// <summary>
    /// A store that is active but sells nothing: purchases do nothing and there are no prices.
    /// </summary>
    private sealed class OpenStore : IInAppPurchaseHandler
    {
        public bool IsActive() => true;
        public void BeginPurchase(string itemId) { }
        public bool CanPurchaseAutoclickers() => false;
        public string? GetPriceString(uint itemId) => null;
    }

    [Fact]
    public void The_nog_counts_its_cups_and_its_time()
    {
        Play(new UserDataModel { spikedNogStacks = 3, spikedNogEndTime = ServerTimeKeeper.instance.timestamp + 75_500 });
        var view = new SpikedNogView { stacksText = Numbers.Body(), durationText = Numbers.Body() };
        Host.Show(new SceneObject("Nog", view) { Children = { new("Cups", view.stacksText), new("Time", view.durationText) } });
        Assert.Equal(["x3", "01:15"], Host.VisibleTexts());

        // Of 75,500 ms, 500 are left now: less than a second, so the time disappears while the
        // cups still count. The next 1000 ms pass the end, and the cups go too.
        Machine.Milliseconds += 75_000;
        Host.Step();
        Assert.Equal(["x3"], Host.VisibleTexts());
        Machine.Milliseconds += 1000;
        Host.Step();
        Assert.Empty(Host.VisibleTexts());
    }

    [Fact]
    public void Without_a_connection_only_its_sign_is_left()
    {
        var view = new NoInternetDisplayController { tintIcon = Frames.Inner(), wifiIcon = Frames.Inner(), toggleObjects = [new("Clan")] };
        Host.Show(new SceneObject("Net", view, view.tintIcon) { Children = { new("Wifi", view.wifiIcon), view.toggleObjects } });
        Assert.True(view.toggleObjects[0].Active); // Nobody is asked, so nobody is warned.

        // The address has to be in the settings before the reset and the new installation, because
        // the checker is to start with settings that name somebody to ask.
        Machine.Content["settings.jsonc"] = Platform.GetFileContent("settings.jsonc").Replace("\"pingAddress\": \"\"", "\"pingAddress\": \"outside\"");
        FreshProcess.Reset();
        Platform.Install(Machine);
        // One answer for each pass of the loop. The expected states differ from the answers on
        // purpose: the first two failures in a row change nothing, the third brings the warning,
        // and a single success takes it away again.
        var answers = new Queue<bool>([true, false, false, false, true]);
        Host.Stage.Add(new SceneObject("Checker", new InternetConnectivityChecker(() => Task.FromResult(answers.Dequeue()))));
        foreach (bool isConnected in new[] { true, true, true, false, true })
        {
            Host.Run(0.1f);
            Assert.Equal((isConnected, !isConnected), (view.toggleObjects[0].Active, view.wifiIcon.Enabled));
            // Four answers are left only after the first pass, which was a success; the next
            // question then comes after 15 s. After a failure 3 s are enough.
            Host.Step(answers.Count == 4 ? 15 : 3);
        }
    }

    [Fact]
    public void The_clans_fights_have_the_screen_for_themselves()
    {
        Play(new UserDataModel());
        var item = Show(new HideInRaidZone()).Object;
        Assert.True(item.Active);
        var raid = new ZoneModel();
        // The item hides for a zone that carries a titan's fight. The plain zone that follows has
        // no fight model set, and brings the item back.
        raid.SetFightModel(FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: false));
        ZoneEvents.ZoneChanged(raid);
        Assert.False(item.Active);
        ZoneEvents.ZoneChanged(new ZoneModel());
        Assert.True(item.Active);
    }

    [Fact]
    public void Outsiders_are_only_announced_at_first()
    {
        Play(new UserDataModel());
        var view = new OutsidersAccessChecker { teaserText = Labels.Body(), header = new("Header"), content = new("Content") };
        Host.Show(new SceneObject("Outsiders", view) { Children = { new("Teaser", view.teaserText), view.header, view.content } });
        Assert.Equal((true, false, false), (view.teaserText.Object.Active, view.header.Active, view.content.Active));
        // Showing the view is enough to set this flag in the user data; no click is needed.
        Assert.True(Controllers.userDataController.GetUserDataModel().didClickOnTranscendenceTab);
    }
}
