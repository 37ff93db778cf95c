using System.Runtime.InteropServices;

namespace Engine.Audio;

/// <summary>PulseAudio, Linux' older sound server. When it runs without any output, SDL crashes in asking for its name.</summary>
internal static unsafe partial class PulseServer
{
    private const string Library = "libpulse.so.0";

    /// <summary>The question alone would start a server otherwise, perhaps beside another kind.</summary>
    private const int OnlyIfItRuns = 1;

    /// <summary>Smaller ones are on the way there, larger ones have failed.</summary>
    private const int Connected = 4;

    /// <summary>Where the description of a server has the names of what it plays to and records from.</summary>
    private const int OutputName = 6, InputName = 7;

    public static bool IsWithoutOutput()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return false;
        nint loop = pa_mainloop_new();
        nint server = pa_context_new(pa_mainloop_get_api(loop), 0);
        var answer = Answer.None;
        if (pa_context_connect(server, 0, OnlyIfItRuns, 0) == 0)
        {
            while (pa_context_get_state(server) < Connected)
                pa_mainloop_iterate(loop, 1, 0);
            if (pa_context_get_state(server) == Connected)
                pa_context_get_server_info(server, &Look, &answer);
            while (pa_context_get_state(server) == Connected && answer == Answer.None)
                pa_mainloop_iterate(loop, 1, 0);
        }
        pa_context_unref(server);
        pa_mainloop_free(loop);
        return answer == Answer.HasNoOutput;
    }

    [UnmanagedCallersOnly]
    private static void Look(nint server, nint* description, Answer* answer) =>
        *answer = description != null && (description[OutputName] == 0 || description[InputName] == 0) ? Answer.HasNoOutput : Answer.HasOutput;

    private enum Answer { None, HasOutput, HasNoOutput }

    [LibraryImport(Library)]
    private static partial nint pa_mainloop_new();

    [LibraryImport(Library)]
    private static partial nint pa_mainloop_get_api(nint loop);

    [LibraryImport(Library)]
    private static partial int pa_mainloop_iterate(nint loop, int waits, nint result);

    [LibraryImport(Library)]
    private static partial void pa_mainloop_free(nint loop);

    [LibraryImport(Library)]
    private static partial nint pa_context_new(nint api, nint name);

    [LibraryImport(Library)]
    private static partial int pa_context_connect(nint server, nint address, int flags, nint spawning);

    [LibraryImport(Library)]
    private static partial int pa_context_get_state(nint server);

    [LibraryImport(Library)]
    private static partial nint pa_context_get_server_info(nint server, delegate* unmanaged<nint, nint*, Answer*, void> answer, Answer* data);

    [LibraryImport(Library)]
    private static partial void pa_context_unref(nint server);
}
