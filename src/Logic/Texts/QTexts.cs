/*
 * Registers five plain texts under Q; quote_ascended includes its quotation marks, which
 * EscapeCell doubles when it writes the translators' table.
 */
namespace Logic.Texts;

public static class QTexts
{
    public static readonly GameText quest = GameText.Add("Quest");
    public static readonly GameText quest_completed = GameText.Add("Quest Completed!");
    public static readonly GameText quest_finished = GameText.Add("Quest finished!");
    public static readonly GameText quote_ascended = GameText.Add("\"Ascended.\"");
    public static readonly GameText quit_game = GameText.Add("Quit Game");
}
