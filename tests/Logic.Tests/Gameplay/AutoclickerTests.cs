/*
 * Checks how autoclickers are owned, placed and turned into clicks, hero levels and skill uses,
 * and how their skins are handled. Each test starts the simulation, gives itself autoclickers
 * through the controller and places them on the monster, on heroes, on skills or on the upgrade
 * button. Time passes only when a test calls Update with a number of seconds or moves the clock of
 * the machine. Clicks made for the monster end up in the click counter, where they are consumed.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Tests.Gameplay;

public sealed class AutoclickerTests : PlayedGameTest
{
    private readonly ZoneModel _zone = new() { height = 1, level = 1 };

    public AutoclickerTests() => Simulation.Start();

    private static AutoClickController Autoclickers => Controllers.autoClickController;

    /// <summary>
    /// Up to four autoclickers make 10 clicks a second each. From the fifth on the sum grows
    /// faster: five make 51 instead of 50, six make 76 instead of 60.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 40)]
    [InlineData(5, 51)]
    [InlineData(6, 76)]
    public void Many_autoclickers_help_each_other(int count, double clicksPerSecond)
    {
        Autoclickers.AddAutoclickers(count);
        Assert.Equal(count > 0, Autoclickers.AddRemainingAutoclickersToMonster(_zone));
        Assert.Equal(clicksPerSecond, Autoclickers.GetAutoClicksPerSecond());

        Save.spikedNogStacks = 3;
        // The bonus ends one millisecond from now, so it still counts. Each of the 3 stacks adds
        // one click a second per autoclicker: five then make 51 + 15 = 66.
        Save.spikedNogEndTime = ServerTimeKeeper.instance.timestamp + 1;
        Assert.Equal(clicksPerSecond + 3 * count, Autoclickers.GetAutoClicksPerSecond());
    }

    [Fact]
    public void Parts_of_clicks_add_up()
    {
        Autoclickers.AddAutoclickers(1);
        Autoclickers.AddAutoclickerToMonster(_zone);
        double[] clicks = [.. Enumerable.Range(0, 13).Select(_ =>
        {
            // One autoclicker makes 0.16 clicks in 0.016 seconds. Six updates give 0.96 and so no
            // click, the seventh reaches 1.12 and yields one. The rest of 0.12 is kept, which is
            // why the next click comes with the thirteenth update, at 2.08.
            Autoclickers.Update(_zone, 0.016f, false);
            return Controllers.clickCounter.ConsumeUpdateClicks();
        })];
        Assert.Equal([0, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1], clicks);
    }

    [Fact]
    public void Nobody_places_more_than_he_owns()
    {
        Autoclickers.AddAutoclickers(2);
        Autoclickers.AddDlcAutoclickers(1);
        // Two bought and one from the DLC make three. A request for four is refused as a whole and
        // places none, so all three are still free for the lines below.
        Assert.False(Autoclickers.AddAutoclickerToMonster(_zone, 4));
        Assert.True(Autoclickers.AddAutoclickerToHero(3));
        // A hero or a skill takes one autoclicker at most, and an unknown hero takes none. The
        // refused calls use nothing up.
        Assert.False(Autoclickers.AddAutoclickerToHero(3));
        Assert.False(Autoclickers.AddAutoclickerToHero(9999));
        Assert.True(Autoclickers.AddAutoclickerToSkill(1));
        Assert.False(Autoclickers.AddAutoclickerToSkill(1));
        Assert.True(Autoclickers.AddAutoclickerToHeroUpgradesPurchaseButton());
        Assert.False(Autoclickers.AddAutoclickerToMonster(_zone));
        Assert.True(Autoclickers.AreAllAutoclickersInUse());

        Autoclickers.RemoveAutoclickerFromHero(3);
        // Removing twice gives back one autoclicker, not two.
        Autoclickers.RemoveAutoclickerFromHero(3);
        Assert.Equal(1, Autoclickers.GetUnassignedAutoclickers());
        Autoclickers.DetachAllAutoclickers();
        // Detaching frees all three, but the count of placements stays at 3: it counts successful
        // placements and does not go down.
        Assert.Equal((3, 3), (Autoclickers.GetUnassignedAutoclickers(), Autoclickers.GetNumTimesAutoclickerPlaced()));
    }

    [Fact]
    public void Heroes_and_skills_are_served_ten_times_a_second()
    {
        Controllers.goldController.AddGold(1e9);
        Controllers.skillsController.UnlockSkill(2);
        Autoclickers.AddAutoclickers(2);
        Autoclickers.AddAutoclickerToHero(1);
        Autoclickers.AddAutoclickerToSkill(2);
        var hero = Save.heroCollection.heroes[1];

        Autoclickers.Update(_zone, 0.09f, false);
        Assert.Equal(0, hero.level);
        // Together 0.11 seconds have passed, so the tenth of a second is full and the hero is
        // served once. The remaining 0.01 must be kept, because the next 0.09 complete a tenth
        // only with it.
        Autoclickers.Update(_zone, 0.02f, false);
        long levelsAtOnce = hero.level;
        Assert.True(levelsAtOnce > 0);
        Autoclickers.Update(_zone, 0.09f, false);
        Assert.Equal(2 * levelsAtOnce, hero.level);

        Assert.True(Controllers.skillsController.IsSkillActive(2));
        Assert.Equal(600_000, Controllers.skillsController.GetSkillCooldown(2));
    }

    [Fact]
    public void Taking_the_last_one_away_ends_the_clickstorm()
    {
        int removals = 0;
        AutoclickerEvents.AutoZararidRemovedFromMonster += () => removals++;
        Autoclickers.AddAutoclickers(1);
        Autoclickers.AddAutoclickerToMonster(_zone);
        // The skill puts a further autoclicker on the monster, so there are two although the
        // player owns one.
        Controllers.skillsController.OnSkillClick(1, false, -1);
        Assert.Equal(2, Autoclickers.NumAutoclickersOnMonster());

        foreach (int left in (int[])[1, 0, 0])
        {
            Autoclickers.RemoveAutoclickerFromMonster(_zone);
            Assert.Equal(left, Autoclickers.NumAutoclickersOnMonster());
        }
        // The third removal finds nothing to take away and must not raise the event.
        Assert.Equal(2, removals);
    }

    [Fact]
    public void Skins_are_owned_before_they_are_worn_at_random()
    {
        var events = new List<string>();
        AutoclickerEvents.NewSkinGranted += skin => events.Add($"new {skin}");
        AutoclickerEvents.ChangeSkin += skin => events.Add($"wears {skin}");

        // No skin is owned yet, so neither the random choice nor the unknown id 77 may change what
        // is worn.
        Autoclickers.SetRandomAutoclickerSkin();
        Autoclickers.SetCurrentAutoclickerSkinId(77);
        Autoclickers.BuyAutoclickerSkin("autoclickerUnicorn");
        Autoclickers.BuyAutoclickerSkin("nothing");
        Autoclickers.GrantAutoclickerSkin(7);
        Autoclickers.SetCurrentAutoclickerSkinId(7);

        // The purchase and the grant of skin 7 announce it once between them, and wearing it works
        // only now that it is owned.
        Assert.Equal(["new 7", "wears 7"], events);
        Assert.Equal([7u], Autoclickers.GetLastAutoclickerSkinsPurchased());
    }

    [Fact]
    public void The_promised_skin_is_shown_from_its_day()
    {
        Assert.Equal(8, Autoclickers.GetAvailableAutoclickerSkins().Length);
        // Adding the difference puts the server time exactly on the day from which the ninth skin
        // is on offer, wherever the clock of the test started.
        Machine.Milliseconds += 1_787_702_400_000 - ServerTimeKeeper.instance.timestamp;
        Assert.Equal(9, Autoclickers.GetAvailableAutoclickerSkins().Length);
    }
}
