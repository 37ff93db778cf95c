/*
 * Declares a controller constructed with the player's save data, adding no further members.
 */
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class MinigameLootController : BaseController
{
    public MinigameLootController(UserDataModel userData) { }
}
