namespace Logic.Gameplay;

public sealed class ClickablesController : BaseController
{
    public static void Reset() => throw new NotImplementedException();
}
