/*
 * Runs the server as a child process on a given data folder and reads its memory and processor
 * time. The constructor returns only after the server has printed its address. Kill ends it
 * abruptly, and Dispose does the same before releasing the handle.
 */
using System.Diagnostics;

namespace Server.Benchmarks;

/// <summary>The server as players meet it, in a process of its own.</summary>
internal sealed class ServerProcess : IDisposable
{
    private readonly Process _process;

    public ServerProcess(string folder)
    {
        string program = Path.Combine(AppContext.BaseDirectory, "Server.dll");
        // Port 0 lets the system choose a free port, so the real address has to be read from the
        // output.
        _process = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", folder, "--address", "http://127.0.0.1:0"])
        {
            RedirectStandardOutput = true,
        })!;
        string line = _process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The server did not start.");
        // "Serving http://127.0.0.1:8787. Everything ..."
        Address = line.Split(' ')[1].TrimEnd('.');
    }

    public string Address { get; }

    public long Megabytes
    {
        get
        {
            // Process keeps the values it has read; without this, old ones would come back.
            _process.Refresh();
            return _process.WorkingSet64 >> 20;
        }
    }

    public double SecondsOfWork
    {
        get
        {
            _process.Refresh();
            return _process.TotalProcessorTime.TotalSeconds;
        }
    }

    public void Kill()
    {
        _process.Kill();
        // Waits until the process is gone, so that the next server does not share the folder with
        // it.
        _process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        _process.Dispose();
    }
}
