namespace TallowmereSdk;

/// <summary>A text that only its owner can read. When the disk refuses, the secret lasts for this run only.</summary>
internal sealed class SecretFile(string path, Action<string> log)
{
    public string? Read()
    {
        string? text = null;
        Try(() => text = File.Exists(path) ? File.ReadAllText(path) : null);
        return text;
    }

    public void Write(string text) => Try(() =>
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);

        // Created anew, because the mode of a file that is there already would stay as it is.
        string draft = path + ".new";
        File.Delete(draft);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var writer = new StreamWriter(draft, options))
            writer.Write(text);
        File.Move(draft, path, overwrite: true);
    });

    public void Delete() => Try(() => File.Delete(path));

    private void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            log($"[Tallowmere] The account's token can't be kept: {failure.Message}");
        }
    }
}
