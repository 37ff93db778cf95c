/*
 * Saves an array of store item names, empty rather than null at first.
 */
namespace Logic.Persistence;

public sealed class SKUData : Model
{
    [Saved] public string[] skus = [];
}
