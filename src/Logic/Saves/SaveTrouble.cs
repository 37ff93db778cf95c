using Logic.Core;
using Logic.Texts;

namespace Logic.Saves;

/// <summary>What the player must know about the save at once. The client shows it above everything else.</summary>
public static class SaveTrouble
{
    static SaveTrouble() => FreshProcess.OnReset(() => Told = null);

    public static event Action<string>? Told;

    /// <param name="text">In the player's language.</param>
    public static void Tell(string text)
    {
        Log.WriteError(text);
        Told?.Invoke(text);
    }

    /// <summary>The save can't be used, and its file stays.</summary>
    internal static void TellUntouched(GameText reason) => Tell($"{reason} {ITexts.it_stays_as_it_is_and_nothing_is_saved}");
}
