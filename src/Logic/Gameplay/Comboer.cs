namespace Logic.Gameplay;

public sealed class Comboer : BaseController
{
}
