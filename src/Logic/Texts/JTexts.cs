/*
 * Registers three plain texts under J in GameText's shared registry, in line order.
 */
namespace Logic.Texts;

public static class JTexts
{
    public static readonly GameText join_a_clan = GameText.Add("Join A Clan");
    public static readonly GameText journeyman = GameText.Add("Journeyman");
    public static readonly GameText junk_pile = GameText.Add("Junk Pile");
}
