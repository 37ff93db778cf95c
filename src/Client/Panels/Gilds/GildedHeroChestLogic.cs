/*
 * Runs one chest: it shows a closed chest until its button is clicked, then plays the opening,
 * tells its owner and sounds the hero. GildedHeroChestTemplate.Build fills the fields, after which
 * the owner calls Setup and SetCallback.
 */
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;

namespace Client.Panels;

/// <summary>A chest that a gilded hero comes out of.</summary>
public sealed class GildedHeroChestLogic : Component
{
    public const string Idle = "chest_idle", Open = "OpenChest";

    /// <summary>
    /// The hero's sound waits 0.15 because the hero starts to grow at 0.12 in the opening clip.
    /// </summary>
    private const float LatestStart = 0.75f, HeroSoundDelay = 0.15f;

    private uint _heroId;
    private Tweens _tweens = null!;
    private Action? _callback;

    public Label _description = null!;
    public Image _avatar = null!;
    public ButtonView button = null!;

    public bool IsOpen { get; private set; }

    /// <summary>
    /// The tweens belong to the popup and are shared by its chests. heroId must have HeroData, as
    /// its name is read straight away.
    /// </summary>
    public void Setup(uint heroId, Tweens tweens)
    {
        (_heroId, _tweens) = (heroId, tweens);
        TextFuncs.SetText(_description, StringFuncs.Localize(StaticData.GetData<HeroData>(_heroId)!.name));
        _avatar.Picture = Sprites.GetHero(_heroId, isGolden: true, isOrange: false).At(GildedHeroChestTemplate.HeroSize);
        // Several chests don't move in step.
        Object.Require<Animator>().Play(Idle, Rnd.ToFloat(LatestStart));
    }

    /// <summary>Runs when the chest is first opened.</summary>
    public void SetCallback(Action callback) => _callback = callback;

    protected override void OnStarted() => button.SetClickSound(0).SetCallback(OpenChest);

    private void OpenChest()
    {
        IsOpen = true;
        Object.Require<Animator>().SetTrigger(Open);
        // The field is emptied before the call, so further clicks find null and the owner counts
        // this chest once. IsOpen is already true by then, which lets the owner pass over this
        // chest when it looks for the next.
        var callback = _callback;
        _callback = null;
        callback?.Invoke();
        AudioEvents.PlaySFX(SoundIds.Click);
        _tweens.AddDelayedCall(() => AudioEvents.PlaySFX(SoundIds.GildedHero), HeroSoundDelay, 0);
    }
}
