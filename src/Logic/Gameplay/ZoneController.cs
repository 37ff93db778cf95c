namespace Logic.Gameplay;

public sealed class ZoneController : BaseController
{
}
