/*
 * Leads a controller player through placement as a small state machine whose state is kept in
 * AutoclickerSelector. A left click on the tray starts it through StartSelection, an arrow's
 * callback moves on to targets through Choose, and GoBack or EndSelection lead out again. Both
 * steps enter a state with a filter for what may be selected, dim the rest and then move the
 * selection. OnUpdate polls the controller, and the AutoclickerEvents handlers end the mode once
 * no autoclicker is left to place. The view fields have to be filled before OnStarted, which hides
 * them and sets the callbacks.
 */
using Client.Panels;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using State = Client.Ui.AutoclickerSelector.SelectorState;

namespace Client.Screen;

/// <summary>
/// Places autoclickers with a game controller, which can't drag: first the player chooses the monster, the heroes or the
/// skills, then which of them. Everything else is dimmed and can't be selected meanwhile.
/// </summary>
public sealed class AutoclickerPlacement : Component
{
    private const float DIM_ALPHA = 0.3f;

    private SceneObject? _previousSelection;

    public ButtonView monsterArrow = null!, heroArrow = null!, skillArrow = null!;

    /// <summary>The arrows and the line that tells how to leave.</summary>
    public SceneObject arrowContainer = null!, placementBar = null!;
    public Label leftText = null!, rightText = null!;

    /// <summary>Stands beside an autoclicker that can be taken away.</summary>
    public SceneObject removeGlyph = null!;

    public required AutoclickerButton tray;
    public required MonsterHitController monster;
    public required MainPanelController panel;
    public required SkillBarController skills;

    /// <summary>The parts of the screen that are dimmed.</summary>
    public required SceneObject hud, field;

    public void StartSelection()
    {
        // A second start during placement would store an arrow or a target as the selection to
        // return to.
        if (AutoclickerSelector.isActive)
            return;
        _previousSelection = Stage.Selection.Current;
        TextFuncs.SetText(leftText, PTexts.press);
        TextFuncs.SetText(rightText, TTexts.to_exit_placement_mode);
        placementBar.Active = true;
        ShowArrows(monsterArrow);
    }

    public void EndSelection()
    {
        // The filter of the last step is dropped before the old selection comes back, since that
        // lies outside it.
        AutoclickerSelector.Enter(State.Inactive, null);
        arrowContainer.Active = placementBar.Active = removeGlyph.Active = false;
        Dim(areAllBright: true);
        // OnUpdate also ends the mode when the player leaves controller mode. Then nothing is
        // selected and the stored object is just forgotten.
        if (InputModeManager.IsControllerMode)
            Stage.Selection.Select(_previousSelection);
        _previousSelection = null;
    }

    protected override void OnStarted()
    {
        arrowContainer.Active = placementBar.Active = removeGlyph.Active = false;
        tray.AddListener(UIEventType.LeftClick, _ =>
        {
            if (InputModeManager.IsControllerMode)
                StartSelection();
        });
        monsterArrow.SetCallback(() => Choose(State.MonsterSubSelection, item => item == monster.Object, field));
        heroArrow.SetCallback(() =>
        {
            // The heroes tab has to be open before Choose looks through the panel for its first
            // target.
            panel.ShowPanel((int)TabButtonType.HeroesTab);
            Choose(State.HeroSubSelection, item => item.Get<LevelUpButtonView>() != null && item.Get<AutoclickTarget>() != null, panel.panelHolder);
        });
        skillArrow.SetCallback(() => Choose(State.SkillSubSelection, item => item.Get<AutoclickTarget>() != null && item.GetInParents<SkillBarController>() != null, skills.Object));
        AutoclickerEvents.AutoZararidAddedToHero += OnAddedToHero;
        AutoclickerEvents.AutoZararidAddedToSkill += OnAddedToSkill;
        AutoclickerEvents.AutoZararidAddedToMonster += OnAddedToMonster;
    }

    protected override void OnDestroyed()
    {
        AutoclickerEvents.AutoZararidAddedToHero -= OnAddedToHero;
        AutoclickerEvents.AutoZararidAddedToSkill -= OnAddedToSkill;
        AutoclickerEvents.AutoZararidAddedToMonster -= OnAddedToMonster;
    }

