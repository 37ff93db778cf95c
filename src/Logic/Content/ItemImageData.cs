namespace Logic.Content;

/// <summary>A relic picture and the rarities, both included, that may wear it.</summary>
public sealed class ItemImageData : Data
{
    public uint imageFrame;
    public uint minRarity;
    public uint maxRarity;
    public string name = "";
    public string itemType = "";
    public string imagePrefix = "";
}
