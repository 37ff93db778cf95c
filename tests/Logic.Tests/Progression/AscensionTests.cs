/*
 * Plays ascensions, transcensions and bought ascensions on live controllers and checks what each
 * leaves in the save. PlayUntilReady starts a game from a model, makes it fit to ascend and
 * returns the same instance. The resets change that instance in place, so tests read their results
 * straight from it. Since a reset takes hero levels and gold away, GetReady has to run again
 * before each further one. Tests that depend on the display set it before the game starts.
 */
using System.Reflection;
using System.Text.Json;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;
using Logic.Tests.Saves;

namespace Logic.Tests.Progression;

public sealed class AscensionTests : LogicTest
{
    private static AscensionController Ascension => Controllers.ascensionController;

    [Fact]
    public void An_ascension_pays_what_it_promised_and_starts_the_world_anew()
    {
        var save = PlayUntilReady(new() { heroSouls = 40, primalSouls = 12, totalHeroLevels = 7999, highestFinishedZone = 130 });
        Controllers.ancientsController.PurchaseAncient(30);
        Controllers.heroesController.SetEpicLevel(7, 3);
        // Read before the reset clears the primal souls; 15 is 3 more than the 12 held. The
        // balance is read after the ancient is bought, so its price doesn't blur the sum.
        var promised = Controllers.heroSoulsController.GetAscensionHeroSouls();
        var balance = save.heroSouls;
        UserDataModel? before = null;
        // The handler receives a model that still holds the old world, with zone 130 and 12 primal
        // souls, while save itself ends at 10 and 0.
        GameEvents.PlayerAscended += old => before = old;

        Assert.True(Ascension.Ascend(playSound: true));

        Assert.Equal(15, promised);
        Assert.Equal(balance + promised, save.heroSouls);
        Assert.Equal((0, 0, 10), (save.gold, save.primalSouls, save.highestFinishedZone));
        Assert.Equal((1, 1), (save.numWorldResets, save.numAscensionsThisTranscension));
        var hero = Controllers.heroesController.GetHero(7);
        Assert.Equal((0, 3), (hero.level, hero.epicLevel));
        Assert.True(Controllers.ancientsController.Has(30));
        Assert.Equal((130, 12), (before!.highestFinishedZone, before.primalSouls));
        // The history is keyed by number, so one ascension adds key 1 beside key 0.
        Assert.Equal([0u, 1u], save.stats.currentTranscension!.ascensions.Keys);
        Assert.False(Ascension.CanAscend());
    }

    [Fact]
    public void A_transcension_trades_all_hero_souls_for_ancient_souls()
    {
        // 1e9 souls are worth 45 ancient souls; 30 of them are there already.
        var save = PlayUntilReady(new() { heroSouls = 4e8, heroSoulsSacrificed = 5.9e8, primalSouls = 1e7, ancientSouls = 10, ancientSoulsTotal = 30 });
        // The ancient and the epic levels give the transcension something to take away.
        Controllers.ancientsController.PurchaseAncient(5);
        Controllers.heroesController.SetEpicLevel(7, 3);

        Ascension.Transcend(respec: false);

        // Of the 45 ancient souls 30 were counted before, so 15 are new. Without a respec they
        // join the 10 unspent ones, which makes 25.
        Assert.Equal((25, 45), (save.ancientSouls, save.ancientSoulsTotal));
        // The 4e8 held, 5.9e8 sacrificed earlier and 1e7 primal souls add up to this 1e9.
        Assert.Equal((0, 1e9), (save.heroSouls, save.heroSoulsSacrificed));
        Assert.Equal((true, 1, 0, 1), (save.transcendent, save.numberOfTranscensions, save.numAscensionsThisTranscension, save.numWorldResets));
        Assert.Empty(save.ancients.ancients);
        Assert.Equal(0, Controllers.heroesController.GetTotalEpicLevels());
        Assert.Equal([0u, 1u], save.stats.transcensions.Keys);
    }

    [Fact]
    public void Rubies_that_wait_on_a_phone_are_paid_before_a_transcension()
    {
        Machine.Display = DisplayKind.Phone;
        var achievement = StaticData.GetAllData<AchievementData>().First(achievement => achievement.premiumCurrency > 0);
        // An achievement that is true but has false as its collected entry is earned, with its
        // reward still waiting.
        var save = PlayUntilReady(new()
        {
            heroSouls = 100,
            rubies = 3,
            achievements = new() { [achievement.id] = true },
            collectedAchievements = new() { [achievement.id] = false },
        });
        Ascension.Transcend(respec: false);
        Assert.Equal(3 + achievement.premiumCurrency, save.rubies);
        Assert.Equal(0, Controllers.achievementsController.CollectAchievementReward(achievement.id));
    }

