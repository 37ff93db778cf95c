/*
 * Carries the state of one fight; the properties for its kind are read from fightModel, so
 * SetFightModel changes them all at once.
 */
namespace Logic.Gameplay;

/// <summary>A zone being fought in. Special fights lie on top of the player's own zone.</summary>
public sealed class ZoneModel
{
    public uint id;
    public int progress;
    public int height;
    public int level;
    public float timeLeft;
    public bool frozen;
    /// <summary>
    /// RollForRareSpawn overwrites its seed before drawing, so an earlier roll leaves no trace in
    /// the next.
    /// </summary>
    public Random random = new();

    public FightModel fightModel { get; private set; } = FightModel.GetNormalFightModel();

    public bool isNormalZone => fightModel.fightType == FightType.Normal;
    public bool isMiniGameZone => fightModel.fightType == FightType.Minigame;
    public bool isTitanZone => fightModel.fightType == FightType.Titan;
    public bool isNewImmortalZone => fightModel.fightType == FightType.Immortal;
    public bool isRaidZone => isTitanZone || isNewImmortalZone;

    public void SetFightModel(FightModel fight) => fightModel = fight;
}
