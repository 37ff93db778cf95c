using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using Logic.Machine;

namespace Desktop;

/// <summary>
/// A file beside the saves with what goes wrong, and when. Most players have no terminal, and this they can send to
/// whoever helps them. No frame waits for the disk.
/// </summary>
sealed class LogFile(string folder, string version) : IDisposable
{
    /// <summary>A longer file takes the place of the one before, so that the newest is always kept.</summary>
    private const int MostBytes = 500_000;

    /// <summary>Of one message. Some quote what a server has answered.</summary>
    private const int MostLetters = 10_000;

    private readonly string _path = Path.Combine(folder, "log.txt");
    private readonly string _olderPath = Path.Combine(folder, "log.older.txt");
    private readonly HashSet<string> _told = [];
    private long _minute;
    private bool _isBegun;
    private Task _writing = Task.CompletedTask;

    /// <summary>Also to the terminal, where there is one.</summary>
    public void WriteError(object message)
    {
        Console.Error.WriteLine(message);
        Keep(message);
    }

    /// <summary>Also to the terminal, where there is one.</summary>
    public void Write(object message)
    {
        Console.WriteLine(message);
        Keep(message);
    }

    /// <summary>The same once a minute: what fails in each frame would drive out its cause.</summary>
    public void Keep(object message)
    {
        string text = Convert.ToString(message, CultureInfo.InvariantCulture) ?? "";
        if (text.Length > MostLetters)
            text = text[..MostLetters] + "…";
        var now = DateTime.Now;
        long minute = now.Ticks / TimeSpan.TicksPerMinute;
        lock (_told)
        {
            if (minute != _minute)
                _told.Clear();
            _minute = minute;
            if (_told.Add(text))
                _writing = _writing.ContinueWith(_ => Append(now, text), TaskScheduler.Default);
        }
    }

    /// <summary>Waits until everything is written.</summary>
    public void Dispose() => _writing.Wait();

    private void Append(DateTime time, string text)
    {
        try
        {
            if (new FileInfo(_path) is { Exists: true, Length: > MostBytes })
                File.Move(_path, _olderPath, overwrite: true);
            if (!File.Exists(_path))
                OwnFiles.Create(_path).Dispose();
            string stamp = time.ToString("yyyy-MM-dd HH:mm:ss zzz ", CultureInfo.InvariantCulture);
            string heading = _isBegun ? "" : $"{stamp}Vellmoor {version}, {RuntimeInformation.OSDescription}\n";
            // An encoding that takes halves of letters, too: texts are cut anywhere.
            File.AppendAllText(_path, $"{heading}{stamp}{text}\n", Encoding.UTF8);
            _isBegun = true;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // There is no other place to tell it.
        }
    }
}
