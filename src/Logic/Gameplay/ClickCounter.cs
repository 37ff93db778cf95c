namespace Logic.Gameplay;

public sealed class ClickCounter : BaseController
{
}
