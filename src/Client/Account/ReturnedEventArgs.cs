/*
 * Carries the scene returned to and how the player left; any method but None counts as success.
 */
namespace Client.Account;

/// <summary>The account screens have closed.</summary>
public sealed class ReturnedEventArgs(string sceneName, AuthMethod method) : EventArgs
{
    public string SceneName => sceneName;
    public AuthMethod Method => method;
    public bool Success => method != AuthMethod.None;
}
