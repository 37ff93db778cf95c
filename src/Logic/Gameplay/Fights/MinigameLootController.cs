/*
 * Rolls a random number on each click and, when it is 1, adds an unopened present to the player's
 * data and announces it. SpawnLoot gives a present without a roll.
 */
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>Clicks in the mini-game shake presents loose.</summary>
public sealed class MinigameLootController : BaseController
{
    private readonly UserDataModel _userDataModel;

    private readonly Random _random =
        new Random().SRand(Random.SafeSeed(ServerTimeKeeper.instance.timestamp));

    public MinigameLootController(UserDataModel userData) => _userDataModel = userData;

    public void Click()
    {
        if (_random.Range(1, 10) == 1)
            SpawnLoot();
    }

    public void SpawnLoot()
    {
        // Counted before the event, so listeners see the new total.
        _userDataModel.unopenedYulbrightPresents++;
        MinigameEvents.SpawnMinigameLoot();
    }
}
