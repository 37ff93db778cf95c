namespace Logic.Persistence;

/// <summary>Every answer of the clan server.</summary>
public class ServerResponseModel : Model
{
    [Saved] public bool success;
    [Saved] public string? reason;
}
