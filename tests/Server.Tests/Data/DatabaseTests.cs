/*
 * Tests `Database` on real files in a temporary folder, which is new for each test because xUnit
 * makes an instance per test. Changes go through `WriteAsync`, which queues them for one writer;
 * readers get sessions of their own from `Open`. The tests force an order with gates that hold the
 * writer, or move and replace files beneath an open database. Each database is disposed at the end
 * of its test, before `Dispose` deletes the folder.
 */
using Server.Data;

namespace Server.Tests;

public sealed class DatabaseTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("database-test-").FullName;

    private string DataFile => Path.Combine(_folder, "server.db");

    [Fact]
    public async Task One_change_that_fails_takes_none_of_the_others_with_it()
    {
        using var database = new Database(DataFile);
        await database.WriteAsync(session => session.Run("PRAGMA max_page_count = 200"));
        // The first one holds the writer up, so that all others are committed together.
        using var gate = new ManualResetEventSlim();
        var first = database.WriteAsync(_ => gate.Wait());
        Task[] changes = [.. Enumerable.Range(0, 20).Select(number => database.WriteAsync(session =>
        {
            // The row goes in before either failure, so a failing change has to take back its own
            // row as well.
            session.Execute($"INSERT INTO subscribers (email, subscribed_at) VALUES ({number.ToString()}, 0)");
            if (number == 5)
                throw new FormatException();
            if (number == 10) // There is no room for that.
                session.Execute($"INSERT INTO subscribers (email, subscribed_at) VALUES (zeroblob(10000000), 0)");
        }))];
        gate.Set();
        await first;
        // The empty continuation keeps the two expected failures from being thrown here; the tasks
        // are looked at one by one below.
        await Task.WhenAll(changes).ContinueWith(_ => { });

        Assert.Equal([5, 10], Enumerable.Range(0, 20).Where(number => changes[number].IsFaulted));
        Assert.Contains("full", changes[10].Exception!.InnerException!.Message);
        using var reading = database.Open();
        // 20 changes less the two that failed. A rollback of the whole group would leave fewer.
        Assert.Equal(18, reading.Number($"SELECT count(*) FROM subscribers"));
    }

    [Fact]
    public async Task Nobody_who_reads_waits_for_those_who_write()
    {
        using var database = new Database(DataFile);
        using ManualResetEventSlim isWriting = new(), gate = new();
        // Holds a transaction open with its row not yet committed. The limit on the wait lets the
        // writer go on if the reader should block, so the test fails instead of hanging.
        var change = database.WriteAsync(session =>
        {
            session.Execute($"INSERT INTO subscribers (email, subscribed_at) VALUES ('ada', 0)");
            isWriting.Set();
            gate.Wait(30_000); // Whoever waits for it finds the new row.
        });
        // Without this wait the reader might come before the insert, and its zero would prove
        // nothing.
        Assert.True(isWriting.Wait(30_000));
        using var reading = database.Open();
        Assert.Equal(0, reading.Number($"SELECT count(*) FROM subscribers"));
        gate.Set();
        await change; // Without the journal it would fail: it can't end before the reader.
    }

    [Fact]
    public async Task Nothing_is_confirmed_nor_read_from_another_file_in_the_place_of_its_own()
    {
        // Windows does not let a folder be moved while files in it are open.
        if (OperatingSystem.IsWindows())
            return;
        string folder = Path.Combine(_folder, "data"), file = Path.Combine(folder, "server.db");
        Directory.CreateDirectory(folder);
        using var database = new Database(file);
        // The random address keeps repeated writes from colliding with each other.
        Task Write() => database.WriteAsync(session => session.Execute($"INSERT INTO subscribers (email, subscribed_at) VALUES (randomblob(9), 0)"));
        await Write();
        Directory.Move(folder, folder + ".old");
        // On Unix an open file stays usable after its folder has moved, so the insert alone would
        // succeed; the change must still be refused, since nobody would find it at the path.
        await Assert.ThrowsAsync<IOException>(Write);

        Directory.CreateDirectory(folder);
        new Database(file).Dispose(); // Somebody restored a backup.
        await Assert.ThrowsAsync<IOException>(Write);
        // The one row is that of the first write: reading still goes to the database's own file
        // and not to the new one at its path, and the two refused writes have left nothing.
        using (var reading = database.Open())
            Assert.Equal(1, reading.Number($"SELECT count(*) FROM subscribers"));

        Directory.Delete(folder, recursive: true);
        Directory.Move(folder + ".old", folder);
        // The same object works again as soon as its own file is back; it need not be opened anew.
        await Write();
    }

    [Fact]
    public void No_other_user_reads_the_data()
    {
        if (OperatingSystem.IsWindows())
            return;
        File.WriteAllText(DataFile, "");
        // This is mode 644, which lets everybody read. The file exists beforehand, so the database
        // has to tighten it and not just create new files strictly.
        File.SetUnixFileMode(DataFile, (UnixFileMode)0b110_100_100);
        using var database = new Database(DataFile);
        string[] files = Directory.GetFiles(_folder);
        // The data file and the two that SQLite keeps beside it for its write-ahead log; these
        // hold data too.
        Assert.Equal(3, files.Length);
        foreach (string file in files)
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
    }

    [Fact]
    public void A_file_of_something_else_is_named_and_left_alone()
    {
        // 5000 letters are no SQLite header. The unchanged length shows that the file was not set
        // up as a new database.
        File.WriteAllText(DataFile, new string('x', 5000));
        Assert.Contains(DataFile, Assert.Throws<IOException>(() => new Database(DataFile)).Message);
        Assert.Equal(5000, new FileInfo(DataFile).Length);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
