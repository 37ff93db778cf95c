namespace Logic.Gameplay;

public sealed class FasterMonsterRespawnController : BaseController
{
}
