namespace Logic.Content;

public sealed class AssetData : Data
{
    public string folder = "";
    public float pivotY;
    public float pivotX;
    public string name = "";
    public string fileName = "";
    public string fileExtension = "";
    public string version = "";

    /// <summary>How a monster waits: it "stands", "hovers", "swings" or "rocks".</summary>
    public string motion = "";
}
