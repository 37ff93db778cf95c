/*
 * Queues the texts that SaveTrouble tells and shows them one at a time, in order; the close button
 * moves on to the next.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Persistence;

namespace Client.App;

/// <summary>Shows what went wrong with the save, above everything else, until the player has read it.</summary>
public sealed class SaveNotice : Component
{
    internal SceneObject panel = null!;
    internal Label message = null!;
    internal ButtonView closeButton = null!;

    private readonly Queue<string> _waiting = [];

    protected override void OnCreated()
    {
        closeButton.SetCallback(ShowNext);
        SaveTrouble.Told += Add;
    }

    protected override void OnDestroyed() => SaveTrouble.Told -= Add;

    private void Add(string text)
    {
        _waiting.Enqueue(text);
        // While a text is open the new one only waits, so that nothing unread is replaced.
        if (!panel.Active)
            ShowNext();
    }

    private void ShowNext()
    {
        // On an empty queue TryDequeue returns false, which hides the panel.
        panel.Active = _waiting.TryDequeue(out string? text);
        TextFuncs.SetText(message, text ?? "");
    }
}
