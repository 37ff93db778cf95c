using Logic.Core;

namespace Logic.Gameplay;

public sealed class Attributes : BaseController
{
    public BigNumber GetCurrentAttackUnmodified() => throw new NotImplementedException();
}
