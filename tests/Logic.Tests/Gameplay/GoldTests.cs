/*
 * Checks the gold controller: the balance and its records, the income of the last minute, the
 * bonus for advertisements and the gold of simulated kills. The constructor starts the game, and
 * the tests then call the controller directly and move its seconds or the clock by hand.
 */
using Logic.Core;
using Logic.Gameplay;

namespace Logic.Tests.Gameplay;

public sealed class GoldTests : PlayedGameTest
{
    private const long Hour = 3_600_000;

    public GoldTests() => Simulation.Start();

    private static GoldController Gold => Controllers.goldController;

    [Fact]
    public void Spending_leaves_the_records_alone()
    {
        int changes = 0;
        GoldEvents.GoldAmountChanged += _ => changes++;
        Gold.AddGold(100);
        Gold.AddGold(0);
        Assert.False(Gold.DeductGold(101));
        Assert.True(Gold.DeductGold(100));
        Assert.Equal((0, 100, 100), (Gold.GetCurrentGold(), Gold.GetTotalGold(), Gold.GetHighestGold()));
        // Only the gain and the loss of 100 are announced, not the gain of nothing or the refused
        // payment.
        Assert.Equal(2, changes);
    }

    [Fact]
    public void The_last_minute_is_sixty_whole_seconds()
    {
        Gold.AddGold(5);
        Assert.Equal(0, Gold.GetGoldInLastMinute());
        // A long step is still one second of the ring.
        Gold.UpdateGoldPerSecond(2.5f);
        Assert.Equal(5, Gold.GetGoldInLastMinute());
        Gold.AddGold(7);
        // Time left over from the long step completes the second second here, with the 7 in it.
        // The loop adds 58 more to fill the ring of 60, after which the next two updates push out
        // first the 5 and then the 7.
        Gold.UpdateGoldPerSecond(0.5f);
        for (int second = 2; second < 60; second++)
            Gold.UpdateGoldPerSecond(1);
        Assert.Equal(12, Gold.GetGoldInLastMinute());
        Gold.UpdateGoldPerSecond(1);
        Assert.Equal(7, Gold.GetGoldInLastMinute());
        Gold.UpdateGoldPerSecond(1);
        Assert.Equal(0, Gold.GetGoldInLastMinute());
    }

    [Fact]
    public void Advertisements_stack_to_more_than_a_day()
    {
        Assert.False(Gold.IsAdBonusActive());
        int shown = 0;
        for (; Gold.CanExtendAdBonusTime(); shown++)
            Gold.StartAdBonus();
        Assert.Equal(6, shown);
        Machine.Milliseconds += Hour;
        Gold.StartAdBonus();
        // The figures fit four hours for each advertisement: six make 24, an hour later 23 are
        // left, and one more makes 27. The next is possible when 24 are left, in three hours.
        Assert.Equal((27 * Hour, 3 * Hour), (Gold.GetTimeUntilAdBonusExpires(), Gold.GetTimeUntilNextAdBonusAvailable()));
        Machine.Milliseconds += 27 * Hour;
        Assert.False(Gold.IsAdBonusActive());
        Assert.Equal(0, Gold.GetTimeUntilAdBonusExpires());
    }

    [Fact]
    public void Simulated_kills_pay_at_once()
    {
        int coins = 0;
        GoldEvents.GoldSpawnedFromMonster += (_, _) => coins++;
        var monster = new MonsterModel { id = 1, level = 1 };
        Gold.SpawnGoldFromMonsterToCollect(monster);
        Assert.Equal((1, 0), (coins, Gold.GetCurrentGold()));
        // In this mode no coin appears to be collected, and the gold goes straight into the
        // balance.
        SettingsController.EnableGameLogicBackgroundMode();
        Gold.SpawnGoldFromMonsterToCollect(monster);
        Assert.Equal((1, 1), (coins, Gold.GetCurrentGold()));
    }
}
