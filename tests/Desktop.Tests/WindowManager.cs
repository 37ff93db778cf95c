using System.ComponentModel;
using System.Diagnostics;

namespace Desktop.Tests;

/// <summary>Full screen is the window manager's work, and a virtual screen has none.</summary>
internal sealed class WindowManager : IDisposable
{
    private readonly Process _program;

    private WindowManager(Process program) => _program = program;

    public static WindowManager Start()
    {
        try
        {
            var program = Process.Start(new ProcessStartInfo("openbox", ["--sm-disable"]) { RedirectStandardError = true })!;
            Thread.Sleep(300);
            return new(program);
        }
        catch (Win32Exception)
        {
            Assert.Skip("Install openbox to test the full screen.");
            throw;
        }
    }

    public void Dispose()
    {
        _program.Kill();
        _program.WaitForExit();
        _program.Dispose();
    }
}
