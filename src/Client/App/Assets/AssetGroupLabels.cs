/*
 * Names the groups that the catalogue sorts assets into; the catalogue and the downloader must use
 * the same words.
 */
namespace Client.App;

public static class AssetGroupLabels
{
    public const string AUDIO = "audio";
    public const string BACKGROUND = "background";
    public const string MONSTER = "monster";
    public const string TILES = "tiles";
    public const string MOBILE = "mobile";
    public const string LARGE = "large";
    public const string SMALL = "small";
}
