/*
 * Builds the address of a monster's animation from its id: the monster's data leads to its asset,
 * and the asset's file name fills a pattern for the standard, tiny or large kind. Whether the
 * catalogue has such an address is not checked here.
 */
using Logic.Content;

namespace Client.App;

/// <summary>Where the animations of monsters are.</summary>
public static class AddressableLookup
{
    private const string Standard = "Assets/Monsters/%s/animController.overrideController";
    private const string Tiny = "Assets/MonsterAnimations/%s_small/animController.overrideController";
    private const string Large = "Assets/MonsterAnimations/%s_large/animController.overrideController";

    public static string? GetStandardMonsterURL(uint monsterId) => GetMonsterURL(monsterId, Standard);
    public static string? GetTinyMonsterURL(uint monsterId) => GetMonsterURL(monsterId, Tiny);
    public static string? GetLargeMonsterURL(uint monsterId) => GetMonsterURL(monsterId, Large);

    /// <param name="urlScheme">Has "%s" wherever the monster's file is named.</param>
    /// <returns>Null for a monster that does not exist.</returns>
    public static string? GetMonsterURL(uint monsterId, string urlScheme)
    {
        if (StaticData.GetData<MonsterData>(monsterId) is not { } monster)
            return null;
        // An unknown monster is answered with null, but a known one whose asset is absent throws,
        // because then the game's data contradict themselves.
        var asset = StaticData.GetData<AssetData>(monster.assetId)
            ?? throw new KeyNotFoundException($"Monster {monsterId} has no asset {monster.assetId}.");
        // With the file name "bat", Tiny gives
        // "Assets/MonsterAnimations/bat_small/animController.overrideController".
        return urlScheme.Replace("%s", asset.fileName);
    }
}
