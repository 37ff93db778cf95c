namespace Logic.Gameplay;

public sealed class Attributes : BaseController
{
}
