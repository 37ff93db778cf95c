using Client.Popups;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>All presents that wait, opened with one click.</summary>
public sealed class YulbrightPresentPopupView : Component
{
    /// <summary>How long the light shoots out of the present before the gifts lie there.</summary>
    internal const float OpeningSeconds = 0.51f;

    private int _rewardIndex;

    public Tweens _tweens = null!;
    public Label header = null!;
    public Label message = null!;
    public Animator beamEffect = null!;
    public SceneObject unopenedPresent = null!;

    /// <summary>One for each kind of gift.</summary>
    public YulbrightPresentReward[] presents = [];

    protected override void OnCreated()
    {
        TextFuncs.SetText(header, CTexts.click_to_open_your_yulbright_presents);
        TextFuncs.SetText(message, CTexts.click_to_open_excl);
        foreach (var present in presents)
            present.Object.Active = false;
        unopenedPresent.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => OnPresentClicked());
        UIFuncs.ShowFingerCursorOnMouseOver(unopenedPresent);
    }

    private void OnPresentClicked()
    {
        unopenedPresent.Active = false;
        message.Enabled = false; // Its room stays, or the popup would jump under the light.
        beamEffect.SetTrigger(ChestClips.PlayBeam);
        AudioEvents.PlaySFX(SoundIds.Click);
        _tweens.AddDelayedCall(() => AudioEvents.PlaySFX(SoundIds.GildedHero), 0.1f, 0);
        _tweens.AddDelayedCall(OpenPresent, OpeningSeconds, 0);
    }

    /// <summary>The player has everything before anything is shown.</summary>
    private void OpenPresent()
    {
        var gifts = Controllers.christmasGiftController;
        uint count = gifts.GetNumUnopenedYulbrightGifts();
        var rewards = gifts.OpenYulbrightPresents(count);
        gifts.GiveYulbrightRewards(rewards);
        SaveManager.Save(false);

        // For many gifts the popup grows, but for a few it must not jump together.
        (Object.Box.MinWidth, Object.Box.MinHeight) = (Object.Box.Width, Object.Box.Height);
        message.Object.Active = false;
        foreach (var (gift, amount) in rewards)
            ShowReward(gift, amount);
        TextFuncs.SetText(header, MiscTexts.s_yulbright_presents_opened.Localize(count));
        Popup.ShowCloseButton(this);
    }

    private void ShowReward(string gift, uint amount)
    {
        if (_rewardIndex == presents.Length)
            return;
        var slot = presents[_rewardIndex++];
        slot.Object.Active = true;
        slot.SetGift(gift, amount);
    }
}
