using Logic.Core;

namespace Logic.Clans;

/// <summary>A message by its time: the member's uid, ";" and the text.</summary>
public sealed class GuildMessagesModel : Model
{
    [Saved] public string? guildName;
    [Saved] public Dictionary<string, string> messages = [];

    /// <summary>The writers' names by their uids, also of those who have left. Empty from servers that don't tell.</summary>
    [Saved] public Dictionary<string, string> names = [];
}
