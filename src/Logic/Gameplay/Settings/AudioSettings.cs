namespace Logic.Gameplay;

public delegate bool CheckAudioDelegate();

/// <summary>One channel: it sounds when the player wants it and nothing has muted it for the time being.</summary>
public sealed class AudioSettings(
    CheckAudioDelegate isAudioEnabled, Action muteCallback, Action unmuteCallback, Action<bool> updateSettingsCallback)
{
    private bool audioPlaybackEnabled = true;

    public bool CanPlayAudio() => audioPlaybackEnabled && isAudioEnabled();

    /// <summary>What the player wants, muted or not.</summary>
    public bool IsEnabled() => isAudioEnabled();

    public void MuteGame() => SetPlayback(false);
    public void UnmuteGame() => SetPlayback(true);

    public void TogglePlayerSetting()
    {
        updateSettingsCallback(!isAudioEnabled());
        UpdateAudioPlayback();
    }

    private void SetPlayback(bool enabled)
    {
        if (audioPlaybackEnabled == enabled)
            return;
        audioPlaybackEnabled = enabled;
        UpdateAudioPlayback();
    }

    private void UpdateAudioPlayback()
    {
        if (CanPlayAudio())
            unmuteCallback();
        else
            muteCallback();
    }
}
