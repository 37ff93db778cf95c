/*
 * Declares general delegate types for events all over the game. Types with equal parameters, such
 * as this file's IntEventDelegate and Action<int>, still don't convert into each other.
 */
using Logic.Saves;

namespace Logic.Core;

public delegate void IntEventDelegate(int i);
public delegate void UIntEventDelegate(uint i);
public delegate void LongEventDelegate(long i);
public delegate void FloatEventDelegate(float f);
public delegate void BoolEventDelegate(bool b);
public delegate void BigNumberDelegate(BigNumber amount);
/// <summary>
/// The new amount comes first, then the change; both have one type, so the compiler misses a swap.
/// </summary>
public delegate void BigNumberDeltaDelegate(BigNumber newAmount, BigNumber delta);
public delegate void HeroEventDelegate(HeroModel heroModel);
public delegate void UserDataModelDelegate(UserDataModel userDataModel);
public delegate void MessageEventDelegate(string message);
public delegate void MessageEventDelegateAtMouse(string message, float xOffset, float yOffset);
