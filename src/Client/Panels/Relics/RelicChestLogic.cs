/*
 * Takes one chest from shut to open. Setup must come before the first click, as it supplies the
 * tweens that Open uses to time the sound and the appearance of the item. Open runs its steps once
 * and tells its owner through the callback.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>A shut chest with a relic in it.</summary>
public sealed class RelicChestLogic : Component
{
    private const float LatestStart = 0.75f;

    private Tweens _tweens = null!;
    private Action? _callback;

    public Animator chestAnimation = null!;
    public Animator beamAnimation = null!;
    public ItemEntryController itemView = null!;

    public bool IsOpen { get; private set; }

    public void Setup(uint itemUid, Tweens tweens)
    {
        _tweens = tweens;
        itemView.SetId((uint)Controllers.itemsController.GetSlotFromItem(itemUid));
        itemView.HideFrame();
        itemView.Object.Active = false;
        // A random starting point up to 0.75 keeps chests side by side from moving in step.
        chestAnimation.Play(ChestClips.Idle, Rnd.ToFloat(0, LatestStart));
    }

    /// <param name="callback">Called once, when the chest is opened.</param>
    public void SetCallback(Action callback) => _callback = callback;

    protected override void OnStarted()
    {
        Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => Open());
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }

    private void Open()
    {
        if (IsOpen)
            return;
        // Set before the callback, in which OpenRelicsPopupView looks for the next shut chest and
        // would otherwise find this one again.
        IsOpen = true;
        chestAnimation.SetTrigger(ChestClips.OpenChest);
        beamAnimation.SetTrigger(ChestClips.PlayBeam);
        _callback?.Invoke();
        _callback = null;
        AudioEvents.PlaySFX(SoundIds.Click);
        _tweens.AddDelayedCall(() => AudioEvents.PlaySFX(SoundIds.Discovery), 0.01f, 0);
        _tweens.AddDelayedCall(() => itemView.Object.Active = true, 0.51f, 0);
    }
}
