using Logic.Core;

namespace Client.Ui;

/// <summary>Whether the play field tells the player something that a popup would cover.</summary>
public static class FieldMessages
{
    static FieldMessages() => FreshProcess.OnReset(() => AreShown = false);

    public static bool AreShown { get; set; }
}
