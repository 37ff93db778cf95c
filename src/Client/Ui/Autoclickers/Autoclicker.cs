/*
 * Keeps one helper figure's pictures, count and movement in step with its skin, its target and the
 * player's settings. AutoclickerTemplate fills the widget fields, AutoclickerAssets hands figures
 * out of a cache with a skin set, and Stow gives them back. Changes of look mostly just raise
 * _update, and the next OnUpdate applies them together in UpdateAnimationPlayback. The marks, the
 * lock and the remove callback belong to one use of the figure, so Forget clears them on stowing.
 */
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Ui;

/// <summary>
/// A little helper that stands on whatever it clicks for the player. Those of an <see cref="AutoclickTarget"/> come from
/// <see cref="AutoclickerAssets"/>; the shop shows others.
/// </summary>
public sealed class Autoclicker : Component
{
    /// <summary>
    /// White leaves the colours of the pictures as they are; only the opacity drops, to 35 %.
    /// </summary>
    public static readonly SKColorF TRANSPARENT_COLOR = new(1, 1, 1, 0.35f);

    private Action? _removeCallback;
    private uint _skinId = AutoclickerSkinIds.DEFAULT_AUTOZARARID_ID;
    private bool _playAnimation = true;
    private bool _isShopItem;
    private bool _locked;
    private bool _isClickingHero;
    private bool _isClickingMonster;
    /// <summary>
    /// Raised by whatever may change clip or opacity, so several changes within one frame cost a
    /// single refresh.
    /// </summary>
    private bool _update;

    public CloseButtonController _closeButtonController = null!;
    public Animator _animator = null!;
    public Label _stacksText = null!;
    public Image _arm = null!;
    public Image _image = null!;
    public Image _blink = null!;

    /// <summary>The width for which pictures are rendered.</summary>
    public required float pictureWidth;

    public void SetSkin(uint skinId)
    {
        _skinId = skinId;
        UpdateSkin();
    }

    public void MarkAsTargetingHero() => _isClickingHero = _update = true;
    /// <summary>
    /// Asks for no refresh, unlike the hero mark, because this one alters nothing that is drawn;
    /// OnAllRemoved alone reads it.
    /// </summary>
    public void MarkAsTargetingMonster() => _isClickingMonster = true;

    /// <summary>In the shop an autoclicker moves whatever the settings say.</summary>
    public void MarkAsShopItem() => _isShopItem = _update = true;

    public void PlayAnimation() => SetPlaying(true);
    public void StopAnimation() => SetPlaying(false);

    /// <summary>Lets the autoclicker keep its skin when the player chooses another one.</summary>
    public void Lock() => _locked = true;
    public void Unlock() => _locked = false;

    public void ShowRemoveButton() => _closeButtonController.Object.Active = true;
    public void HideRemoveButton() => _closeButtonController.Object.Active = false;
    public void SetRemoveCallback(Action? callback) => _removeCallback = callback;

    /// <summary>
    /// A single helper shows no number: 1 writes "x1" but hides it, 2 shows "x2".
    /// </summary>
    public void SetAmount(long amount)
    {
        _stacksText.Text = "x" + amount;
        _stacksText.Enabled = amount > 1;
    }

    public void Stow()
    {
        // Comes before the return to the cache, so that the next user does not inherit the old
        // owner's callback and marks.
        Forget();
        AutoclickerAssets.Stow(this);
    }

    protected override void OnCreated() => _stacksText.Enabled = false;

    protected override void OnStarted()
    {
        // The field is read at the click, so one listener serves whichever callback is set at that
        // time.
        _closeButtonController.AddListener(UIEventType.LeftClick, _ => _removeCallback?.Invoke());
        AutoclickerEvents.ChangeSkin += OnChangeSkin;
        AutoclickerEvents.AllAutoZararidsRemoved += OnAllRemoved;
        UserDataEvents.AnimatedAutoclickersToggled += QueueUpdate;
        UserDataEvents.TransparentAutoclickersToggled += QueueUpdate;
        UserDataEvents.GameLogicModeChanged += QueueUpdate;
        UpdateSkin();
        UpdateAnimationPlayback();
    }

    protected override void OnEnabled() => _update = true;

    protected override void OnUpdate()
    {
        if (_update)
            UpdateAnimationPlayback();
    }

    protected override void OnDestroyed()
    {
        // The events belong to no single figure and would keep calling a destroyed one, so each +=
        // in OnStarted needs its -= here.
        AutoclickerEvents.ChangeSkin -= OnChangeSkin;
        AutoclickerEvents.AllAutoZararidsRemoved -= OnAllRemoved;
        UserDataEvents.AnimatedAutoclickersToggled -= QueueUpdate;
        UserDataEvents.TransparentAutoclickersToggled -= QueueUpdate;
        UserDataEvents.GameLogicModeChanged -= QueueUpdate;
    }

    private void UpdateSkin()
    {
        // An id without a look gives null here, and then all three pictures are emptied.
        var skin = AutoclickerAssets.GetRuntimeAnimController(_skinId);
        (_arm.Picture, _image.Picture, _blink.Picture) = (skin?.Arm.At(pictureWidth), skin?.Body.At(pictureWidth), skin?.Blink.At(pictureWidth));
        _update = true;
    }

    private void UpdateAnimationPlayback()
    {
        _update = false;
        var settings = Controllers.settingsController;
        // A shop item ignores the setting, but StopAnimation still halts it.
        bool isPlaying = _playAnimation && (_isShopItem || settings.AreAnimatedAutoclickersEnabled());
        bool isTransparent = _isClickingHero && settings.IsTransparentAutoclickersEnabled();
        _arm.Color = _image.Color = _blink.Color = isTransparent ? TRANSPARENT_COLOR : SKColors.White;
        _animator.Play(isPlaying ? AutoclickerTemplate.Playing : AutoclickerTemplate.Stopped);
    }

    private void SetPlaying(bool isPlaying)
    {
        // With |= a refresh that is already waiting survives a call that changes nothing.
        _update |= _playAnimation != isPlaying;
        _playAnimation = isPlaying;
    }

    private void OnChangeSkin(uint skinId)
    {
        if (!_locked)
            SetSkin(skinId);
    }

    private void OnAllRemoved()
    {
        // What the shop shows works for nobody, and what is stowed does so no longer.
        if (_isShopItem || !Object.Active)
            return;
        // The autoclicker that the skill brought stays as long as the skill.
        if (_isClickingMonster && Controllers.skillsController.IsSkillActive(SkillsController.CLICKSTORM_SKILL))
            return;
        // Must run before Stow, which drops the callback through Forget.
        _removeCallback?.Invoke();
        Stow();
    }

    /// <summary>
    /// The argument is not needed, as the refresh reads the settings afresh.
    /// </summary>
    private void QueueUpdate(bool isOn) => _update = true;

    private void Forget()
    {
        _isClickingHero = _isClickingMonster = _isShopItem = _locked = false;
        _removeCallback = null;
    }
}
