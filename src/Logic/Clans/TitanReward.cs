/*
 * Carries an amount of hero souls as an immutable value, compared by content.
 */
using Logic.Core;

namespace Logic.Clans;

public readonly record struct TitanReward(BigNumber heroSouls);
