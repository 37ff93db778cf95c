/*
 * Saved model holding a list of SKUs, empty until it is filled.
 */
using Logic.Core;

namespace Logic.Economy;

public sealed class SKUData : Model
{
    [Saved] public string[] skus = [];
}
