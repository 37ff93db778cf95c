namespace Client.DevConsole;

/// <summary>Where developers type commands. Nobody can yet.</summary>
public static class GameConsole
{
    public static void RegisterCommand(string command, Action callback, string helpText) { }
}
