/*
 * Registers the texts under K; kills switches from "Kills" to "Defeats" in kid-friendly mode.
 */
namespace Logic.Texts;

public static class KTexts
{
    public static readonly GameText kick_member = GameText.Add("Kick Member");
    public static readonly GameText kicked_the_bucket = GameText.Add("Kicked the bucket.");
    public static readonly GameText kills = GameText.AddForRegularAndKidFriendly(
        "Kills",
        "Defeats");
}
