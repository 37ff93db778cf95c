/*
 * Runs an AssetCatalogue over a temporary folder of small files, from listing and loading to
 * sharing and dropping. xUnit creates the class anew for each test, so each has its own folder,
 * catalogue and count of reads. Loads may end on another thread; Ended turns a handle's callback
 * into a task that the tests can await.
 */
using Engine.Assets;

namespace Engine.Tests.Assets;

public sealed class AssetCatalogueTests : IDisposable
{
    /// <summary>
    /// Remembers that it was disposed, which shows when the catalogue has dropped it.
    /// </summary>
    private sealed record Note(string Text) : IDisposable
    {
        public bool IsGone { get; private set; }
        public void Dispose() => IsGone = true;
    }

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly AssetCatalogue _catalogue;
    private int _reads;

    public AssetCatalogueTests()
    {
        // The files end in svg and ogg, the patterns below in png and mp3: an address takes its
        // ending from the pattern, whatever the file has. Each file holds its own path, so a test
        // can tell which one was read.
        foreach (string file in new[] { "Tiles/tile02_1.svg", "Tiles/tile01_1.svg", "Audio/music/meadow.ogg" })
        {
            string path = Path.Combine(_folder, file);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, file);
        }
        for (int i = 0; i < 40; i++)
            File.WriteAllText(Path.Combine(_folder, "Tiles", $"many{i:00}.svg"), "");
        _catalogue = new AssetCatalogue(_folder, [new("audio", "Audio", "Assets/Audio/*.mp3"), new("tiles", "Tiles", "Assets/Tiles/*.png")]);
        _catalogue.AddReader((path, bytes) =>
        {
            // Counted with Interlocked, as reads may overlap on several threads.
            Interlocked.Increment(ref _reads);
            return path.Contains("tile02") ? throw new InvalidDataException("broken") : new Note(System.Text.Encoding.UTF8.GetString(bytes));
        });
    }

    [Fact]
    public async Task Lists_and_loads_by_label_and_address()
    {
        Assert.IsType<InvalidOperationException>(_catalogue.Locate("audio").Failure);
        Assert.Equal(43, (await Ended(_catalogue.Initialise())).Result);

        // The star also reaches into the folder "music" beneath Audio.
        Assert.Equal(["Assets/Audio/music/meadow.mp3"], _catalogue.Locate("audio").Result!);
        // 42 tiles and one piece of music; the label given twice adds nothing.
        Assert.Equal(43, _catalogue.Locate("tiles", "audio", "tiles").Result!.Count);
        var tile = await Ended(_catalogue.Load<Note>("Assets/Tiles/tile01_1.png"));
        Assert.Equal("Tiles/tile01_1.svg", tile.Result!.Text);
    }

    [Fact]
    public async Task Ends_also_when_a_load_fails()
    {
        await Ended(_catalogue.Initialise());
        Assert.IsType<InvalidDataException>((await Ended(_catalogue.Load<Note>("Assets/Tiles/tile02_1.png"))).Failure);
        // An unknown address and a type without a reader fail at once, so nothing is awaited here.
        // The broken file above fails only when it is read.
        Assert.IsType<FileNotFoundException>(_catalogue.Load<Note>("Assets/Tiles/none.png").Failure);
        Assert.IsType<FileNotFoundException>(_catalogue.Fetch("Assets/Tiles/none.png").Failure);
        Assert.IsType<NotSupportedException>(_catalogue.Load<string>("Assets/Tiles/tile01_1.png").Failure);

        var missing = new AssetCatalogue(Path.Combine(_folder, "nowhere"), [new("audio", "Audio", "*")]);
        Assert.IsType<DirectoryNotFoundException>((await Ended(missing.Initialise())).Failure);
    }

    [Fact]
    public async Task Shares_what_is_held_and_drops_what_was_given_back_long_ago()
    {
        await Ended(_catalogue.Initialise());
        var first = await Ended(_catalogue.Load<Note>("Assets/Tiles/tile01_1.png"));
        var second = await Ended(_catalogue.Load<Note>("Assets/Tiles/tile01_1.png"));
        Assert.Same(first.Result, second.Result);
        first.Release();
        // A second release of the same handle must not count. Otherwise it would use up the hold
        // of "second", and the note could be dropped while still in use.
        first.Release();
        var early = await Ended(_catalogue.Load<Note>("Assets/Tiles/many00.png"));
        early.Release();
        // The first round finds many00 still kept; the 39 others then push it out, as it was given
        // back longest ago.
        for (int i = 0; i < 40; i++)
            (await Ended(_catalogue.Load<Note>($"Assets/Tiles/many{i:00}.png"))).Release();
        Assert.True(early.Result!.IsGone); // Not later on another thread, where a frame may be drawing it.
        Assert.False(second.Result!.IsGone);

        second.Release();
        // Just given back and not yet pushed out, so the same object returns without another read.
        Assert.Same(second.Result, (await Ended(_catalogue.Load<Note>("Assets/Tiles/tile01_1.png"))).Result);
        _catalogue.Load<Note>("Assets/Tiles/tile01_1.png").Release();
        // One read for tile01_1 and one for each of the 40 others; every repeated load was served
        // from memory.
        Assert.Equal(41, _reads);
    }

    private static Task<AssetHandle<T>> Ended<T>(AssetHandle<T> handle)
    {
        var ended = new TaskCompletionSource<AssetHandle<T>>();
        handle.WhenDone(ended.SetResult);
        // A handle that never ends fails its test after a minute instead of blocking the run.
        return ended.Task.WaitAsync(TimeSpan.FromMinutes(1));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
