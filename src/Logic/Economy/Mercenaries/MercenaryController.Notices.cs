using Logic.Core;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>Tells the player when a quest is over, well or badly.</summary>
public sealed partial class MercenaryController
{
    /// <summary>Up to when everything has been told.</summary>
    private long _prevTimestamp;

    /// <summary>Marks whoever is back or dead, for the panel to show it.</summary>
    /// <returns>Whether the player has not seen one of the marks.</returns>
    public bool CheckUpdate()
    {
        bool isAnyUnseen = false;
        foreach (var mercenary in _model.mercenaries.Values)
        {
            bool needsPlayer = HasFinishedQuest(mercenary) || IsDead(mercenary);
            if (needsPlayer && !mercenary.hasUpdate)
                mercenary.updateChecked = false;
            mercenary.hasUpdate = needsPlayer;
            isAnyUnseen |= needsPlayer && !mercenary.updateChecked;
        }
        return isAnyUnseen;
    }

    public void MarkUpdatesAsChecked()
    {
        foreach (var mercenary in _model.mercenaries.Values)
            mercenary.updateChecked = true;
    }

    /// <summary>Announces what has happened since the last frame. Phones schedule their notices instead.</summary>
    public void ShowMercenaryNotifications()
    {
        if (!CanAccessMercenaries())
            return;
        long now = ServerTimeKeeper.instance.unmodifiedTimestamp;
        foreach (var mercenary in _model.mercenaries.Values)
        {
            if (!IsInMiddleOfQuest(mercenary))
                continue;
            if (IsNews(GetDeathMoment(mercenary), now))
                Notify(MTexts.merc_down, MiscTexts.s_has_died, mercenary);
            else if (IsNews(mercenary.lastQuestStartTime + mercenary.lastQuestDuration * 1000, now))
                Notify(QTexts.quest_finished, MiscTexts.s_has_completed_their_quest, mercenary);
        }
        _prevTimestamp = now;
    }

    private bool IsNews(long? moment, long now) => _prevTimestamp < moment && moment <= now;

    private static void Notify(GameText title, GameText message, MercenaryModel mercenary) =>
        Platform.ShowNotification(title, message.Localize(StringFuncs.Localize(mercenary.name ?? "")));
}
