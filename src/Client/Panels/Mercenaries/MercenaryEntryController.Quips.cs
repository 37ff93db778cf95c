/*
 * Lets a mercenary speak when the update flags ask for it. ShowQuipFor picks the words, ShowQuip
 * opens the row's balloon or, on phones, raises an event instead, and UpdateQuip counts _quipTime
 * down until HideQuip closes the balloon.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Machine;

namespace Client.Panels;

/// <summary>Mercenaries have something to say about everything.</summary>
public sealed partial class MercenaryEntryController
{
    public const float QUIP_DISPLAY_SECONDS = 3;

    private float _quipTime;

    public SceneObject dialogueBalloon = null!;
    public Label dialogueBalloonText = null!;

    private void ShowQuipFor(int flags)
    {
        // One quip at most per call: being new wins over starting a quest, and that over being
        // revived.
        if ((flags & MercenaryUpdates.SHOW_NEWBIE_QUIP) != 0)
            ShowQuip(Mercenaries.GetRandomCreationQuip());
        else if ((flags & MercenaryUpdates.SHOW_QUEST_START_QUIP) != 0)
            ShowQuip(Mercenaries.GetRandomStartQuip());
        else if ((flags & MercenaryUpdates.SHOW_REVIVE_QUIP) != 0)
            ShowQuip(Mercenaries.GetRandomReviveQuip());
    }

    private void ShowQuip(string quip)
    {
        if (Platform.IsMobileDisplay())
        {
            MercenaryPanelEvents.ShowMercenaryQuip(quip, dialogueBalloon.Position);
            return;
        }
        TextFuncs.SetText(dialogueBalloonText, quip);
        dialogueBalloon.Active = true;
        // A quip that arrives while another is open replaces its text and starts the 3 seconds
        // afresh.
        _quipTime = QUIP_DISPLAY_SECONDS;
    }

    private void UpdateQuip(float deltaTime)
    {
        if (_quipTime <= 0)
            return;
        _quipTime -= deltaTime;
        if (_quipTime <= 0)
            HideQuip();
    }

    private void HideQuip()
    {
        // Stops the countdown too when the balloon is closed early, as for a newcomer in the slot.
        _quipTime = 0;
        dialogueBalloon.Active = false;
    }
}
