namespace Logic.Gameplay;

public sealed class ClickCounter : BaseController
{
    public void Update(float deltaSeconds) => throw new NotImplementedException();
    public void SetlastClickTime(long time) => throw new NotImplementedException();
    public void SetlastClickTimeIgnoreIdle(long time) => throw new NotImplementedException();
}
