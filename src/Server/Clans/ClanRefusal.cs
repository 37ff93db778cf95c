using Logic.Texts;

namespace Server.Clans;

/// <summary>A clan request that is not granted. The game shows the reason to the player; without one it says nothing.</summary>
internal sealed class ClanRefusal(GameText? reason = null) : Exception(reason?.GetUntranslatedText() ?? "");
