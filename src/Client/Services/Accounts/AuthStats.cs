/*
 * Holds one listener as an untyped Delegate and, on Invoke, sorts out from its real type how to
 * call it.
 */
using Logic.Core;
using TallowmereSdk;

namespace Client.Services;

/// <summary>What a screen wants to hear of one <see cref="AuthType"/>.</summary>
sealed class AuthStats
{
    public bool isSetup;
    public Delegate? callback;

    public bool IsSetup() => isSetup;
    public bool IsCallbackNull() => callback == null;

    public void Invoke(object? argument)
    {
        // Type patterns don't match null, so an Action<string> given null isn't called and ends in
        // the error log; a plain Action runs whatever the argument is.
        switch (callback, argument)
        {
            case (null, _):
                break;
            case (Action tell, _):
                tell();
                break;
            case (Action<User> tell, User user):
                tell(user);
                break;
            case (Action<string> tell, string text):
                tell(text);
                break;
            default:
                Log.WriteError("Unsupported callback type or mismatched parameter.");
                break;
        }
    }
}
