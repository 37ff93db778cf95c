namespace Logic.Gameplay;

public sealed class DamageController : BaseController
{
}
