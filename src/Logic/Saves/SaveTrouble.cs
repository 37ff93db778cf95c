using Logic.Core;

namespace Logic.Saves;

/// <summary>What the player must know about the save at once. The client shows it above everything else.</summary>
public static class SaveTrouble
{
    public const string NotSavedOnLeaving = "Your game could not be saved, so the window stays open. Close it again to leave without saving.";
    internal const string Damaged = "Your save was damaged, so the game goes on with a copy of it. The copy may lack the last hour. The damaged file is kept as %s.";
    internal const string Missing = "Your save was missing, so the game goes on with a copy of it. The copy may lack the last hour.";
    internal const string Unreadable = "Your save can't be read. " + Untouched;
    internal const string TooNew = "Update the game to load your save. " + Untouched;
    internal const string Unplayable = "This version of the game can't play your save. " + Untouched;
    internal const string NotWritten = "Your game could not be saved: %s";
    internal const string ExportNotWritten = "The save is in the clipboard, but its file could not be written: %s";
    private const string Untouched = "It stays as it is, and nothing is saved until you import another save or start over.";

    static SaveTrouble() => FreshProcess.OnReset(() => Told = null);

    /// <summary>Hands on the message in the player's language.</summary>
    public static event Action<string>? Told;

    public static void Tell(string message, params ReadOnlySpan<object?> values)
    {
        string text = StringFuncs.Localize(message, values);
        Log.WriteError(text);
        Told?.Invoke(text);
    }
}
