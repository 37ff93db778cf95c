using Logic.Content;
using Logic.Core;

namespace Logic.Saves;

/// <summary>One record for every hero of the game, hired or not.</summary>
public sealed class HeroesModel : Model
{
    [Saved] public uint maxSize = 256;
    [Saved] public Dictionary<uint, HeroModel> heroes = [];

    public HeroesModel()
    {
        uint position = 0;
        foreach (uint id in StaticData.GetAllIDs<HeroData>())
            heroes[id] = new HeroModel { id = id, uid = ++position };
    }
}
