/*
 * Describes a monster's looks, sound, life and gold. Base life is a text while base gold is a
 * float.
 */
namespace Logic.Content;

public sealed class MonsterData : Data
{
    public string name = "";
    public string lifeFormula = "";
    public string goldFormula = "";
    public string platform = "";
    public float baseSize;
    public float baseGold;
    public uint dieSoundId;
    public uint assetId;
    public float fps;
    public float mobileFps;
    public string baseLife = "";
    public string mobileAsset = "";
}
