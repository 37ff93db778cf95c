/*
 * Wires the small buttons at the play field to the settings, the audio and the tooltips, and keeps
 * their looks in step with the game. OnStarted attaches the presses and the hover listeners once.
 * After that OnUpdate asks the controllers for the present state at each update, so a press only
 * has to change a setting and the strike-through follows by itself.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Screen;

/// <summary>The small buttons around the play field. Each comes when the game has got that far.</summary>
public sealed partial class UIButtonController : Component
{
    public CircleButtonView? ProgressModeButton;
    public CircleButtonView? MusicButton;
    public CircleButtonView? SFXButton;

    /// <summary>The tray, which sees to its own presses.</summary>
    public UIEventHandler? AutoclickerButton;

    public void OnProgressButtonClicked()
    {
        // The mode changes first, because the tooltip picks its text by the mode in force when it
        // is shown. The pointer still rests on the button, so the new text must replace the old
        // one at once.
        Controllers.settingsController.ToggleProgressMode();
        ShowProgressModeTooltip();
    }

    public void OnMouseEnterProgressButton(UIEvent uiEvent) => ShowProgressModeTooltip();

    public void ShowProgressModeTooltip() => ShowProgressModeTooltip(ProgressModeButton?.Object);

    /// <summary>
    /// The anchor is a parameter, so a caller without this component can show the same tooltip
    /// beside its own object.
    /// </summary>
    internal static void ShowProgressModeTooltip(SceneObject? anchor)
    {
        if (Controllers.settingsController.IsProgressModeEnabled())
            Tooltip.ShowTooltip(PTexts.progress_mode, ATexts.automatically_try_to_go_to_the_highest_zone_after_killing_monsters, anchor);
        else
            Tooltip.ShowTooltip(FTexts.farm_mode, NTexts.no_automatic_advance_click_to_change_to_progression_mode, anchor);
    }

    protected override void OnStarted()
    {
        // OnDestroyed removes this same method, so it has to stay a named method and not become a
        // lambda.
        Controllers.AddInitListener(LookAtOnce, invokeIfAlreadyInitialized: false);
        SetUpDoors();
        ProgressModeButton?.SetCallback(OnProgressButtonClicked);
        MusicButton?.SetCallback(() => Controllers.audioController.music.TogglePlayerSetting());
        SFXButton?.SetCallback(() => Controllers.audioController.sfx.TogglePlayerSetting());
        ProgressModeButton?
            .AddListener(UIEventType.MouseEnter, OnMouseEnterProgressButton)
            .AddListener(UIEventType.MouseExit, _ => Tooltip.Hide(null));
        AutoclickerButton?
            .AddListener(UIEventType.MouseEnter, hover => Tooltip.ShowTooltipDynamic(() => ATexts.auto_zararid, AutoclickerTooltipText.GetBody, hover.target))
            .AddListener(UIEventType.MouseExit, _ => Tooltip.Hide(null));
    }

    protected override void OnDestroyed() => Controllers.RemoveInitListener(LookAtOnce);

    protected override void OnUpdate()
    {
        // Everything below reads from the controllers, so the buttons keep the state they were
        // built with until those are ready.
        if (!Controllers.initialized)
            return;
        LookBehindDoors();
        ProgressModeButton?.Object.Active = Controllers.userDataController.CanAccessProgressMode();
        ProgressModeButton?.ShowStrikeThrough(!Controllers.settingsController.IsProgressModeEnabled());
        MusicButton?.ShowStrikeThrough(!Controllers.audioController.music.IsEnabled());
        SFXButton?.ShowStrikeThrough(!Controllers.audioController.sfx.IsEnabled());
        // The tray appears with the first autoclicker and goes again when the total falls back to
        // 0.
        AutoclickerButton?.Object.Active = Controllers.autoClickController.GetTotalAutoclickers() > 0;
    }
}
