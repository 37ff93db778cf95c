using System.Diagnostics;

namespace Desktop.Tests;

/// <summary>
/// Full screen is the window manager's work, and a virtual screen has none. A window that opens while the manager comes or
/// goes may never be shown, and then all others wait for it: so both take their time.
/// </summary>
internal sealed class WindowManager : IDisposable
{
    private readonly Process _program;

    private WindowManager(Process program) => _program = program;

    public static WindowManager Start()
    {
        var program = Process.Start(new ProcessStartInfo("openbox", ["--sm-disable", "--startup", "echo ready"]) { RedirectStandardOutput = true })!;
        // The manager complains about missing menus first.
        string? line;
        do
            line = program.StandardOutput.ReadLine();
        while (line is not ("ready" or null));
        return new(program);
    }

    /// <summary>Asks the manager to end: killed, it would still be sent the next window.</summary>
    public void Dispose()
    {
        Process.Start("sh", ["-c", $"kill {_program.Id}"]).WaitForExit();
        if (!_program.WaitForExit(10_000))
            _program.Kill();
        _program.Dispose();
    }
}
