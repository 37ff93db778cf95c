/*
 * Floods a log file to check that its size stays bounded while the first cause and the newest line
 * survive.
 */
namespace Desktop.Tests;

public sealed class LogFileTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("vellmoor-test");

    public void Dispose() => _folder.Delete(recursive: true);

    [Fact]
    public void Keeps_the_cause_of_what_fails_in_each_frame_and_always_the_newest()
    {
        string path = Path.Combine(_folder.FullName, "log.txt"), page = new('x', 1000);
        using var log = new LogFile(_folder.FullName, "1.0.0");
        log.Keep("The cause");
        for (int frame = 0; frame < 2000; frame++)
            log.Keep(page);
        // Disposing makes the text readable from the file, and the log takes further lines
        // afterwards.
        log.Dispose();
        Assert.Contains("The cause", File.ReadAllText(path));

        for (int i = 0; i < 2000; i++)
            log.Keep(i + page);
        log.Keep(new string('x', 10_000_000));
        log.Keep("The end, with half a letter: \ud83d");
        log.Dispose();
        Assert.Contains("The end", File.ReadAllLines(path)[^1]);
        // Several million characters were written, so the upper limit holds only if old or
        // overlong text is dropped.
        Assert.InRange(_folder.EnumerateFiles().Sum(file => file.Length), 500_000, 1_100_000);
    }
}