    [Fact]
    public void Ancient_souls_never_get_fewer()
    {
        var save = PlayUntilReady(new() { heroSouls = 100, ancientSouls = 3, ancientSoulsTotal = 500 });
        Ascension.Transcend(respec: true);
        // The 100 souls don't raise the total of 500. The respec gives back what was spent, which
        // lifts the balance from 3 to 500.
        Assert.Equal((500, 500), (save.ancientSouls, save.ancientSoulsTotal));
    }

    /// <summary>What the marks say, but for the few members that the reset itself works out.</summary>
    [Theory]
    [InlineData(DisplayKind.Desktop, false)]
    [InlineData(DisplayKind.Phone, false)]
    [InlineData(DisplayKind.Desktop, true)]
    [InlineData(DisplayKind.Phone, true)]
    public void Every_member_of_the_save_survives_or_ends(DisplayKind display, bool transcends)
    {
        // These members may differ from what their marks say. The match is exact: an unlisted
        // member that breaks its mark fails the test, and so does a listed one that follows it.
        string[] workedOut = transcends
            ? ["transcendent", "numberOfTranscensions", "transcensionTimestamp", "ancientSouls", "ancientSoulsTotal", "heroSoulsSacrificed", "ancients"]
            : ["numAscensionsThisTranscension", "totalHeroSoulsFromAscensions", "heroSouls", "goldSacrificedInWorldResets",
                "dpsSacrificedInWorldResets", "worldGoldBonus", "titanDamage", "items"];
        Machine.Display = display;
        // Kept as text, so the next game can't alter it. Members that end must return to these
        // values.
        var fresh = ReadMembers(Play(new()));
        var save = PlayUntilReady(new());
        // A member equal to its fresh value would look right whether it survived or not, so the
        // save gets other numbers first.
        ModelFiller.FillNumbers(save, except: ["heroSoulsSacrificed", "language", "baseClickDamage", "checkedForFlashSave", "latestBuildLoaded", "mercenaryCount"]);
        var before = ReadMembers(save);

        if (transcends)
            Ascension.Transcend(respec: false);
        else
            Assert.True(Ascension.Ascend(playSound: false));

        var after = ReadMembers(save);
        var wrong = new List<string>();
        foreach (var field in typeof(UserDataModel).GetFields().Where(field => field.IsDefined(typeof(Model.SavedAttribute))))
        {
            // The phone marks only add survivors to the ordinary ones; && binds before ||, so on
            // the desktop they have no effect.
            bool survives = field.IsDefined(transcends ? typeof(TranscendAttribute) : typeof(AscendAttribute))
                || display == DisplayKind.Phone && field.IsDefined(transcends ? typeof(MobileTranscendAttribute) : typeof(MobileAscendAttribute));
            if (after.GetValueOrDefault(field.Name) != (survives ? before : fresh).GetValueOrDefault(field.Name))
                wrong.Add(field.Name);
        }
        string[] always = ["numWorldResets", "startTimestamp", "totalHeroSouls", "stats"];
        Assert.Equal(string.Join(' ', workedOut.Concat(always).Order()), string.Join(' ', wrong.Order()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_reset_that_fails_leaves_the_game_as_it_was(bool transcends)
    {
        var saved = new UserDataModel { heroSouls = 1000, ancientSouls = 3, ancientSoulsTotal = 8 };
        var save = PlayUntilReady(SaveManager.Import(saved.ToJsonString())!);
        Controllers.ancientsController.PurchaseAncient(5);
        string before = save.ToJsonString();
        bool isRunning = true;
        GameEvents.HaultUpdates += () => isRunning = false;
        GameEvents.ResumeUpdates += () => isRunning = true;
        // The first build of controllers after the reset fails.
        Action fail = null!;
        // It leaves the list before it throws, so the failure strikes once and later builds, such
        // as that of the final ascension, go through. The variable starts as null because the
        // lambda refers to itself.
        fail = () =>
        {
            Controllers.RemoveInitListener(fail);
            throw new InvalidOperationException("a view that can't cope");
        };
        Controllers.AddInitListener(fail, false);

        // Neither call lets the exception out. Ascend reports the failure as false; for Transcend
        // the state checked below has to show it.
        if (transcends)
            Ascension.Transcend(respec: true);
        else
            Assert.False(Ascension.Ascend(playSound: false));

        Assert.Equal(before, save.ToJsonString());
        Assert.Same(save, Controllers.userDataController.GetUserDataModel());
        Assert.True(isRunning);
        Assert.True(Ascension.Ascend(playSound: false));
    }

    [Fact]
    public void Rewards_of_achievements_are_granted_anew_but_souls_are_not()
    {
        var achievements = StaticData.GetAllData<AchievementData>();
        (achievements[0].rewardFunction, achievements[0].rewardParams) = ("addClickDamage", "7");
        (achievements[1].rewardFunction, achievements[1].rewardParams) = ("addSouls", "9");
        var save = PlayUntilReady(new() { achievements = new() { [achievements[0].id] = true, [achievements[1].id] = true } });
        Ascension.Ascend(playSound: false);
        // The click damage of 8 is the reward of 7 on top of 1; granting it twice would give 15.
        // Granted souls would show as a balance of 9.
        Assert.Equal((8, 0), (save.baseClickDamage, save.heroSouls));
    }

    [Fact]
    public void Bought_ascensions_only_pay()
    {
        var save = Play(new() { highestFinishedZonePersist = 300, gold = 5 });
        var one = Controllers.heroSoulsController.GetPurchaseAscensionHeroSouls(true);
        Assert.Equal(0, Ascension.QuickAscend(true, 0));
        Assert.Equal(3 * one, Ascension.BuyQuickAscension(3));
        // The 5 gold are still there, so the world goes on, though both counters rise by 3. The
        // request for zero ascensions isn't counted.
        Assert.Equal((3 * one, 3, 3, 5), (save.heroSouls, save.numWorldResets, save.numAscensionsThisTranscension, save.gold));
        Assert.Equal((3, 3 * one), (Ascension.GetNumQuickAscensionsRecentlyPurchased(), Ascension.GetNumHeroSoulsFromRecentQuickAscensionPurchases()));
    }

    [Fact]
    public void Bought_ascensions_count_for_achievements_at_once()
    {
        var ascendOnce = StaticData.GetData<AchievementData>(data => data.checkFunction == "numWorldResets" && data.checkParams == "1")!;
        Play(new() { highestFinishedZonePersist = 300 });
        // Runs while no reset is counted, so the second check has to notice the change.
        Controllers.achievementsController.Update();
        Ascension.BuyQuickAscension(1);
        Controllers.achievementsController.Update();
        Assert.True(Controllers.achievementsController.HasAchievement(ascendOnce.id));
    }

    [Fact]
    public void Nothing_piles_up_over_many_resets()
    {
        var save = PlayUntilReady(new());
        // A warm-up, so that the measurements start from a game already reset many times. Both 30
        // and 120 are multiples of 6, so each run ends right after a transcension and like is
        // compared with like.
        Cycle(30);
        save.stats.transcensions.Clear();
        int length = save.ToJsonString().Length;
        int listeners = CountListeners();
        long memory = GC.GetTotalMemory(forceFullCollection: true);

        Cycle(120);
        // The history has an end of its own.
        save.stats.transcensions.Clear();

        Assert.Equal(listeners, CountListeners());
        Assert.InRange(save.ToJsonString().Length, 0, length + 500);
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, memory * 1.1);

        static void Cycle(int ascensions)
        {
            for (int i = 0; i < ascensions; i++)
            {
                GetReady();
                if (i % 6 == 5)
                    Ascension.Transcend(respec: true);
                else
                    Assert.True(Ascension.Ascend(playSound: false));
            }
        }

        // Each hub is read as a static member and must hold a delegate, as a null one would throw
        // here.
        static int CountListeners() =>
            EventHubs.All.Sum(hub => ((Delegate)hub.GetValue(null)!).GetInvocationList().Length);
    }

    private static UserDataModel PlayUntilReady(UserDataModel save)
    {
        Play(save);
        GetReady();
        return save;
    }

    /// <summary>
    /// The assertion makes a changed condition for ascending fail here, not in some later check.
    /// </summary>
    private static void GetReady()
    {
        Controllers.heroesController.GetHero(20).level = 200;
        Controllers.goldController.SetGold(1e100);
        Assert.True(Ascension.CanAscend());
    }

    /// <summary>
    /// Nested models are compared as raw JSON text. The strings are made before the document is
    /// disposed, so they outlive it.
    /// </summary>
    private static Dictionary<string, string> ReadMembers(UserDataModel save)
    {
        using var json = JsonDocument.Parse(save.ToJsonString());
        return json.RootElement.EnumerateObject().ToDictionary(member => member.Name, member => member.Value.GetRawText());
    }
}
