using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Logic.Progression;

/// <summary>How the heroes appear in their list: shown or not, folded or not, and in which dress.</summary>
public sealed partial class HeroesController
{
    private const uint LastHeroWithOrangeSkin = 45;
    private const uint OrangeFishWaiting = 0;
    private const uint OrangeFishClaimed = 1;
    private const int Unknown = -1;

    /// <summary>The price of each locked hero's first level, as far as it was asked for.</summary>
    private readonly BigNumber[] _unlockCosts;

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();

    /// <summary>Shows a hero for good as soon as there is more gold than the first level costs.</summary>
    /// <returns>Whether the hero is still hidden.</returns>
    public bool UpdateLock(HeroModel hero, BigNumber gold)
    {
        if (!HasHeroWithId(hero.id))
            return true;
        if (!hero.locked)
            return false;
        ref var cost = ref _unlockCosts[hero.id];
        if (cost < 0)
            cost = GetCurrentCost(hero);
        hero.locked = gold <= cost;
        return hero.locked;
    }

    /// <summary>To be called when something has changed the price of hero levels.</summary>
    public void RecalculateBaseCosts()
    {
        Array.Fill(_unlockCosts, Unknown);
        HeroEvents.RecalculateAllHeroLevelCosts();
    }

    public void MinimizeHero(HeroModel hero) => MinimizeHero(hero.id);

    public void MinimizeHero(uint id)
    {
        Save.heroEntrySizes[id] = 1;
        HeroEvents.HeroEntryMinimized(GetHero(id));
    }

    public void MaximizeHero(HeroModel hero) => MaximizeHero(hero.id);

    public void MaximizeHero(uint id)
    {
        Save.heroEntrySizes.Remove(id);
        HeroEvents.HeroEntryMaximized(GetHero(id));
    }

    public bool IsMinimized(uint id) => Save.heroEntrySizes.ContainsKey(id);
    public bool IsMinimized(HeroModel hero) => IsMinimized(hero.id);
    public bool IsMaximized(uint id) => !IsMinimized(id);
    public bool IsMaximized(HeroModel hero) => !IsMinimized(hero.id);

    public bool HasHalloweenSkin(HeroModel hero) => hero.id is 1 or 2 or 3 or 18;
    public bool HasOrangeSkin(HeroModel hero) => hero.id <= LastHeroWithOrangeSkin;

    /// <summary>On the first of April every hero has a present, once.</summary>
    public void CheckOrangefishStatus()
    {
        if (!HolidayChecker.IsAprilFools())
            return;
        foreach (var hero in _model.heroes.Values)
        {
            if (HasOrangeSkin(hero) && Save.heroOrangeFishRewarded.TryAdd(hero.id, OrangeFishWaiting))
                HeroEvents.HeroOrangeFishRewardInitialized(hero);
        }
    }

    public bool HasHeroOrangeFishWaiting(HeroModel hero) => HasOrangeFish(hero, OrangeFishWaiting);
    public bool HasHeroOrangeFishRewarded(HeroModel hero) => HasOrangeFish(hero, OrangeFishClaimed);

    private static bool HasOrangeFish(HeroModel hero, uint state) =>
        Save.heroOrangeFishRewarded.TryGetValue(hero.id, out uint current) && current == state;

    /// <returns>False when there is no present, or nobody to give it yet.</returns>
    public bool ClaimOrangefishRewarded(HeroModel hero)
    {
        if (hero.locked || !HasHeroOrangeFishWaiting(hero))
            return false;
        Save.heroOrangeFishRewarded[hero.id] = OrangeFishClaimed;
        Controllers.clickablesController.GiveRewards();
        HeroEvents.HeroOrangeFishRewardClaimed(hero);
        return true;
    }

    public void ClearOrangefishRewardStatus() => Save.heroOrangeFishRewarded.Clear();
}
