/*
 * The progress of one hero, created locked by HeroesModel for each hero in the static data.
 * changeCount is not saved.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class HeroModel : Model
{
    public int changeCount;
    [Saved] public long level;
    [Saved] public long epicLevel;
    [Saved] public bool locked = true;
    [Saved] public BigNumber damageMultiplier = 1;
    [Saved] public BigNumber upgradeDamageMultiplier = 1;
    [Saved] public uint id;
    /// <summary>
    /// The hero's place in the static data, counted from 1; the dictionary key is id, not this.
    /// </summary>
    [Saved] public uint uid;
}
