namespace Logic.Gameplay;

public sealed class MonsterController : BaseController
{
}
