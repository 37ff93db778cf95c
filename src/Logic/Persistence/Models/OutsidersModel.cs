/*
 * Saves the outsiders by numeric id, starting from an empty dictionary.
 */
namespace Logic.Persistence;

public sealed class OutsidersModel : Model
{
    [Saved] public Dictionary<uint, OutsiderModel> outsiders = [];
}
