/*
 * Checks how saves, their copies and exports are kept on a real disk, in a temporary folder that
 * each test gets for itself and Dispose deletes. Some tests go through FileBridge, as the game
 * does, others straight to DesktopSaveDataHandler or FolderLock. One starts this test program a
 * second time, with Save_for_ever as a writer that it can kill. The last ones build files of an
 * earlier edition byte by byte and read them with SharedObjectReader.
 */
using System.Diagnostics;
using System.Text;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Saves;

public sealed class SaveFileTests : LogicTest, IDisposable
{
    private const string FolderVariable = "SAVE_FILE_TESTS_FOLDER";
    /// <summary>
    /// The writer process fills its saves to this length and the killing test checks for it, so
    /// both must use the same number.
    /// </summary>
    private const int TextLength = 1_000_000;

    private readonly string _folder = Directory.CreateTempSubdirectory("vellmoor").FullName;

    private string saveFile => Path.Combine(_folder, "playerSaveData.txt");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>The way that the game itself takes to its files.</summary>
    private FileBridge OpenFolder() => new(new LaunchArguments("--data", _folder), new HostServices());

    [Fact]
    public void The_save_lies_in_the_folder_that_was_asked_for()
    {
        string folder = Path.Combine(_folder, "new");
        var bridge = new FileBridge(new LaunchArguments("--data", folder), new HostServices());

        Assert.Equal("", bridge.LoadUserData());
        // Neither save is awaited, yet loading must return the second. No other file may remain
        // beside it; these texts are not whole saves, so no copy is made either.
        bridge.SaveUserData("first");
        bridge.SaveUserData("second");

        Assert.Equal("second", bridge.LoadUserData());
        Assert.Equal(["playerSaveData.txt"], Directory.GetFiles(folder).Select(Path.GetFileName));
    }

    [Theory]
    [InlineData("desktop", true)]
    [InlineData("phone", false)]
    public void Exports_go_to_the_clipboard_and_to_a_file_where_there_are_files(string display, bool writesHistory)
    {
        List<string> copied = [];
        List<string> opened = [];
        Platform.OpenDirectoryOverride = opened.Add;
        var bridge = new FileBridge(
            new LaunchArguments("--data", _folder, "--display", display), new HostServices { CopyToClipboard = copied.Add });

        // A directory of the same name stands in the way, so the file cannot be written, but the
        // text must still reach the clipboard.
        Directory.CreateDirectory(Path.Combine(_folder, "export", "closed.txt"));
        Assert.Contains("could not be written", bridge.ExportUserData("save", "closed.txt"));
        Assert.Equal(["save"], copied);
        copied.Clear();

        string message = bridge.ExportUserData("save", "save.txt");
        bridge.ExportAscensionsCSV("history", "history.csv");

        Assert.Equal(["save", "history"], copied);
        Assert.Contains(Path.Combine(_folder, "export", "save.txt"), message);
        Assert.Contains("clipboard", message);
        Assert.Equal("save", File.ReadAllText(Path.Combine(_folder, "export", "save.txt")));
        Assert.Equal(writesHistory, File.Exists(Path.Combine(_folder, "csv", "history.csv")));
        // Only an export that wrote a file opens its folder: two on a desktop, one on a phone,
        // where the history goes to the clipboard alone. The failed export opened none.
        Assert.Equal(writesHistory ? 2 : 1, opened.Count);
    }

    [Fact]
    public async Task A_write_that_cannot_finish_leaves_the_old_save()
    {
        var files = new DesktopSaveDataHandler(_folder);
        await files.SaveUserData("old");
        // New text goes to "playerSaveData.txt.new" first, so a directory of that name makes the
        // write fail before the old save is touched.
        Directory.CreateDirectory(saveFile + ".new");

        // The disk may see only one of them, but both have to tell.
        foreach (var write in (Task[])[files.SaveUserData("new"), files.SaveUserData("newer")])
            await Assert.ThrowsAnyAsync<Exception>(() => write);
        Assert.Equal("old", files.LoadUserData());
    }

    /// <summary>Windows refuses to replace a file meanwhile.</summary>
    [Fact]
    public async Task A_program_that_reads_the_save_for_a_moment_hinders_no_write()
    {
        var files = new DesktopSaveDataHandler(_folder);
        await files.SaveUserData("old");
        Task write;
        using (File.OpenRead(saveFile))
        {
            // The write starts while the file is held open, and the delay gives it time to meet
            // the obstacle. It is awaited only after the file is released, so it has to go on
            // trying instead of failing.
            write = files.SaveUserData("new");
            await Task.Delay(200);
        }
        await write;
        Assert.Equal("new", files.LoadUserData());
    }

