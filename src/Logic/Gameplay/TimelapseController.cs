/*
 * Declares a controller that adds nothing to BaseController.
 */
namespace Logic.Gameplay;

public sealed class TimelapseController : BaseController
{
}
