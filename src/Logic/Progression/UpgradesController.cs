/*
 * A controller built from a map of upgrade ids to flags.
 */
using Logic.Gameplay;

namespace Logic.Progression;

public sealed class UpgradesController : BaseController
{
    public UpgradesController(Dictionary<uint, bool> upgrades) { }
}
