namespace Client.DevConsole;

/// <summary>The commands of the developer console. So far there are none.</summary>
public static class Commands
{
    public static void Init() { }
}
