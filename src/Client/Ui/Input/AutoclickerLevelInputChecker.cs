using Logic.Gameplay;

namespace Client.Ui;

/// <summary>For autoclickers that are placed on heroes: they buy levels by a step of their own.</summary>
public sealed class AutoclickerLevelInputChecker : LevelInputChecker
{
    public override uint GetLevelScaling() => 0;

    protected override LevelInputs GetLevelInputs() => LevelInputs.autoclickerLevelInputs;
    protected override void UpdateLevelScaling(int currentFlag) => Controllers.levelUpController.SetAutoclickerLevelFlagForHeroes(currentFlag);
}
