namespace Logic.Content;

/// <summary><c>category</c> is "ui", "click", "clickable", "monster" or "music".</summary>
public sealed class SoundEffectData : Data
{
    public string name = "";
    public uint assetId;
    public string category = "";
}
