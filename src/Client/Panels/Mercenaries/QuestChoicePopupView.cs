/*
 * Lets the player pick one quest for a mercenary and start it, or pay rubies to reroll the choice.
 * Setup stores the mercenary, wires the buttons and calls ShowQuests, which fetches the quests and
 * fits the row of quest buttons to them. A click on a quest goes to SetQuest, which records the
 * position and reveals the confirm button, and OnConfirm starts that quest and closes the popup.
 * Setup has to run before a reroll event arrives, because ShowQuests hands the stored mercenary to
 * each button.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Sends a mercenary on one of the quests on offer.</summary>
public sealed class QuestChoicePopupView : Component
{
    /// <summary>
    /// A position in _quests, not an id. It counts only while the confirm button is showing.
    /// </summary>
    private int _selectedQuestKey;
    private MercenaryModel _merc = null!;
    private List<MercenaryQuestModel> _quests = [];
    private readonly List<QuestButtonController> _buttons = [];

    public Label title = null!;
    public ButtonView confirmButton = null!;
    public SceneObject questButtonHolder = null!;
    public Func<QuestButtonController> questButtonPrefab = QuestButtonTemplate.Build;
    public ButtonView rerollButton = null!;
    public Label rerollButtonCost = null!;

    public void Setup(MercenaryModel mercenary)
    {
        _merc = mercenary;
        TextFuncs.SetText(title, CTexts.choose_one_quest_to_do_and_get_rewards_for_completing_it);
        confirmButton.SetText(OTexts.okay).SetCallback(OnConfirm);
        rerollButton.SetText(RTexts.reroll).SetCallback(OnRerollClicked);
        RubyPriceLook.Follow(rerollButton, RubyItemIds.REROLL_QUESTS_FOR_MERCENARY);
        rerollButtonCost.Text = Controllers.mercenaryController.GetRerollQuestsCost().ToString();
        ShowQuests();
    }

    protected override void OnStarted() => MercenaryEvents.MercenaryQuestsRerolled += ShowQuests;
    protected override void OnDestroyed() => MercenaryEvents.MercenaryQuestsRerolled -= ShowQuests;

    /// <summary>The number of quests may change while the popup is open: a season begins or ends.</summary>
    private void ShowQuests()
    {
        // Hidden until a new pick, so a position chosen from the previous list can't be confirmed
        // against this one.
        confirmButton.Object.Active = false;
        _quests = Controllers.mercenaryController.GetAvailableQuests();
        // Buttons are added but not removed. Going from 4 quests to 3 hides the fourth button, and
        // going back to 4 shows it again without building another.
        while (_buttons.Count < _quests.Count)
            AddButton(_buttons.Count);
        for (int i = 0; i < _buttons.Count; i++)
        {
            _buttons[i].Object.Active = i < _quests.Count;
            if (i < _quests.Count)
                _buttons[i].SetQuestData(_merc, _quests[i], _quests[i].rewardType == MercenaryController.REWARD_TYPE_YULBRIGHT);
        }
    }

    private void AddButton(int position)
    {
        var button = questButtonPrefab();
        questButtonHolder.Children.Add(button.Object);
        // Each handler keeps its own position, which stays right because buttons are only appended
        // and quests fill them in the same order.
        button.Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => SetQuest(position));
        _buttons.Add(button);
    }

    private void SetQuest(int position)
    {
        AudioEvents.PlaySFX(SoundIds.Click);
        confirmButton.Object.Active = true;
        _selectedQuestKey = position;
        for (int i = 0; i < _buttons.Count; i++)
        {
            if (i == position)
                _buttons[i].Select();
            else
                _buttons[i].Deselect();
        }
    }

    private void OnConfirm()
    {
        Controllers.mercenaryController.StartQuest(_merc, _quests[_selectedQuestKey]);
        Popup.ClosePopup(this);
    }

    /// <summary>
    /// Nothing is refreshed here: the new quests show once MercenaryQuestsRerolled calls
    /// ShowQuests.
    /// </summary>
    private static void OnRerollClicked() => Popup.ShowRubyItemPurchaseConfirmation(
        RubyItemIds.REROLL_QUESTS_FOR_MERCENARY, null, RTexts.reroll, showCurrentRubyBalance: true, completePurchaseFromPopup: true);
}
