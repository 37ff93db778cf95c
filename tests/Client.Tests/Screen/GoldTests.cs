/*
 * Follows dropped gold from the monster to the purse: how it is split into coins, when the coins
 * pay, and what becomes of them when the field is full, the window closes or another save begins.
 * The tests open the still field, raise gold events, often through Drop, and compare the coins on
 * the stage with the Gold of the controller. Gold on the field does not count until it is
 * collected, so both sides are checked.
 */
using Client.App;
using Client.Screen;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.Screen;

public sealed class GoldTests : FieldTest
{

    private static BigNumber Gold => Controllers.goldController.GetCurrentGold();

    /// <summary>
    /// Coins times share gives the whole drop: 10 x 100, 1 x 3, 20 x 50. The 3 gold stay in one
    /// coin although a boss drops them.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 1000, 10, 100)]
    [InlineData(true, 1, 3, 1, 3)]
    [InlineData(false, 86, 1000, 20, 50)]
    public void A_drop_is_shared_out_among_coins(bool isBoss, uint monsterId, double gold, int coins, double share)
    {
        Open();
        Drop(gold, isBoss, monsterId);
        Assert.Equal(coins, Active<GoldPickupController>().Count);
        Assert.All(Active<GoldPickupController>(), coin => Assert.Equal(share, coin.amount));
    }

    [Fact]
    public void Coins_are_collected_by_touch_once_they_have_landed()
    {
        Open();
        GoldEvents.GoldCoinSpawned(7);
        var coin = Assert.Single(Active<GoldPickupController>());
        // The pointer goes after the moving coin in every frame. Ten frames are too early for it
        // to pay; within fifty more it has landed and paid.
        for (int frame = 0; frame < 10; frame++)
            Follow();
        Assert.Equal(0, Gold);
        for (int frame = 0; frame < 50; frame++)
            Follow();
        Assert.Equal(7, Gold);
        Assert.Equal([SoundIds.Reward], Sounds);
        Assert.NotNull(Host.FindText("+7 Gold"));
        Assert.Single(Active<FlyingCoin>());

        void Follow()
        {
            Host.MovePointer(coin.Object);
            Host.Step();
        }
    }

    [Fact]
    public void Coins_that_nobody_touches_collect_themselves_in_silence()
    {
        Open();
        Drop(1000, isBoss: true);
        // Nothing is paid after 3.9 seconds, everything after 5.6.
        Host.Run(3.9f);
        Assert.Equal(0, Gold);
        Host.Run(1.7f);
        Assert.Equal(1000, Gold);
        Assert.Empty(Sounds);
        Assert.Empty(Active<GoldPickupController>());
    }

    /// <summary>
    /// Three drops make 30 coins of 10 gold. On a desktop 25 stay and 5 pay 50; on a phone 17 stay
    /// and 13 pay 130.
    /// </summary>
    [Theory]
    [InlineData(DisplayKind.Desktop, 25, 50)]
    [InlineData(DisplayKind.Phone, 17, 130)] // The first refused coin clears the twelve oldest, so four more find room.
    public void What_finds_no_room_on_the_field_is_paid_at_once(DisplayKind display, int coinsLeft, double paid)
    {
        Machine.Display = display;
        Open();
        for (int i = 0; i < 3; i++)
            Drop(100, isBoss: true);
        Assert.Equal(coinsLeft, Active<GoldPickupController>().Count);
        Assert.Equal(paid, Gold);
    }

    [Fact]
    public void Tenfold_gold_makes_one_drop_of_platinum()
    {
        Open();
        // Holds for one drop only: its coins are all platinum, and the single coin spawned after
        // it is the only one that is not.
        GoldEvents.TripleGoldRewarded();
        Drop(1000, isBoss: true);
        Assert.All(Active<GoldPickupController>(), coin => Assert.True(coin.isPlatinum));
        GoldEvents.GoldCoinSpawned(1);
        Assert.Single(Active<GoldPickupController>(), coin => !coin.isPlatinum);
    }

    [Fact]
    public void Coins_on_the_field_are_in_the_save_of_a_closed_window()
    {
        Open();
        Drop(1000, isBoss: true);
        // No time passes after the drop, so it is this call that must pay out the coins and write
        // the save. Both the controller and the stored data are checked.
        Assert.True(GameHandler.MayClose());
        Assert.Equal(1000, Gold);
        var saved = SaveManager.Import(Platform.LoadUserData())!;
        Assert.Equal(1000, saved.gold);
    }

    [Fact]
    public void Another_save_begins_with_an_empty_field()
    {
        Open();
        Drop(1000, isBoss: true);
        Host.Run(0.2f);
        Play(new UserDataModel());
        Assert.Empty(Active<GoldPickupController>());
        // Longer than the 5.6 seconds in which coins collect themselves, so a coin left over from
        // the old save would have paid by now.
        Host.Run(6);
        Assert.Equal(0, Gold);
    }

    private static void Drop(double gold, bool isBoss, uint monsterId = 1) =>
        GoldEvents.GoldSpawnedFromMonster(gold, new MonsterModel { id = monsterId, isBoss = isBoss });
}