    protected override void OnUpdate()
    {
        // While a popup is open no button is read, so a Cancel meant for the popup doesn't step
        // back here too.
        if (!AutoclickerSelector.isActive || OpenPopups.Count > 0)
            return;
        if (!InputModeManager.IsControllerMode)
            EndSelection();
        else if (ControllerInput.WentDown(ControllerAction.Cancel))
            GoBack();
        else if (ControllerInput.WentDown(ControllerAction.ClickMonster))
            FindTarget()?.RemoveAutoclicker(invokeCallback: true);
    }

    /// <summary>
    /// Follows the target frame by frame. Outside the three sub-selections FindTarget gives null,
    /// so the glyph hides without being told.
    /// </summary>
    protected override void OnLateUpdate()
    {
        var autoclicker = FindTarget()?.autoclicker;
        removeGlyph.Active = autoclicker != null;
        if (autoclicker != null)
            removeGlyph.Position = autoclicker.Object.Position;
    }

    /// <summary>
    /// Goes back one level: from a target to the arrow that led there, and from the arrows out of
    /// the mode.
    /// </summary>
    private void GoBack()
    {
        switch (AutoclickerSelector.State)
        {
            case State.ArrowSelection:
                EndSelection();
                break;
            case State.MonsterSubSelection:
                ShowArrows(monsterArrow);
                break;
            case State.HeroSubSelection:
                ShowArrows(heroArrow);
                break;
            default:
                ShowArrows(skillArrow);
                break;
        }
    }

    private void ShowArrows(ButtonView selected)
    {
        AutoclickerSelector.Enter(State.ArrowSelection, item => item.Parent == arrowContainer);
        arrowContainer.Active = true;
        skillArrow.Object.Active = skills.skillBar.IsActiveInScene;
        Dim();
        Stage.Selection.Select(selected.Object);
    }

    /// <summary>
    /// The area serves twice: it stays bright, and its first stop that passes the filter gets the
    /// selection.
    /// </summary>
    private void Choose(State state, Predicate<SceneObject> isTarget, SceneObject area)
    {
        arrowContainer.Active = false;
        AutoclickerSelector.Enter(state, isTarget);
        Dim(area);
        Stage.Selection.Select(Stops.FindFirst(area, isTarget));
    }

    /// <summary>
    /// If the field is bright, it gets alpha 1 and the hud 0.3. If the panel or the skill bar is
    /// bright, hud and field both get 0.3 and that part ignores its parents' alpha. Without
    /// arguments, as for the arrows, both are dimmed and no part is exempt.
    /// </summary>
    private void Dim(SceneObject? bright = null, bool areAllBright = false)
    {
        foreach (var whole in new[] { hud, field })
            whole.GetOrAdd<Group>().Alpha = areAllBright || whole == bright ? 1 : DIM_ALPHA;
        foreach (var part in new[] { panel.panelHolder, skills.Object })
            part.GetOrAdd<Group>().IgnoresParents = part == bright;
    }

    /// <summary>
    /// For the monster the selected object isn't the one that carries the target, so it is fetched
    /// from the monster's holder. Heroes and skills carry it themselves.
    /// </summary>
    private AutoclickTarget? FindTarget() => AutoclickerSelector.State switch
    {
        State.MonsterSubSelection => monster.autoclickHolder.Get<AutoclickTarget>(),
        State.HeroSubSelection or State.SkillSubSelection => Stage.Selection.Current?.Get<AutoclickTarget>(),
        _ => null,
    };

    private void OnAddedToHero(uint heroId) => EndWhenNoneIsFree(State.HeroSubSelection);
    private void OnAddedToSkill(uint skillId) => EndWhenNoneIsFree(State.SkillSubSelection);
    private void OnAddedToMonster() => EndWhenNoneIsFree(State.MonsterSubSelection);

    private void EndWhenNoneIsFree(State state)
    {
        // The state check keeps an autoclicker added outside this step from ending the mode. With
        // one still unassigned the player can go on placing; at 0 the mode ends.
        if (AutoclickerSelector.State == state && Controllers.autoClickController.GetUnassignedAutoclickers() <= 0)
            EndSelection();
    }
}
