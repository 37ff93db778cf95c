/*
 * Writes the state of a mercenary into the widgets of its row. UpdateDisplay calls looks, name and
 * button texts when their flags are set, but status and progress in each frame that has a
 * mercenary. UpdateStatus has to run before UpdateProgress, which reads the _status and
 * _isQuestActive that it and UpdateQuest keep.
 */
using Client.Ui;
using Logic.Core;
using Logic.Economy;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

public sealed partial class MercenaryEntryController
{
    private void UpdateLooks(MercenaryModel merc)
    {
        avatar.Picture = Sprites.GetMercenary(merc).At(MercenaryEntryTemplate.PictureWidth);
        TextFuncs.SetText(rarityText, MercenaryController.rarities[merc.rarity].name);
        TextFuncs.FitWidth(rarityText, Theme.SmallSize, MercenaryEntryTemplate.RarityWidth);
        rarityText.Color = RarityColors.Text(merc.rarity);
    }

    private void UpdateName(MercenaryModel merc)
    {
        TextFuncs.SetText(nameText, merc.name);
        TextFuncs.FitWidth(nameText, Theme.BodySize, MercenaryEntryTemplate.NameWidth);
    }

    private void UpdateButtonTexts()
    {
        questButton.SetText(STexts.start_quest);
        collectButton.SetText(CTexts.collect);
    }

    /// <summary>Death comes with time, not with an event.</summary>
    private void UpdateStatus(MercenaryModel merc)
    {
        // A _status of 0 equals neither constant, so the first call after a change of slot gets
        // past the comparison and draws everything.
        int status = Mercenaries.IsDead(merc) ? IS_DEAD : IS_ALIVE;
        if (status == _status)
            return;
        _status = status;
        bool isDead = status == IS_DEAD;
        avatar.Object.Active = bottomLabelText.Object.Active = !isDead;
        tombstone.Active = reviveButton.Object.Active = buryButton.Object.Active = topLabelText.Object.Active = isDead;
        TextFuncs.SetText(topLabelText, isDead ? FTexts.failed_s.Localize(StringFuncs.Localize(merc.phrase2 ?? "")) : "");
        // The quest button and the reward icon depend on _status, so they are redone once it is
        // set.
        UpdateQuest(merc);
    }

    private void UpdateQuest(MercenaryModel merc)
    {
        _isQuestActive = Mercenaries.IsInMiddleOfQuest(merc);
        // A living mercenary shows either this button or the reward icon; a dead one shows
        // neither.
        questButton.Object.Active = _status == IS_ALIVE && !_isQuestActive;
        TextFuncs.SetText(bottomLabelText, _isQuestActive ? Mercenaries.GetRewardDescriptionText(merc) : "");
        rewardIcon.Object.Active = _status == IS_ALIVE && _isQuestActive;
        rewardIcon.SetRewardIcon(merc.lastQuestRewardType);
    }

    private void UpdateProgress(MercenaryModel merc)
    {
        bool isUnderWay = _isQuestActive && !Mercenaries.HasFinishedQuest(merc) && _status == IS_ALIVE;
        progressBar.Object.Active = isUnderWay;
        if (!isUnderWay)
            return;
        float progress = Mercenaries.GetProgressNumberNormalized(merc);
        progressBar.Value = progress;
        // The cast drops the fraction: at progress 0.75 a duration of 90 leaves 22.5, shown as 22.
        long seconds = (long)((1 - progress) * merc.lastQuestDuration);
        // The text is rewritten only when the whole second changes, while the bar moves in each
        // frame.
        if (seconds == _secondsRemainingInQuest)
            return;
        _secondsRemainingInQuest = seconds;
        TextFuncs.SetText(timerText, TimeFormatter.FormatTime(seconds));
    }
}
