/*
 * Runs one skill button: input on the holder activates the skill or places an autoclicker, and
 * Refresh copies the skill's state to the widgets on each update. OnCreated attaches the
 * listeners, but nothing is drawn until Setup has run, which waits for the controllers to be
 * initialized. The skill's state stays in skillsController; this class remembers only what it
 * needs for display.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>One skill: a click or its key uses it, then the clock runs until it is ready again.</summary>
public sealed partial class SkillButtonController : Component
{
    internal const float IconWidth = 46;

    /// <summary>How dark the sweep is. What works right now shall look bright.</summary>
    private const float RestingShade = 0.6f, ActiveShade = 0.2f;

    /// <summary>
    /// False until Setup has run. Updates and tooltips check it, because they may come before the
    /// controllers exist.
    /// </summary>
    private bool _ready;
    private bool _skillLocked;
    /// <summary>
    /// The whole seconds last written to the clock, kept so that the text is built only when they
    /// change.
    /// </summary>
    private long _cooldownSeconds;
    private AutoclickTarget _autoclickTarget = null!;

    public uint skillId;

    /// <summary>What can be pointed at and clicked.</summary>
    public SceneObject holder = null!;
    public SceneObject autoclickHolder = null!;
    public CooldownSweep cooldownAnimation = null!;
    public SceneObject lockIcon = null!;
    public SceneObject lockOverlay = null!;
    public Image icon = null!;
    public NumberLabel cooldownTimer = null!;
    public SceneObject activeFrame = null!;
    public SceneObject inactiveFrame = null!;

    /// <summary>Around a skill whose effect is doubled.</summary>
    public SceneObject energizedFrame = null!;

    public void ClickSkillButton()
    {
        // While the player is placing an autoclicker, a click must not use up the skill as well.
        if (AutoclickerSelector.isPlacingAutoclicker)
            AddAutoclicker();
        else
            Activate();
    }

    /// <summary>The number of the key that uses the skill.</summary>
    public uint GetPosition() => skillId switch { 5 => 8, 6 => 5, 7 => 7, 8 => 6, _ => skillId };

    /// <summary>Nothing happens while the skill is locked or not ready.</summary>
    internal void Activate()
    {
        var skills = Controllers.skillsController;
        // Keys call this without a check of their own, so this test guards both ways of using a
        // skill. Sound and event follow only after a real activation.
        if (!skills.CanPlayerActivateSkill(skillId))
            return;
        skills.OnSkillClick(skillId, activateCooldown: true, activationTimestamp: -1);
        AudioEvents.PlaySFX(SoundIds.Skill);
        HUDEvents.SkillStarted(skillId, holder);
    }

    protected override void OnCreated()
    {
        holder.GetOrAdd<UIEventHandler>()
            .AddListener(UIEventType.LeftClick, _ => ClickSkillButton())
            .AddListener(UIEventType.MouseEnter, _ => ShowTooltip())
            .AddListener(UIEventType.MouseExit, _ => HideTooltip())
            .AddListener(UIEventType.LeftButtonUp, _ => OnMouseUpOnButton());
        UIFuncs.ShowFingerCursorOnMouseOver(holder);
        // The callbacks only ask autoClickController for a change. What the button shows follows
        // from the events subscribed below, so it also follows changes that began elsewhere.
        _autoclickTarget = holder.Add<AutoclickTarget>()
            .SetHolder(autoclickHolder)
            .SetAddCallback(AddAutoclicker)
            .SetRemoveCallback(() => Controllers.autoClickController.RemoveAutoclickerFromSkill(skillId));
        AutoclickerEvents.AutoZararidAddedToSkill += OnAutoclickerAdded;
        AutoclickerEvents.AutoZararidRemovedFromSkill += OnAutoclickerRemoved;
        // If the controllers are ready already, Setup runs at once, so the widget fields must be
        // filled by now.
        Controllers.AddInitListener(Setup, invokeIfAlreadyInitialized: true);
    }

    protected override void OnDestroyed()
    {
        AutoclickerEvents.AutoZararidAddedToSkill -= OnAutoclickerAdded;
        AutoclickerEvents.AutoZararidRemovedFromSkill -= OnAutoclickerRemoved;
        Controllers.RemoveInitListener(Setup);
    }

    /// <summary>After a raid the buttons come back in the middle of a frame, and time has passed.</summary>
    protected override void OnEnabled() => OnUpdate();

    protected override void OnUpdate()
    {
        if (_ready && !SettingsController.IsGameLogicInBackgroundMode())
            Refresh();
    }

    private void Setup()
    {
        icon.Picture = Sprites.GetIcon(StaticData.GetData<SkillImageData>(skillId)!.iconId).At(IconWidth);
        _ready = true;
        _cooldownSeconds = 0;
        Refresh();
    }

    private void Refresh()
    {
        var skills = Controllers.skillsController;
        _skillLocked = !skills.IsSkillUnlocked(skillId);
        lockIcon.Active = lockOverlay.Active = _skillLocked;

        // Energized counts only while the skill is active, so exactly one of the three frames is
        // visible: inactive, active or energized.
        bool isActive = skills.IsSkillActive(skillId), isEnergized = isActive && skills.IsSkillEnergized(skillId);
        activeFrame.Active = isActive && !isEnergized;
        energizedFrame.Active = isEnergized;
        cooldownAnimation.Alpha = isActive ? ActiveShade : RestingShade;
        inactiveFrame.Active = !isActive;

        // A locked skill counts as having no time left, which hides both sweep and clock.
        long left = _skillLocked ? 0 : skills.GetSkillCooldown(skillId);
        // The clock's visibility doubles as the memory of the previous refresh. It has to be read
        // before it is set below, or the end of a cooldown would go unnoticed and the ready sound
        // would not play. The lock test keeps a skill that gets locked during its cooldown from
        // sounding ready.
        bool wasCoolingDown = cooldownTimer.Object.Active;
        if (wasCoolingDown && left <= 0 && !_skillLocked)
            AudioEvents.PlaySFX(SoundIds.SkillReady);
        cooldownAnimation.Object.Active = cooldownTimer.Object.Active = left > 0;
        if (left > 0)
            ShowCooldown(left, skills.GetSkillCooldownDuration(skillId));
    }

    /// <param name="left">How long until the skill is ready, in milliseconds like the duration.</param>
    private void ShowCooldown(long left, long duration)
    {
        // With 15000 of 60000 left, Done is 0.75 and a quarter of the shadow remains. This runs on
        // each refresh, so the sweep moves smoothly while the text changes once a second.
        cooldownAnimation.Done = 1 - (float)left / duration;
        if (left / 1000 == _cooldownSeconds)
            return;
        _cooldownSeconds = left / 1000;
        // Minutes are not split into hours: 125900 milliseconds give 125 seconds and "02:05", and
        // a full hour reads "60:00".
        cooldownTimer.SetText($"{_cooldownSeconds / 60:00}:{_cooldownSeconds % 60:00}");
    }

    private void OnMouseUpOnButton()
    {
        // Letting the button go with C held places an autoclicker without the selector.
        if (InputChecker.isCDown)
            AddAutoclicker();
    }

    private void AddAutoclicker() => Controllers.autoClickController.AddAutoclickerToSkill(skillId);

    private void OnAutoclickerAdded(uint id)
    {
        // The event reaches every skill button, so each one picks out its own id.
        if (id == skillId)
            _autoclickTarget.ShowAutoclicker(1);
    }

    private void OnAutoclickerRemoved(uint id)
    {
        if (id == skillId)
            _autoclickTarget.RemoveAutoclicker(invokeCallback: true);
    }
}
