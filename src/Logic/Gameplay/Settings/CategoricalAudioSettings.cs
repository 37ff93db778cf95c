namespace Logic.Gameplay;

/// <summary>One kind of sound effects, which the player can switch off by itself.</summary>
public sealed class CategoricalAudioSettings(
    CheckAudioDelegate checkIfAudioEnabled, Action muteCallback, Action unmuteCallback)
{
    public bool IsEnabled() => checkIfAudioEnabled();

    public void Mute()
    {
        if (IsEnabled())
            muteCallback();
    }

    public void Unmute()
    {
        if (!IsEnabled())
            unmuteCallback();
    }

    public void Toggle()
    {
        if (IsEnabled())
            muteCallback();
        else
            unmuteCallback();
    }
}
