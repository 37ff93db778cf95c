using System.Diagnostics;
using System.Reflection;
using Xunit.v3;

[assembly: Desktop.Tests.VirtualScreen]

namespace Desktop.Tests;

/// <summary>
/// Gives the tests a screen of their own before the first one begins. So they need none, and never move the mouse of whoever
/// sits before one.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class VirtualScreenAttribute : BeforeAfterTestAttribute
{
    /// <summary>
    /// The server finds a free number and tells it. It ends when its input does, with this process, however that ends.
    /// Without "-noreset" the screen would begin anew whenever its last window closes, and refuse windows meanwhile.
    /// </summary>
    private const string Order = "Xvfb -displayfd 1 -screen 0 1600x900x24 -noreset 2>/dev/null & exec >&-; read end; kill $!";

    /// <summary>Kept until the end: forgotten, it would lose its input.</summary>
    private static readonly Process? _server =
        OperatingSystem.IsLinux() && new[] { "Xvfb", "xdotool", "openbox" }.All(IsInstalled) ? Start() : null;

    public override void Before(MethodInfo methodUnderTest, IXunitTest test) =>
        Assert.SkipWhen(_server == null, "These tests click windows on a virtual screen. That takes Linux with Xvfb, xdotool and Openbox; ./test installs them.");

    private static bool IsInstalled(string program) =>
        Environment.GetEnvironmentVariable("PATH")!.Split(':').Any(folder => File.Exists(Path.Combine(folder, program)));

    private static Process Start()
    {
        // In a session of its own, so that Ctrl+C doesn't take the screen from tests that still run.
        var server = Process.Start(new ProcessStartInfo("setsid", ["sh", "-c", Order]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        Display.MoveTo(server.StandardOutput.ReadLine() ?? throw new InvalidOperationException("Xvfb did not start."));
        return server;
    }
}
