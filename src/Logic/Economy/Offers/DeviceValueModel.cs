/*
 * Holds the single number that a device value answer carries.
 */
using Logic.Core;

namespace Logic.Economy;

public sealed class DeviceValueModel : Model
{
    [Saved] public double value;
}
