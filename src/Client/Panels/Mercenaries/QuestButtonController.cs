/*
 * Shows an offered quest with its reward, its time and a mark if it is seasonal. SetQuestData
 * fills the widgets that QuestButtonTemplate has put into the fields, and Select and Deselect
 * switch the dimming overlay. Which quest is chosen isn't stored here.
 */
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>A quest on offer.</summary>
public sealed class QuestButtonController : Component
{
    public QuestRewardIconController icon = null!;
    public Label message = null!;
    public Label specialMessage = null!;

    /// <summary>Dims the quest while another one is chosen.</summary>
    public SceneObject overlay = null!;
    public Image background = null!;
    public Picture normalBG = null!;
    public Picture specialBG = null!;

    public void SetQuestData(MercenaryModel mercenary, MercenaryQuestModel quest, bool isSeasonalQuest)
    {
        string reward = Controllers.mercenaryController.GetRewardDescriptionText(mercenary, quest.rewardType, quest.rewardQty);
        // The quest carries only the id of its duration, which must have an entry in
        // questDurations.
        string time = TimeFormatter.FormatTimeSimple(MercenaryController.questDurations[quest.durationId].duration, 60, 60, 24, false);
        TextFuncs.SetText(message, $"{RTexts.reward_s.Localize(reward)}\n{TTexts.time_s.Localize(time)}");
        TextFuncs.SetText(specialMessage, isSeasonalQuest ? STexts.seasonal_quest : "");
        // Set for both cases, so a button that is filled again keeps nothing of an earlier
        // seasonal quest.
        specialMessage.Object.Active = isSeasonalQuest;
        icon.SetRewardIcon(quest.rewardType);
        background.Picture = isSeasonalQuest ? specialBG : normalBG;
        // Starts undimmed, so that no quest looks passed over before a choice is made.
        Select();
    }

    public void Select() => overlay.Active = false;
    public void Deselect() => overlay.Active = true;

    protected override void OnCreated() => UIFuncs.ShowFingerCursorOnMouseOver(this);
}
