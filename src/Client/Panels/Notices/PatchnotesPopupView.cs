/*
 * Fills the scroll list with the patch notes, one label for each block, and then records the
 * running version as seen.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Panels;

public sealed class PatchnotesPopupView : Component
{
    public SceneObject ScrollContent = null!;
    public Func<Label> PatchNotesPrefab = null!;

    /// <summary>
    /// Needs ScrollContent and PatchNotesPrefab to be set beforehand. Opening the popup counts as
    /// having read the notes.
    /// </summary>
    protected override void OnCreated()
    {
        foreach (string block in PatchNotes.GetPatchNotes())
        {
            var text = PatchNotesPrefab();
            TextFuncs.SetText(text, Paint(block));
            ScrollContent.Children.Add(text.Object);
        }
        Controllers.userDataController.SetLastPatchNotesNumberSeen(Platform.GetVersion());
    }

    /// <summary>The notes name their colours for white paper.</summary>
    private static string Paint(string block) => block
        .Replace("#0066ff", "#FFD768")
        .Replace("<red>", "<color=#FFBDBD>").Replace("</red>", "</color>")
        .Replace("<blue>", "<color=#8FC1FF>").Replace("</blue>", "</color>");
}
