/*
 * Carries a relic's looks, level and up to four bonuses, without any logic.
 */
using Logic.Core;

namespace Logic.Saves;

/// <summary>A relic.</summary>
public sealed class ItemModel : Model
{
    [Saved] public bool isNew = true;
    [Saved] public string? name;
    [Saved] public string? type;
    /// <summary>
    /// The key in ItemsModel.items; UserDataModel.TakeIdsFromKeys overwrites it with that key.
    /// </summary>
    [Saved] public uint uid;
    [Saved] public uint level;
    [Saved] public uint rarity;
    [Saved] public uint imageId;
    /// <summary>
    /// Bonus n is spread over three fields that belong together: bonusType2, bonus2Distribution and
    /// bonus2Level describe the second one.
    /// </summary>
    [Saved] public uint bonusType1;
    [Saved] public uint bonusType2;
    [Saved] public uint bonusType3;
    [Saved] public uint bonusType4;
    [Saved] public uint upgradeCount;
    [Saved] public uint bonus1Distribution;
    [Saved] public uint bonus2Distribution;
    [Saved] public uint bonus3Distribution;
    [Saved] public uint bonus4Distribution;
    [Saved] public BigNumber bonus1Level;
    [Saved] public BigNumber bonus2Level;
    [Saved] public BigNumber bonus3Level;
    [Saved] public BigNumber bonus4Level;
}
