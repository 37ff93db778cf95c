using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class AutoClickController : BaseController
{
    public AutoClickController(UserDataModel userData) { }

    public void ClearAutoclickerPurchaseLog() => throw new NotImplementedException();
    public void ClearAutoclickerSkinPurchaseLog() => throw new NotImplementedException();
}
