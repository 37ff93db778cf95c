/*
 * Registers two long-running tests. One resets the save, raises it to a late-game state and hands
 * over to RunBackgroundMode for the given hours. The other is an endless loop in which
 * CrashAndBurn and RepeateCrashAndBurn queue each other through GameEvents.QueueAction. Both
 * overwrite the current progress.
 */
using Logic.Content;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.DevConsole;

public static partial class Commands
{
    private const string Autoclicker = "1autoclicker";

    private static void AddStressTests()
    {
        Add("rWait", ResetAndTestTestBackgroundModeHours);
        Add("crashAndBurn", CrashAndBurn);
    }

    /// <summary>Makes a new save strong at once, and then plays some hours in the background.</summary>
    private static void ResetAndTestTestBackgroundModeHours()
    {
        float hours = Read<float>(0);
        SaveManager.Reset();
        // The hours are read before the reset and carried into the queued action, which runs
        // separately after a short delay.
        GameEvents.QueueAction(() => PlayLateGameInBackground(hours), 0.25f);
    }

    private static void PlayLateGameInBackground(float hours)
    {
        // Fetched inside the queued action, so it is the save as it stands after the reset.
        var save = GetUserData();
        save.transcendent = true;
        save.highestFinishedZone = save.highestFinishedZonePersist = 500;
        save.numWorldResets += 2;

        LevelAllHeroes(1);
        AutoclickAllHeroes();
        // Takes away what is left of the huge sum that LevelAllHeroes added, so the background run
        // starts with no gold. It must come after the levelling, which needs that gold.
        Controllers.goldController.SetGold(0);
        PurchaseAutoclicker();
        Controllers.autoClickController.AddAutoclickerToHeroUpgradesPurchaseButton();
        Controllers.settingsController.EnableProgressMode();
        // Buys and places one autoclicker per turn, so 20 end up on the monster of the current
        // zone.
        for (int i = 0; i < 20; i++)
        {
            PurchaseAutoclicker();
            Controllers.autoClickController.AddAutoclickerToMonster(Game.Instance.currentZone, 1);
        }
        var music = Controllers.audioController.music;
        // The call is a toggle, so it is made only while music is on; otherwise it would switch
        // the music on.
        if (music.IsEnabled())
            music.TogglePlayerSetting();
        // RunBackgroundMode takes minutes: 2 hours become 120.
        RunBackgroundMode(hours * 60);
    }

    private static void LevelAllHeroes(uint levels)
    {
        // Given as text because the value is far beyond the range of a double.
        Controllers.goldController.AddGold(new BigNumber("9e10000000"));
        foreach (uint id in StaticData.GetAllIDs<HeroData>())
            Controllers.levelUpController.LevelUpHero(id, levels);
    }

    private static void AutoclickAllHeroes()
    {
        foreach (uint id in StaticData.GetAllIDs<HeroData>())
        {
            // One is bought for each hero just before it is placed, so there is one to assign.
            PurchaseAutoclicker();
            Controllers.autoClickController.AddAutoclickerToHero(id);
        }
    }

    /// <summary>Hands out the rubies that an autoclicker costs, and buys one.</summary>
    private static void PurchaseAutoclicker()
    {
        var shop = Controllers.shopPurchaseController;
        // The price is looked up anew for each purchase, so the grant still covers it if the price
        // changes between purchases.
        Controllers.rubiesController.AddRubies(shop.GetItemRubyCost(Autoclicker), RubiesOrigin.Console);
        shop.PurchaseItem(Autoclicker, save: false);
    }

    /// <summary>Plays, ascends and begins again until the game is closed.</summary>
    private static void CrashAndBurn()
    {
        // The first five delays are set together and spaced 1 apart, so gold arrives before the
        // levelling that spends it, and the ascension comes last.
        GameEvents.QueueAction(() => Controllers.goldController.AddGold(new BigNumber("1e100")), 0.5f);
        GameEvents.QueueAction(() => Controllers.levelUpController.LevelUpHero(20, 200), 1.5f);
        GameEvents.QueueAction(() => Controllers.upgradesController.BuyAllAvailableUpgrades(), 2.5f);
        GameEvents.QueueAction(() => Controllers.itemsController.SalvageAllJunk(), 3.5f);
        GameEvents.QueueAction(() =>
        {
            Controllers.ascensionController.Ascend(playSound: false);
            // Queued from within the ascension step, so the next stage is timed from after the
            // ascension.
            GameEvents.QueueAction(RepeateCrashAndBurn, 1);
        }, 4.5f);
    }

    private static void RepeateCrashAndBurn()
    {
        Controllers.settingsController.EnableProgressMode();
        GameEvents.QueueAction(() => Controllers.goldController.AddGold(new BigNumber("1e200000")), 0.5f);
        GameEvents.QueueAction(() => Controllers.levelUpController.LevelUpHero(54, 200), 1.5f);
        // Closes the loop: one round takes 4.5 + 1 + 600 = 605.5 in delays, most of it this wait.
        GameEvents.QueueAction(CrashAndBurn, 600);
    }
}
