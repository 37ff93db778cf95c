/*
 * Draws the contents of winter presents and later pays them out, in two separate steps. Drawing
 * uses the save's own roller, raises the counters of earned gifts and returns a map from gift name
 * to amount, but hands nothing over. The caller then passes that map to the granting step, which
 * credits the save or other controllers and marks the waiting presents as opened. The counter of
 * ruby presents feeds back into the draw, so each ruby present lowers the chance of the next.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>
/// Presents of the winter season, found by mercenaries and in the mini-game. They can be opened all year round. What they
/// hold is drawn first, for the player to see, and then granted together.
/// </summary>
public sealed class ChristmasGiftController : BaseController
{
    /// <summary>
    /// These names are the keys of the reward map. A new gift needs a row in the chances and a case
    /// in Give, as a key without a case is logged but grants nothing.
    /// </summary>
    public const string GIFT_RUBIES = "rubies";
    public const string GIFT_RELICS = "relics";
    public const string GIFT_CANDYCANES = "candyCanes";
    public const string GIFT_EVENTSKIN = "eventSkin";
    public const string GIFT_ZOMBIESKIN = "zombieSkin";
    public const string GIFT_TURKEYSKIN = "turkeySkin";
    public const string GIFT_PLIMSYCOINS = "plimsyCoins";
    public const string GIFT_SPIKEDNOG = "spikedNog";
    public const string GIFT_LABELMAKERS = "labelMakers";
    public const string GIFT_FORGECOALS = "forgeCoals";
    public const float BASE_YULBRIGHT_RUBY_CHANCE = 0.34f;

    private const uint RubiesInPresent = 10;

    /// <summary>The gifts in the order of the draw. When none of them is drawn, the gift is forge coals.</summary>
    private static readonly (string Gift, float Chance)[] _chances =
    [
        (GIFT_RUBIES, BASE_YULBRIGHT_RUBY_CHANCE),
        (GIFT_RELICS, 0.14f),
        (GIFT_CANDYCANES, 0),
        (GIFT_EVENTSKIN, 0.001f),
        (GIFT_ZOMBIESKIN, 0.00001f),
        (GIFT_TURKEYSKIN, 0.00001f),
        (GIFT_PLIMSYCOINS, 0),
        (GIFT_SPIKEDNOG, 0.005f),
        (GIFT_LABELMAKERS, 0.015f),
    ];

    private readonly UserDataModel _save;

    public ChristmasGiftController(UserDataModel userData) => _save = userData;

    public uint GetNumUnopenedYulbrightGifts() => _save.unopenedYulbrightPresents;

    /// <summary>Draws what so many presents hold. The player gets it with <see cref="GiveYulbrightRewards"/>.</summary>
    public Dictionary<string, uint> OpenYulbrightPresents(uint boxes)
    {
        // Amounts add up by gift: two ruby presents and one relic give rubies 20, relics 1. Zero
        // boxes give an empty map.
        Dictionary<string, uint> rewards = [];
        for (uint i = 0; i < boxes; i++)
        {
            string gift = OpenYulbrightPresent();
            rewards[gift] = rewards.GetValueOrDefault(gift) + (gift == GIFT_RUBIES ? RubiesInPresent : 1);
        }
        return rewards;
    }

    private string OpenYulbrightPresent()
    {
        string gift = Draw(_save.yulbrightRoller.RandFloat());
        // Counts presents, not rubies, and at once, so the next present of the same batch already
        // has the lower chance.
        if (gift == GIFT_RUBIES)
            _save.yulbrightRubiesEarned++;
        if (gift == GIFT_CANDYCANES)
            _save.candyCanesEarned++;
        return gift;
    }

    private string Draw(float lot)
    {
        // Each gift owns a stretch between 0 and 1, laid end to end. With no rubies earned, 0.2
        // falls in rubies (0 to 0.34) and 0.4 in relics (0.34 to 0.48).
        float start = 0;
        foreach (var (gift, chance) in _chances)
        {
            // After 231 ruby presents the factor is about 0.5, so rubies end near 0.17. Later
            // stretches move down but keep their width, and forge coals gain what rubies lose.
            float end = start + (gift == GIFT_RUBIES ? chance * GetRubyFatigue() : chance);
            // Both bounds are exclusive, so a gift with chance 0 is never drawn, and a lot exactly
            // on a bound ends as forge coals.
            if (lot > start && lot < end)
                return gift;
            start = end;
        }
        return GIFT_FORGECOALS;
    }

    /// <summary>Rubies get rarer with all that the player ever found.</summary>
    private float GetRubyFatigue() => (float)Math.Exp(_save.yulbrightRubiesEarned * -0.003f);

    public void GiveYulbrightRewards(Dictionary<string, uint> rewards)
    {
        foreach (var (gift, amount) in rewards)
        {
            Log.Write($"{gift}: {amount}");
            Give(gift, amount);
        }
        // All waiting presents count as opened, whatever the map holds, so it should come from
        // drawing that full number.
        _save.openedYulbrightPresents += _save.unopenedYulbrightPresents;
        _save.unopenedYulbrightPresents = 0;
    }

    private void Give(string gift, uint amount)
    {
        switch (gift)
        {
            case GIFT_RUBIES:
                Controllers.rubiesController.AddRubies(
                    amount, Platform.IsMobileDisplay() ? RubiesOrigin.ChristmasGiftMobile : RubiesOrigin.ChristmasGiftDesktop);
                break;
            case GIFT_RELICS:
                // Each relic is drawn only now, by the relics' own generator, with a level from
                // this ascension's highest finished zone.
                for (uint i = 0; i < amount; i++)
                    Controllers.itemsController.AddItem(Controllers.itemsController.GetNextAscensionItem(false));
                break;
            case GIFT_CANDYCANES:
                _save.candyCanes += amount;
                break;
            case GIFT_EVENTSKIN:
                // A skin is granted once, however many the batch drew.
                Controllers.autoClickController.GrantAutoclickerSkin(AutoclickerSkinIds.SNOWMAN_AUTOZARARID_ID);
                break;
            case GIFT_ZOMBIESKIN:
                Controllers.autoClickController.GrantAutoclickerSkin(AutoclickerSkinIds.HALLOWEEN_AUTOZARARID_ID);
                break;
            case GIFT_TURKEYSKIN:
                Controllers.autoClickController.GrantAutoclickerSkin(AutoclickerSkinIds.THANKSGIVING_AUTOZARARID_ID);
                break;
            case GIFT_PLIMSYCOINS:
                _save.persistentVars.plimsyCoins += amount;
                break;
            case GIFT_SPIKEDNOG:
                Controllers.userDataController.AddSpikedNog(amount);
                break;
            case GIFT_LABELMAKERS:
                Controllers.userDataController.AddLabelMakers(amount);
                break;
            case GIFT_FORGECOALS:
                _save.forgeCoals += amount;
                break;
        }
    }
}
