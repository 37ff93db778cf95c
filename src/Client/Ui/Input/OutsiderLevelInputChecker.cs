/*
 * Passes the key flag chosen by the base class to the outsiders' level rules and reads the
 * resulting step back from them.
 */
using Logic.Gameplay;

namespace Client.Ui;

public sealed class OutsiderLevelInputChecker : LevelInputChecker
{
    public override uint GetLevelScaling() => Controllers.levelUpController.GetOutsiderLevelIncrement();

    protected override LevelInputs GetLevelInputs() => LevelInputs.outsiderLevelInputs;
    protected override void UpdateLevelScaling(int currentFlag) => Controllers.levelUpController.SetLevelFlagForOutsiders(currentFlag);
}
