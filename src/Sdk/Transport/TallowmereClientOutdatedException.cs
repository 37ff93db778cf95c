namespace TallowmereSdk;

/// <summary>The server no longer speaks with this version of the game.</summary>
public class TallowmereClientOutdatedException(TallowmereResponse response) : TallowmereConflictException(response)
{
    public string? MinVersion => Meta.GetText("min_version");
}
