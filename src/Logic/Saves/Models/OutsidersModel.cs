/*
 * The outsiders by id; UserDataModel.TakeIdsFromKeys copies each key into its record.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class OutsidersModel : Model
{
    [Saved] public Dictionary<uint, OutsiderModel> outsiders = [];
}
