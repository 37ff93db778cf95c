/*
 * Adds nothing to BaseController but a distinct type that cannot be subclassed.
 */
using Logic.Gameplay;

namespace Logic.Progression;

public sealed class LevelUpController : BaseController
{
}