    [Fact]
    public async Task A_copy_of_a_whole_save_is_renewed_every_hour()
    {
        var files = OpenFolder();
        await files.SaveUserData("{\"rubies\":1}");
        await files.SaveUserData("{\"rubies\":2}");
        // The first save made the copy, and the second came within the hour and left it alone.
        Assert.Equal("{\"rubies\":1}", files.LoadSaveCopy());

        string copy = Path.Combine(_folder, "playerSaveData.copy.txt");
        // The age is taken from the time stamp of the copy, which is set back 61 minutes. A text
        // that is no save must not use up the renewal, so the copy still holds 1 until the next
        // whole save brings 3.
        File.SetLastWriteTimeUtc(copy, DateTime.UtcNow.AddMinutes(-61));
        await files.SaveUserData("no save");
        Assert.Equal("{\"rubies\":1}", files.LoadSaveCopy());
        await files.SaveUserData("{\"rubies\":3}");
        Assert.Equal("{\"rubies\":3}", files.LoadSaveCopy());

        // A replaced game makes the next save renew the copy at once, although it was written a
        // moment ago; otherwise the copy would still belong to the old game.
        files.KeepReplacedSave();
        await files.SaveUserData("{\"rubies\":4}");
        Assert.Equal("{\"rubies\":4}", files.LoadSaveCopy());
    }

    [Fact]
    public void Damaged_saves_are_kept_each_under_a_name_of_its_own()
    {
        var files = OpenFolder();
        // Without a save there is nothing to keep, and the name that comes back is empty.
        Assert.Equal("", files.KeepDamagedSave());
        foreach (string text in (string[])["first", "second"])
        {
            File.WriteAllText(saveFile, text);
            string name = files.KeepDamagedSave();
            Assert.Equal(text, File.ReadAllText(Path.Combine(_folder, name)));
            // The damaged save is moved, not copied, so loading finds nothing afterwards. Two
            // files at the end show that the second did not overwrite the first.
            Assert.Equal("", files.LoadUserData());
        }
        Assert.Equal(2, Directory.GetFiles(_folder).Length);
    }

    [Theory]
    [InlineData("playerSaveData.txt")]
    [InlineData("playerSaveData.copy.txt")]
    public async Task A_replaced_game_is_kept_or_at_least_its_copy(string file)
    {
        // 0xff cannot occur in UTF-8, so reading these bytes as text and writing them back would
        // change them. They are therefore compared as bytes.
        byte[] played = [.. "played"u8, 0xff]; // The last letter is damaged.
        File.WriteAllBytes(Path.Combine(_folder, file), played);
        var files = OpenFolder();
        files.KeepReplacedSave();
        // A program that dies before the new game is saved finds the old one at its next start.
        Assert.Equal(played, File.ReadAllBytes(Path.Combine(_folder, file)));
        // KeepReplacedSave only prepares the step; the next save carries it out and puts the old
        // file aside under a name with ".replaced-".
        await files.SaveUserData("new");
        Assert.Equal("new", files.LoadUserData());
        Assert.Equal(played, File.ReadAllBytes(Assert.Single(Directory.GetFiles(_folder, "*.replaced-*.txt"))));
    }

