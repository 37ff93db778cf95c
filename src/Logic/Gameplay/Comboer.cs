namespace Logic.Gameplay;

public sealed class Comboer : BaseController
{
    public void Update(long timestamp) => throw new NotImplementedException();
}
