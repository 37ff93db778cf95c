/*
 * Declares two entry points, Reset and Update, which both throw NotImplementedException when
 * called.
 */
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class ClickablesController : BaseController
{
    public static void Reset() => throw new NotImplementedException();
    public void Update(ZoneModel zone) => throw new NotImplementedException();
}
