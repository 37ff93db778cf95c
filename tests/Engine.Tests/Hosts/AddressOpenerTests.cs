/*
 * Checks which addresses AddressOpener hands to the system and in what form. On Linux the
 * constructor puts a script named xdg-open at the front of PATH, which writes down its arguments
 * for the test to read. PATH belongs to the whole process, so Dispose restores it before deleting
 * the folder.
 */
using Engine.Hosts;

namespace Engine.Tests.Hosts;

public sealed class AddressOpenerTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly string? _path = Environment.GetEnvironmentVariable("PATH");

    public AddressOpenerTests()
    {
        if (!OperatingSystem.IsLinux())
            return;
        string program = Path.Combine(_folder, "xdg-open");
        // Writes the number of arguments and then each one, with a bar after each. The file gets
        // its final name when complete, so the waiting test cannot read half of it.
        File.WriteAllText(program, $"#!/bin/sh\nprintf '%s|' \"$#\" \"$@\" > {_folder}/part && mv {_folder}/part {_folder}/opened\n");
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        Environment.SetEnvironmentVariable("PATH", $"{_folder}:{_path}");
    }

    [Theory]
    [InlineData("https://example.com/a?b=1&c=$(reboot);d", "https://example.com/a?b=1&c=$(reboot);d")]
    [InlineData("mailto:help@example.com?subject=Hello there", "mailto:help@example.com?subject=Hello%20there")]
    [InlineData("FOLDER", "FOLDER")]
    public void Hands_over_one_argument(string address, string expected)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The stand-in program is one for Linux.");
        // The space and the semicolon would split the path if it went through a shell, and the
        // count would no longer be 1.
        string folder = Directory.CreateDirectory(Path.Combine(_folder, "my saves; ls")).FullName;

        Assert.True(AddressOpener.Open(address.Replace("FOLDER", folder)));

        string opened = Path.Combine(_folder, "opened");
        Assert.True(SpinWait.SpinUntil(() => File.Exists(opened), 30_000));
        Assert.Equal($"1|{expected.Replace("FOLDER", folder)}|", File.ReadAllText(opened));
    }

    [Theory]
    [InlineData("/bin/ls")]
    [InlineData("file:///bin/ls")]
    [InlineData("javascript:alert(1)")]
    [InlineData("ls")]
    [InlineData("")]
    public void Refuses_what_could_run_a_program(string address) => Assert.False(AddressOpener.Open(address));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("PATH", _path);
        Directory.Delete(_folder, recursive: true);
    }
}
