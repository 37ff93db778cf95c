namespace TallowmereSdk;

/// <summary>What the SDK needs of the program that it runs in.</summary>
public class TallowmereHost
{
    public required IPreferences Preferences { get; init; }

    /// <summary>The file for the token of the signed-in account. Only its owner can read it.</summary>
    public required string TokenPath { get; init; }

    public DeviceFacts Device { get; init; } = new();
    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Action<string> Log { get; init; } = Console.Error.WriteLine;

    /// <summary>Makes a picture of the host's own kind from a PNG, JPEG or WebP file. Runs in the background.</summary>
    public Func<byte[], object> DecodeImage { get; init; } = file => file;
}
