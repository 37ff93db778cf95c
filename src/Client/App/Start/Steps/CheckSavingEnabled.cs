/*
 * Holds the start back while a popup is open, then warns web players whose browser won't keep a
 * save.
 */
using Client.Popups;
using Logic.Machine;
using Logic.Texts;

namespace Client.App;

/// <summary>A browser may refuse to keep anything.</summary>
sealed class CheckSavingEnabled : StartupProcedure
{
    public override void Update()
    {
        if (Popup.GetNumOpenPopups() > 0)
            return;
        // The step is done before the message opens, so it doesn't wait for the player to close
        // it.
        finished = true;
        if (Platform.IsWeb() && !Platform.IsSavingEnabled())
            Popup.ShowMessage(YTexts.your_cookies_are_disabled);
    }
}
