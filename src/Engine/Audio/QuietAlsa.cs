using System.Runtime.InteropServices;

namespace Engine.Audio;

/// <summary>Linux' sound library writes pages of complaints to the terminal when there is no device. We say it in one line.</summary>
internal static unsafe class QuietAlsa
{
    public static void Apply()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library))
            return;
        if (!NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            return;
        ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    /// <summary>Gets the place and the text of a complaint, and looks at neither.</summary>
    [UnmanagedCallersOnly]
    private static void Ignore() { }
}
