using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class GoldController : BaseController
{
    public GoldController(UserDataModel userData) { }
}
