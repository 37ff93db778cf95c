namespace Logic.Machine;

/// <summary>What only the owner of the window can tell or do. The defaults serve a program without a window.</summary>
public sealed class HostServices
{
    public FrameClock Clock { get; init; } = new();
    public Action<string> CopyToClipboard { get; init; } = _ => { };
    public Func<string, string> GetPreference { get; init; } = _ => "";
    public Action<string, string> SetPreference { get; init; } = (_, _) => { };
    public Func<(int Width, int Height)> GetScreenSize { get; init; } = () => (-1, -1);
}
