/*
 * Builds the scene objects for coins, the bag of loot and the flying coins, with their clips.
 * BuildSpawnPoint and BuildFloaters hand factories to their controllers, which make items through
 * caches when they need them. The clip names are a contract with those controllers: they play
 * "bounce" and "arrive" and set the trigger "land".
 */
using System.Numerics;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>Coins: those that lie on the field, and those that fly to the counter.</summary>
static class CoinTemplate
{
    private const float Size = 30;

    /// <summary>
    /// A coin loops "bounce" in the air, plays "land" once and goes on to "lie". There the gleam
    /// stays at scale 0 for the first 1.5 of 2.2 seconds, flares up until 1.68 and is gone by 1.9,
    /// so a lying coin glints briefly in each round. The coins share this one set.
    /// </summary>
    private static readonly ClipSet _clips = new()
    {
        // The coin turns in the air as if it were tossed.
        new Clip("bounce", 0.36f, isLoop: true, isOutOfStep: true) { { "Face", Channel.ScaleX, (0, 1), (0.18f, -1), (0.36f, 1) } },
        {
            new Clip("land", 0.34f)
            {
                { "Face", Channel.ScaleY, (0, 0.7f), (0.07f, 1.1f), (0.14f, 1), (0.22f, 0.86f), (0.34f, 1) },
                { "Face", Channel.ScaleX, (0, 1.2f), (0.07f, 0.95f), (0.14f, 1), (0.22f, 1.08f), (0.34f, 1) },
                { "Face", Channel.Y, (0, 0), (0.11f, 13), (0.22f, 0), (0.28f, 3), (0.34f, 0) },
            },
            "lie"
        },
        new Clip("lie", 2.2f, isLoop: true, isOutOfStep: true)
        {
            { "Gleam", Channel.Scale, (0, 0), (1.5f, 0), (1.68f, 1), (1.9f, 0) },
            { "Gleam", Channel.Turn, (1.5f, -30), (1.9f, 60) },
        },
    };

    /// <summary>
    /// Both clips end at scale 0, so the spark can be seen only during the 0.3 seconds of "arrive".
    /// The empty name stands for the animated object itself.
    /// </summary>
    private static readonly ClipSet _arrival = new()
    {
        new Clip("rest", 1) { { "", Channel.Scale, (0, 0) } },
        new Clip("arrive", 0.3f) { { "", Channel.Scale, (0, 0.4f), (0.08f, 1.1f), (0.3f, 0) }, { "", Channel.Turn, (0, -20), (0.3f, 45) } },
    };

    public static SceneObject BuildSpawnPoint(Vector3 place) => new("Coins", new GoldSpawnPointController
    {
        goldPrefab = () => BuildCoin("coin"),
        platinumPrefab = () => BuildCoin("coin-platinum"),
        minigameLootPrefab = BuildLoot,
    })
    {
        LocalPosition = place,
    };

    /// <param name="counter">The sign that the coins fly to.</param>
    public static SceneObject BuildFloaters(Image counter)
    {
        var floaters = new GoldToHUDFloaterController
        {
            goldToHUDFloaterPrefab = () => BuildFloater("coin"),
            platinumToHUDFloaterPrefab = () => BuildFloater("coin-platinum"),
            goldIconTarget = counter,
        };
        // One arrival spark serves all coins. The animator is given to the controller while the
        // tree is built, so it is set before the controller can use it.
        return new("CoinsToCounter", floaters)
        {
            Children = { new("Arrival", FieldSigns.Of("spark", 46, FieldPlaces.FloaterOrder), floaters.arrivalEffect = new Animator(_arrival)) },
        };
    }

    private static GoldPickupController BuildCoin(string picture)
    {
        // The component is made first and returned in place of its object; the SceneObject built
        // around it can be reached through coin.Object.
        var coin = new GoldPickupController();
        new SceneObject("Coin", coin, new Animator(_clips))
        {
            Children =
            {
                new("Face", FieldSigns.Of(picture, Size, FieldPlaces.CoinOrder))
                {
                    Children = { new("Gleam", FieldSigns.Of("spark", 16, FieldPlaces.CoinOrder)) { LocalPosition = new(-0.06f, 0.07f, 0) } },
                },
            },
        };
        return coin;
    }

    private static Sprite BuildLoot()
    {
        var loot = FieldSigns.Of("gold-bag", 40, FieldPlaces.CoinOrder);
        new SceneObject("Loot", loot);
        return loot;
    }

    private static FlyingCoin BuildFloater(string picture)
    {
        var coin = new FlyingCoin();
        new SceneObject("FlyingCoin", coin, FieldSigns.Of(picture, Size, FieldPlaces.FloaterOrder));
        return coin;
    }
}
