using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Logic.Saves;

public sealed partial class UserDataModel
{
    public UserDataModel() => Validate();

    /// <summary>False for a scrap of a save, or for a text that is no save: clicks would do no damage.</summary>
    public bool IsWhole => baseClickDamage > 0;

    /// <summary>The save comes from a later build. What this one doesn't know would be lost with the next save.</summary>
    public bool IsFromNewerBuild => latestBuildLoaded > BuildInfo.BUILD;

    /// <summary>Dates and seeds what is not dated and seeded yet, for new saves and for imported ones.</summary>
    public void Validate()
    {
        long now = ServerTimeKeeper.instance.timestamp;
        if (creationTimestamp == 0)
            creationTimestamp = now;
        if (startTimestamp == 0)
            startTimestamp = now;

        Seed(activityRoller, creationTimestamp);
        Seed(primalNumberGenerator, creationTimestamp);
        Seed(epicRoller, creationTimestamp);
        Seed(yulbrightRoller, creationTimestamp + 333333);
        Seed(mercenaries.questRoller, creationTimestamp + 222222);
        // Both generators follow from the gilds' seed, so an imported save keeps the mercenaries to come.
        Seed(mercenaries.mercRoller, epicRoller.seed + 111111);
        Seed(mercenaries.mercNameRoller, epicRoller.seed + 111111);
        Seed(items.ascensionItemsRoller, creationTimestamp);
        Seed(items.guildItemsRoller, creationTimestamp);
        Seed(items.bonusZoneRoller, creationTimestamp);

        sortAncientsByName = Platform.IsMobileDisplay();
    }

    /// <summary>
    /// The keys are what counts; in a damaged text the records may say something else. The uids of heroes are other numbers.
    /// </summary>
    internal void TakeIdsFromKeys()
    {
        foreach ((uint id, var outsider) in outsiders.outsiders)
            outsider.id = outsider.uid = id;
        foreach ((uint id, var ancient) in ancients.ancients)
            ancient.id = ancient.uid = id;
        foreach ((uint uid, var relic) in items.items)
            relic.uid = uid;
        foreach ((uint id, var hero) in heroCollection.heroes)
        {
            if (StaticData.GetData<HeroData>(hero.id) is null)
                hero.id = id;
        }
    }

    /// <summary>A generator in use goes on where it stands.</summary>
    private static void Seed(Random roller, long value)
    {
        if (!roller.IsSeeded)
            roller.SRand(Random.SafeSeed(value));
    }
}
