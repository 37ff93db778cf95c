using Logic.Content;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>A hero's upgrades in the order in which they open up, and how far the player has bought them.</summary>
public sealed class HeroUpgradeChain(HeroModel hero, UpgradeData[] upgrades)
{
    private int _index;

    /// <summary>Starts behind those that are already bought.</summary>
    public void Init()
    {
        while (GetNextUpgrade() is { } upgrade && Controllers.upgradesController.HasUpgrade(upgrade))
            _index++;
    }

    public bool CanSeeNextUpgrade() => _index < upgrades.Length && hero.level >= upgrades[_index].heroLevelRequired;
    public UpgradeData? GetNextUpgrade() => _index < upgrades.Length ? upgrades[_index] : null;
    public void IncrementIndex() => _index++;
}
