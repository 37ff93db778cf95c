namespace Client.App;

/// <summary>Leaves time to read how far the start has come.</summary>
sealed class PauseForDramaticEffect(float seconds) : StartupProcedure
{
    private float _seconds = seconds;

    public override void Update()
    {
        _seconds -= FrameSeconds;
        finished = _seconds <= 0;
    }
}
