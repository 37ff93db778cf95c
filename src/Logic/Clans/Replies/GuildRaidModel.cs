/*
 * Carries the state of one clan raid: its outcome flags and separate score maps for raid and
 * bonus. Scores are texts, so sums need parsing.
 */
using Logic.Core;

namespace Logic.Clans;

public sealed class GuildRaidModel : Model
{
    [Saved] public uint weakness;
    [Saved] public int level;
    [Saved] public bool isSuccessful;
    [Saved] public bool isBonusAvailable;
    [Saved] public bool isBonusSuccessful;
    [Saved] public long getTimestamp;
    [Saved] public string? date;
    [Saved] public string? guildName;
    [Saved] public Dictionary<string, string> scores = [];
    [Saved] public Dictionary<string, string> bonusScores = [];
}
