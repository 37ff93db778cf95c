/*
 * Accepts a StatsModel when constructed and keeps nothing of it.
 */
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class StatsController : BaseController
{
    public StatsController(StatsModel stats) { }
}
