/*
 * Carries the server's answer with the products that offers may sell.
 */
using Logic.Core;

namespace Logic.Economy;

public sealed class AvailableSKUsModel : Model
{
    [Saved] public uint code;
    [Saved] public string? message;
    [Saved] public SKUData data = new();
}
