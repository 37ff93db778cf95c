/*
 * Carries one version's notes; its id is its place among live rows.
 */
namespace Logic.Content;

public sealed class PatchNotesData : Data
{
    public bool showOnAndroid;
    public bool showOnIOS;
    public string version = "";
    public string date = "";
    public string[] notes = [];
}
