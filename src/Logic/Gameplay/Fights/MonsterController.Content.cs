/*
 * Looks a monster's record up by id in the static data and hands out single values from it. Every
 * getter goes through GetData and turns a missing record into null or 0.
 */
using Logic.Content;
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What the content says about a monster; nothing for an unknown one.</summary>
public sealed partial class MonsterController
{
    /// <summary>
    /// The translated name, while GetMonsterName gives it as the content has it.
    /// </summary>
    public string? GetName(MonsterModel monster) => GetMonsterName(monster.id) is { } name ? StringFuncs.Localize(name) : null;
    public string? GetMonsterName(uint monsterId) => GetData(monsterId)?.name;

    public BigNumber GetBaseLife(MonsterModel monster) => GetData(monster.id) is { } data ? new BigNumber(data.baseLife) : 0;
    /// <summary>
    /// A null here makes ProcessMonsterFormula return 0, so an unknown monster gets no life.
    /// </summary>
    public string? GetLifeFormula(MonsterModel monster) => GetData(monster.id)?.lifeFormula;
    public float GetBaseGold(MonsterModel monster) => GetData(monster.id)?.baseGold ?? 0;
    public string? GetGoldFormula(MonsterModel monster) => GetData(monster.id)?.goldFormula;
    public uint GetAssetId(MonsterModel monster) => GetData(monster.id)?.assetId ?? 0;
    public float GetBaseSize(MonsterModel monster) => GetData(monster.id)?.baseSize ?? 0;
    public uint GetDieSoundId(MonsterModel monster) => GetData(monster.id)?.dieSoundId ?? 0;

    private static MonsterData? GetData(uint monsterId) => StaticData.GetData<MonsterData>(monsterId);
}
