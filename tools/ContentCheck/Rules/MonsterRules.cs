/*
 * Reports faults in the monster table to the Findings passed in. Check first looks up the ids that
 * code asks for, then goes through the records and compares each one's name, size, life, formulas
 * and death sound with what the game expects. Both passes read StaticData, so its tables must be
 * loaded before the call.
 */
using Logic.Content;
using Logic.Core;

namespace ContentCheck.Rules;

internal static class MonsterRules
{
    private const string Table = "monsters";

    /// <summary>Monsters that the code asks for by id: rare ones, milestones, seasons, raids and guests.</summary>
    private static readonly uint[] _namedByCode =
    [
        1, 2, 71, 86, 99, .. ContentRules.Range(100, 110), 114, .. ContentRules.Range(116, 130), .. ContentRules.Range(134, 138),
        140, 141, .. ContentRules.Range(142, 145),
    ];

    public static void Check(Findings findings)
    {
        // A monster that is absent has no record for the loop below to visit, so only this list
        // can reveal the gap.
        foreach (uint id in _namedByCode)
            findings.Require(StaticData.Exists<MonsterData>(id), Table, id, "the game asks for this monster; add it.");

        foreach (var monster in StaticData.GetAllData<MonsterData>())
        {
            void Require(bool isRight, string advice) => findings.Require(isRight, Table, monster.id, advice);

            Require(monster.name.Length > 0, "name must not be empty.");
            Require(monster.baseSize > 0, "baseSize must be above 0, or nobody sees it.");
            Require(new BigNumber(monster.baseLife) == 10, "baseLife must be 10: the life of later zones follows from it.");
            Require(monster.lifeFormula == "monsterLifeFormula1", "lifeFormula must be monsterLifeFormula1, or it has no life.");
            Require(monster.goldFormula == "monsterGoldFormula1", "goldFormula must be monsterGoldFormula1, or it has no gold.");
            // A sound id without a record gives null, which is not "monster" either, so an absent
            // sound and one of another category lead to the same finding.
            Require(StaticData.GetData<SoundEffectData>(monster.dieSoundId)?.category == "monster",
                $"dieSoundId {monster.dieSoundId} must be a sound of the category monster.");
        }
    }
}
