/*
 * Tells fights apart; Normal must stay 0, since FightModel's parameterless constructor relies on
 * it.
 */
namespace Logic.Gameplay;

public enum FightType
{
    Normal = 0,
    Minigame = 1,
    Titan = 2,
    Immortal = 3,
}
