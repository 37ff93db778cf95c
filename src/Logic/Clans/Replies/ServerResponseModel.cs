using Logic.Core;

namespace Logic.Clans;

/// <summary>Every answer of the clan server.</summary>
public class ServerResponseModel : Model
{
    [Saved] public bool success;
    [Saved] public string? reason;

    /// <summary>Unix milliseconds; 0 from servers that don't tell.</summary>
    [Saved] public long serverTime;
}
