/*
 * Passes the key flag chosen by the base class to the ancients' level rules, and turns the
 * exponent they return into a number of levels: 2 gives 100.
 */
using Logic.Gameplay;

namespace Client.Ui;

public sealed class AncientLevelInputChecker : LevelInputChecker
{
    public override bool CanInputLevelValue() => true;

    /// <summary>For ancients the rules count in powers of ten.</summary>
    public override uint GetLevelScaling() => (uint)Math.Pow(10, Controllers.levelUpController.GetAncientLevelIncrement());

    protected override LevelInputs GetLevelInputs() => LevelInputs.ancientLevelInputs;
    protected override void UpdateLevelScaling(int currentFlag) => Controllers.levelUpController.SetLevelFlagForAncients(currentFlag);
}
