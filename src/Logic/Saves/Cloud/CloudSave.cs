using Logic.Core;

namespace Logic.Saves;

/// <summary>The save server's answer to a load.</summary>
public sealed class CloudSave : Model
{
    [Saved] public bool success;
    [Saved] public string? response;
}
