/*
 * Takes the user data without keeping it; both of its methods throw NotImplementedException
 * instead of changing any rubies.
 */
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

public sealed class RubiesController : BaseController
{
    public RubiesController(UserDataModel userData) { }

    public void ClearRubyPurchaseLog() => throw new NotImplementedException();
    public void HandleRubyConversion() => throw new NotImplementedException();
}
