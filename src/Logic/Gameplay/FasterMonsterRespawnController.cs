/*
 * Declares a switch for faster respawns and a counter that can be read, added to, spent and saved;
 * each member throws NotImplementedException, even a mere read of FasterRespawnIsActive.
 */
namespace Logic.Gameplay;

public sealed class FasterMonsterRespawnController : BaseController
{
    public bool FasterRespawnIsActive => throw new NotImplementedException();
    public void ToggleFasterRespawn() => throw new NotImplementedException();
    public float GetFasterRespawnTimeSeconds() => throw new NotImplementedException();
    public int GetFasterRespawnsCounter() => throw new NotImplementedException();
    public void AddFasterRespawns(int n) => throw new NotImplementedException();
    public bool UseFasterRespawn(int amount) => throw new NotImplementedException();
    public void SaveFasterRespawnsCounter() => throw new NotImplementedException();
}
