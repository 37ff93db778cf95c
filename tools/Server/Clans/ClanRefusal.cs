namespace Server.Clans;

/// <summary>A clan request that is not granted. The game shows the reason to the player; without one it says nothing.</summary>
internal sealed class ClanRefusal(string reason = "") : Exception(reason);
