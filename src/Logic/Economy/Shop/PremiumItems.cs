using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>The goods that the ruby shop describes. It is empty for now.</summary>
public sealed class PremiumItems : BaseController
{
    public PremiumItemData? GetPremiumItemById(uint id) => null;
    public PremiumItemData? GetPremiumItemByInternalName(string internalName) => null;
    public string GetItemDescription(PremiumItemData? item) => "";
    public PremiumItemData? GetTimelapseItem() => null;

    public string GetItemDescription(uint id) => "";
    public string GetItemDescription(string internalName) => "";
}
