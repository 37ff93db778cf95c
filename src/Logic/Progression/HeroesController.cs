/*
 * Takes a heroes model without storing it; calling ClearEpicHeroPurchaseLog throws
 * NotImplementedException.
 */
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Progression;

public sealed class HeroesController : BaseController
{
    public HeroesController(HeroesModel model) { }

    public void ClearEpicHeroPurchaseLog() => throw new NotImplementedException();
}
