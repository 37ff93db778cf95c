using Logic.Core;

namespace Logic.Gameplay;

/// <summary>Bought charges, each of which brings the next monster sooner.</summary>
public sealed class FasterMonsterRespawnController : BaseController
{
    private const float _respawnTime = 0.25f;

    private int _respawnCounter;

    /// <summary>The player wants to use the charges. Off after the last one, but on again from the next start.</summary>
    public bool FasterRespawnIsActive { get; private set; }

    public override void Init()
    {
        _respawnCounter = Controllers.userDataController.GetFasterMonsterRespawns();
        FasterRespawnIsActive = Controllers.userDataController.FasterMonsterRespawnIsActive();
    }

    public void ToggleFasterRespawn()
    {
        FasterRespawnIsActive = !FasterRespawnIsActive;
        Controllers.userDataController.ToggleFasterMonsterRespawn(FasterRespawnIsActive);
        GameEvents.FasterRespawnModeUpdated(FasterRespawnIsActive);
    }

    public float GetFasterRespawnTimeSeconds() => _respawnTime;
    public int GetFasterRespawnsCounter() => _respawnCounter;

    public void AddFasterRespawns(int n)
    {
        _respawnCounter += n;
        SaveFasterRespawnsCounter();
    }

    /// <returns>False when there is none to use.</returns>
    public bool UseFasterRespawn(int amount)
    {
        if (!FasterRespawnIsActive || _respawnCounter <= 0)
            return false;
        _respawnCounter = Math.Max(_respawnCounter - amount, 0);
        SaveFasterRespawnsCounter();

        // The player's wish stays in the save, for charges bought later.
        FasterRespawnIsActive = _respawnCounter > 0;
        return true;
    }

    public void SaveFasterRespawnsCounter() => Controllers.userDataController.SetFasterMonsterRespawns(_respawnCounter);
}
