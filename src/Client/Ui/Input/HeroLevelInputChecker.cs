/*
 * Passes the key flag chosen by the base class to the heroes' level rules and reads the resulting
 * step back from them.
 */
using Logic.Gameplay;

namespace Client.Ui;

public sealed class HeroLevelInputChecker : LevelInputChecker
{
    public override uint GetLevelScaling() => Controllers.levelUpController.GetHeroLevelIncrement();

    protected override LevelInputs GetLevelInputs() => LevelInputs.heroLevelInputs;
    protected override void UpdateLevelScaling(int currentFlag) => Controllers.levelUpController.SetLevelFlagForHeroes(currentFlag);
}
