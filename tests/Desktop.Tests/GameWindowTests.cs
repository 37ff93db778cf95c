/*
 * Plays the built game as a separate process and checks what it leaves in its data folder, how it
 * closes and what it answers. Play starts the program and notes it in _programs; WaitForWindow
 * finds its window, and WaitForSave goes on to press Return until a save exists. The tests then
 * act from outside through OpenWindow.Tell and Display, and ExitCodeOf waits for the end. Since
 * the programs run at their own pace, states are polled with Wait. Each test has a fresh folder,
 * which Dispose deletes after ending the programs.
 */
using System.Diagnostics;

namespace Desktop.Tests;

/// <summary>
/// Test classes of one collection don't run at the same time. These tests need that, because focus
/// and keys belong to the whole display.
/// </summary>
[Collection("Display")]
public sealed class GameWindowTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("vellmoor-test").FullName;
    private readonly List<Process> _programs = [];

    private string CopyFile => Path.Combine(_folder, "playerSaveData.copy.txt");
    private string SaveFile => Path.Combine(_folder, "playerSaveData.txt");

    /// <summary>A game that outlived its test would get the clicks and keys of the next.</summary>
    public void Dispose()
    {
        foreach (var program in _programs)
        {
            if (!program.HasExited)
                program.Kill();
            // Kill returns before the process is gone, and a program still running could write
            // into the folder while it is deleted.
            program.WaitForExit();
            program.Dispose();
        }
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_closed_game_is_saved_and_opens_in_its_old_size()
    {
        var first = Play("--data", _folder);
        string window = WaitForSave();
        // With the first save gone, a file found after the exit must have been written on closing.
        File.Delete(SaveFile);
        // --sync waits until the size has changed, so the request to close can't overtake it.
        OpenWindow.Tell("windowsize", "--sync", window, "1000", "700");
        Display.AskToClose(window);
        Assert.Equal(0, ExitCodeOf(first));
        Assert.True(File.Exists(SaveFile));

        var second = Play("--data", _folder);
        window = WaitForWindow();
        Assert.True(HasSize(window, "1000x700"));
        Display.AskToClose(window);
        Assert.Equal(0, ExitCodeOf(second));
    }

    [Fact]
    public void A_maximised_window_opens_so_again_and_returns_to_the_size_chosen_before()
    {
        // Maximising is a request sent to the root window, and it takes a window manager to carry
        // it out.
        using var manager = WindowManager.Start();
        // The chosen size is known before the first start, so any other size later means that the
        // window is maximised.
        File.WriteAllText(Path.Combine(_folder, "preferences.json"), """{ "windowWidth": 1000, "windowHeight": 700 }""");
        var first = Play("--data", _folder);
        string window = WaitForSave();
        Display.ToggleMaximized(window);
        // The answer is turned round: an empty text keeps Wait asking for as long as the window
        // still has its old size.
        Wait(() => HasSize(window, "1000x700") ? "" : "yes", "the maximised window");
        Display.AskToClose(window);
        Assert.Equal(0, ExitCodeOf(first));

        var second = Play("--data", _folder);
        window = WaitForWindow();
        Wait(() => HasSize(window, "1000x700") ? "" : "yes", "the maximised window again");
        // The second game has only been maximised so far, so the size it returns to must come from
        // what the first one stored.
        Display.ToggleMaximized(window);
        Wait(() => HasSize(window, "1000x700") ? "yes" : "", "the size chosen before");
        Display.AskToClose(window);
        Assert.Equal(0, ExitCodeOf(second));
    }

    [Fact]
    public void A_game_whose_window_is_taken_away_is_saved()
    {
        var game = Play("--data", _folder);
        string window = WaitForSave();
        // The new player's saving should be past this point before the save is deleted, or a late
        // write could put the file back and hide a missing save at the end.
        Wait(() => File.Exists(CopyFile) ? "yes" : "", "the copy of the new player's save");
        File.Delete(SaveFile);
        // This cuts the window's program off from the display without asking it to close. The exit
        // code may be anything, so the next line only waits.
        OpenWindow.Tell("windowkill", window);
        ExitCodeOf(game);
        Assert.True(File.Exists(SaveFile));
    }

    [Fact]
    public void A_second_game_on_the_same_folder_changes_nothing()
    {
        var first = Play("--data", _folder);
        string window = WaitForSave();
        // The list of files is compared later, so the first game must have written its copy before
        // the list is taken.
        Wait(() => File.Exists(CopyFile) ? "yes" : "", "the copy of the new player's save");
        string[] files = [.. Directory.GetFiles(_folder).Order()];
        string[] windows = AllWindows();

        var second = Play("--data", _folder);
        // The message is the window that wasn't there before. The output of the search ends in a
        // line break, which gives an empty last entry in both lists, and Except drops it.
        string message = Wait(() => AllWindows().Except(windows).FirstOrDefault(""), "the message");
        // The second game waits for its message to be answered; without the key it wouldn't end.
        OpenWindow.Tell("windowfocus", "--sync", message, "key", "Return");

        Assert.Equal(3, ExitCodeOf(second));
        Assert.Contains("already running", second.StandardError.ReadToEnd());
        Assert.Equal(files, Directory.GetFiles(_folder).Order());
        Display.AskToClose(window);
        Assert.Equal(0, ExitCodeOf(first));
    }

    [Fact]
    public void A_game_that_cannot_be_saved_stays_open_once()
    {
        var game = Play("--data", _folder);
        string window = WaitForSave();
        // The file that a save is first written to is in the way.
        Wait(() => Obstruct($"{SaveFile}.new"), "a quiet moment");

        Display.AskToClose(window);
        // A window that is asked again before it has answered would hear both as one.
        while (game.StandardError.ReadLine() is { } line)
            if (line.Contains("the window stays open"))
                break;
        Assert.False(game.HasExited);
        // The obstacle is still there, but a second request has to close the game all the same.
        Display.AskToClose(window);
        Assert.Equal(0, ExitCodeOf(game));
    }

    /// <summary>So it is where a full disk holds the session's log, or a launcher has closed the error output.</summary>
    [Theory]
    [InlineData("--debug >/dev/full 2>&1")]
    [InlineData("2>&-")]
    public void A_game_whose_messages_cannot_be_written_goes_on(string output)
    {
        // Without a sound device there is one.
        string[] order = ["-c", $"SDL_AUDIO_DRIVER=none exec dotnet \"$0\" --data \"$1\" {output}", Path.Combine(AppContext.BaseDirectory, "Vellmoor.dll"), _folder];
        // The shell gets the program as $0 and the folder as $1. Through exec the game replaces
        // the shell, so that Dispose would kill the game itself and not a shell around it.
        var game = Start("sh", order);
        Display.AskToClose(WaitForSave());
        Assert.Equal(0, ExitCodeOf(game));
    }

    [Fact]
    public void What_goes_wrong_stands_beside_the_save_with_its_time()
    {
        File.WriteAllText(Path.Combine(_folder, "preferences.json"), "damaged");
        var game = Play("--data", _folder);
        Display.AskToClose(WaitForWindow());
        // Damaged preferences are reported but must not keep the game from opening and ending
        // normally.
        Assert.Equal(0, ExitCodeOf(game));
        string line = File.ReadLines(Path.Combine(_folder, "log.txt")).First(line => line.Contains("The preferences can't be read"));
        Assert.Matches(@"^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d ", line);
    }

    /// <summary>Begins to play, with the return key on the title.</summary>
    private string WaitForSave()
    {
        string window = WaitForWindow();
        Wait(() =>
        {
            // The key is sent again with every question, since a window that has only just
            // appeared may miss the first one.
            OpenWindow.Tell("windowfocus", window, "key", "Return");
            return File.Exists(SaveFile) ? "yes" : "";
        }, "the new player's save");
        return window;
    }

    private string WaitForWindow() => Wait(() =>
    {
        // Only the program started last is looked at. If it has ended, the test fails at once with
        // its error output instead of waiting for a window that can't come.
        if (_programs[^1] is { HasExited: true } game)
            Assert.Fail($"The game has ended: {game.StandardError.ReadToEnd()}");
        return OpenWindow.Tell("search", "--onlyvisible", "--name", "^Vellmoor$").Trim();
    }, "the window");

    private static bool HasSize(string window, string size) => OpenWindow.Tell("getwindowgeometry", window).Contains($"Geometry: {size}");

    /// <summary>
    /// One id stands on each line; without any window the result is a single empty text.
    /// </summary>
    private static string[] AllWindows() => OpenWindow.Tell("search", "--onlyvisible", "--class", ".*").Split('\n');

    private static string Obstruct(string path)
    {
        if (File.Exists(path))
            return "";
        // A directory under the name of the file makes opening that file for writing fail.
        Directory.CreateDirectory(path);
        return path;
    }

    [Theory]
    [InlineData("--help", 0, "--data DIR")]
    [InlineData("--dislpay phone", 2, "no option \"--dislpay\"")]
    [InlineData("--debug --data", 2, "--data needs a value")]
    [InlineData("--display sideways", 2, "Unknown display \"sideways\"")]
    public void Answers_arguments_without_a_window(string arguments, int exitCode, string answer)
    {
        // The text is split at each space, so no value in the cases above can contain one.
        var program = Play(arguments.Split(' '));
        Assert.Equal(exitCode, ExitCodeOf(program));
        Assert.Contains(answer, program.StandardOutput.ReadToEnd() + program.StandardError.ReadToEnd());
    }

    private Process Play(params string[] arguments) => Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "Vellmoor.dll"), .. arguments]);

    private Process Start(string name, string[] arguments)
    {
        // Both outputs are redirected so that tests can read them; a program not noted in
        // _programs would escape Dispose and WaitForWindow.
        var program = Process.Start(new ProcessStartInfo(name, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        _programs.Add(program);
        return program;
    }

    /// <summary>A game that is closed while it starts ends late on a busy machine: it needs a second of the processor first.</summary>
    private static int ExitCodeOf(Process program)
    {
        Assert.True(program.WaitForExit(120_000), "The program goes on.");
        return program.ExitCode;
    }

    /// <summary>
    /// Asks up to 400 times with 50 milliseconds between, at least 20 seconds in all. Null or an
    /// empty text means "not yet"; anything else is the result.
    /// </summary>
    private static string Wait(Func<string> ask, string what)
    {
        for (int i = 0; i < 400; i++)
        {
            if (ask() is { Length: > 0 } answer)
                return answer;
            Thread.Sleep(50);
        }
        throw new TimeoutException($"Waited in vain for {what}.");
    }
}
