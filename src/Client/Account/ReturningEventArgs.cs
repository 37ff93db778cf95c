namespace Client.Account;

/// <summary>The account screens are about to close.</summary>
public sealed class ReturningEventArgs(string sceneName, AuthMethod method) : EventArgs
{
    /// <summary>Where to go; a handler may name another scene.</summary>
    public string SceneName { get; set; } = sceneName;

    public AuthMethod Method => method;
    public bool Success => method != AuthMethod.None;

    /// <summary>Set by a handler to keep the screens open.</summary>
    public bool Cancel { get; set; }
}
