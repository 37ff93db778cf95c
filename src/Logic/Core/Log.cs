using System.Diagnostics.CodeAnalysis;
using Logic.Machine;

namespace Logic.Core;

/// <summary>The two outputs of the library's messages; the host points them at its own log.</summary>
public static class Log
{
    public delegate void WriteFunc(object message);

    private static readonly WriteFunc _console = message => Console.WriteLine(message);

    private static WriteFunc _writeFunc = _console;
    private static WriteFunc _writeErrorFunc = _console;

    static Log() => FreshProcess.OnReset(() => _writeFunc = _writeErrorFunc = _console);

    /// <summary>Setting it to null brings back the console.</summary>
    [AllowNull]
    public static WriteFunc Write
    {
        get => _writeFunc;
        set => _writeFunc = value ?? _console;
    }

    /// <summary>Setting it to null brings back the console.</summary>
    [AllowNull]
    public static WriteFunc WriteError
    {
        get => _writeErrorFunc;
        set => _writeErrorFunc = value ?? _console;
    }

    /// <summary>Writes in debug mode only.</summary>
    public static void Debug(object message)
    {
        if (Platform.IsDebugMode())
            Write(message);
    }
}