    [Fact]
    public async Task Only_the_owner_can_read_saves()
    {
        if (OperatingSystem.IsWindows())
            return; // There are no modes.
        string made = Path.Combine(_folder, "made");
        // The existing folder is opened to others on purpose: its mode must stay as the user set
        // it, while a folder that FolderLock creates is for the owner alone. The save file is
        // private in both.
        var openToAll = File.GetUnixFileMode(_folder) | UnixFileMode.OtherRead | UnixFileMode.OtherExecute;
        File.SetUnixFileMode(_folder, openToAll);
        FolderLock.TryTake(made)!.Dispose();
        foreach (string folder in (string[])[_folder, made])
        {
            await new DesktopSaveDataHandler(folder).SaveUserData("save");
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "playerSaveData.txt")));
        }
        Assert.Equal((openToAll, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute), (File.GetUnixFileMode(_folder), File.GetUnixFileMode(made)));
    }

    [Fact]
    public void Only_one_game_at_a_time_holds_a_folder()
    {
        // The second attempt gets null while the first lock is held. Once that is disposed, the
        // folder can be taken again.
        using (FolderLock.TryTake(_folder))
            Assert.Null(FolderLock.TryTake(_folder));
        using var next = FolderLock.TryTake(_folder);
        Assert.NotNull(next);
    }

    [Fact]
    public async Task A_program_killed_while_saving_leaves_a_whole_save()
    {
        // Three rounds run unless KILLED_SAVES asks for another number.
        int rounds = int.Parse(Environment.GetEnvironmentVariable("KILLED_SAVES") ?? "3");
        for (int round = 0; round < rounds; round++)
        {
            // The file of the last round has to go, or the wait below would end before the new
            // writer has saved anything.
            File.Delete(saveFile);
            using var writer = StartWriter();
            // The wait also ends when the writer dies early, which would otherwise keep it waiting
            // for ever.
            while (!File.Exists(saveFile) && !writer.HasExited)
                await Task.Delay(1);
            // What can be read at any moment is what a kill would leave then.
            string[] found = [.. Enumerable.Range(0, 20).Select(_ => File.ReadAllText(saveFile))];
            // If the writer had already stopped, the reads above would not have met any writing
            // and would prove nothing.
            Assert.False(writer.HasExited);
            writer.Kill();
            await writer.WaitForExitAsync();

            // A save consists of one letter repeated, so a text that is too short or mixes two
            // saves differs from its first letter repeated to full length.
            Assert.All(found.Append(File.ReadAllText(saveFile)), text => Assert.Equal(new string(text[0], TextLength), text));
        }
    }

    /// <summary>Runs in the process that gets killed.</summary>
    [Fact(Explicit = true)]
    public async Task Save_for_ever()
    {
        Log.Write = _ => { };
        var files = new DesktopSaveDataHandler(Environment.GetEnvironmentVariable(FolderVariable)!);
        // The letters run from a to z and start again, so neighbouring saves always differ. The
        // loop has no end; only the kill stops it.
        for (int i = 0; ; i++)
            await files.SaveUserData(new string((char)('a' + i % 26), TextLength));
    }

    /// <summary>
    /// Starts the running test program again with only Save_for_ever selected, and hands it the
    /// folder through the environment.
    /// </summary>
    private Process StartWriter()
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        // When the tests run under dotnet, the process path is that host, which needs the test
        // assembly as its first argument.
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
            start.ArgumentList.Add(typeof(SaveFileTests).Assembly.Location);
        foreach (string argument in (string[])["-explicit", "only", "-method", $"{typeof(SaveFileTests).FullName}.{nameof(Save_for_ever)}"])
            start.ArgumentList.Add(argument);
        start.Environment[FolderVariable] = _folder;
        start.Environment["TMPDIR"] = _folder; // What a killed process leaves behind goes with the folder.
        return Process.Start(start)!;
    }

    [Theory]
    [InlineData("compressedData", 200)]
    [InlineData("json", 20)]
    public void The_save_of_an_earlier_edition_is_found_in_its_file(string property, int length)
    {
        // The lengths take both branches for the length in CreateSharedObject: 200 needs two bytes
        // and 20 needs one.
        string save = new('s', length);
        byte[] file = CreateSharedObject(("json", "{}"), (property, save));

        // "compressedData" is taken wherever it stands, of two equal names the first.
        Assert.Equal(property == "json" ? "{}" : save, SharedObjectReader.ReadSave(file));
    }

    [Fact]
    public void A_foreign_or_cut_file_is_refused()
    {
        byte[] file = CreateSharedObject(("compressedData", new string('s', 200)));

        // Every cut is tried except the loss of the last byte alone, since that byte only follows
        // the value and the save would still be complete.
        for (int length = 0; length < file.Length - 1; length++)
        {
            var refusal = Record.Exception(() => SharedObjectReader.ReadSave(file.AsSpan(0, length)));
            // Record.Exception returns null when nothing is thrown, which fails here too, so a cut
            // file that is read without complaint is caught.
            Assert.True(refusal is InvalidDataException or EndOfStreamException, $"{length} bytes: {refusal}");
        }
    }

    private static byte[] CreateSharedObject(params (string Name, string Value)[] properties)
    {
        var file = new MemoryStream();
        file.Write([0, 0xBF, 0, 0, 0, 0, .. "TCSO"u8, 0, 4, 0, 0, 0, 0, 0, 7, .. "account"u8, 0, 0, 0, 3]);
        foreach ((string name, string value) in properties)
        {
            // The length is doubled and its lowest bit set. 20 gives 41, which fits in one byte;
            // 200 gives 401, split into 3 with the high bit set, 0x83, and the lower seven bits,
            // 0x11. Two bytes reach up to 8191 characters and the single byte of a name up to 63.
            // Characters are counted but UTF-8 bytes written, so names and values must be ASCII.
            int header = value.Length << 1 | 1;
            file.Write([(byte)(name.Length << 1 | 1), .. Encoding.UTF8.GetBytes(name), 6]);
            file.Write(header < 0x80 ? [(byte)header] : [(byte)(header >> 7 | 0x80), (byte)(header & 0x7F)]);
            file.Write([.. Encoding.UTF8.GetBytes(value), 0]);
        }
        return file.ToArray();
    }
}
