/*
 * Shows one hero as a single line and keeps it current through events and a flag. SetId picks the
 * hero and draws at once; later level events merely set _updateDisplay, and the next OnUpdate
 * redraws, so several events in one frame cost one redraw. Until SetId has run, _hero is null,
 * nothing is redrawn and clicks are ignored.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;
using Logic.Texts;

namespace Client.Panels;

/// <summary>A hero in a single line that stands outside of the list of heroes.</summary>
public sealed class MinimizedHeroEntryController : Component
{
    private HeroModel? _hero;
    private bool _updateDisplay;

    public Label nameText = null!;
    public Label epicNameText = null!;
    public Label levelText = null!;
    public Image background = null!;
    public Image backgroundGilded = null!;
    public Image portrait = null!;
    public SceneObject maximizeButton = null!;

    public void SetId(uint id)
    {
        _hero = Controllers.heroesController.GetHero(id);
        UpdateDisplay(_hero);
    }

    protected override void OnStarted()
    {
        HeroEvents.HeroEpicLevelChanged += OnHeroChanged;
        HeroEvents.HeroLeveledUp += OnHeroChanged;
        maximizeButton.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => Maximize());
    }

    protected override void OnUpdate()
    {
        if (_updateDisplay && _hero != null)
            UpdateDisplay(_hero);
        maximizeButton.Active = HeroEntryController.IsFoldingKeyDown;
    }

    protected override void OnDestroyed()
    {
        // The events are static and outlive this component: handlers left behind would keep it in
        // memory and go on being called.
        HeroEvents.HeroEpicLevelChanged -= OnHeroChanged;
        HeroEvents.HeroLeveledUp -= OnHeroChanged;
    }

    private void UpdateDisplay(HeroModel hero)
    {
        _updateDisplay = false;
        bool isGilded = hero.epicLevel > 0;
        string name = Controllers.heroesController.GetHeroName(hero);
        TextFuncs.SetText(nameText, name);
        TextFuncs.SetText(epicNameText, name);
        // Both labels hold the same name; an epicLevel of 0 shows the plain pair, 1 or more the
        // gilded pair.
        epicNameText.Enabled = backgroundGilded.Enabled = isGilded;
        nameText.Enabled = background.Enabled = !isGilded;
        TextFuncs.SetText(levelText, LTexts.LVL_ + hero.level.ToString());
        UIFuncs.SetSprite(portrait, Sprites.GetCurrentHeroPortrait(hero));
    }

    private void Maximize()
    {
        if (_hero != null)
            Controllers.heroesController.MaximizeHero(_hero);
    }

    /// <summary>
    /// The |= keeps a pending redraw when another hero's event follows. With no hero set, the
    /// comparison with null is false.
    /// </summary>
    private void OnHeroChanged(HeroModel hero, long before, long after) => _updateDisplay |= hero.id == _hero?.id;
}
