/*
 * Shows one hero's gilds and turns clicks, held keys and controller buttons into calls on the
 * HeroesController. Init must come first, since everything else reads the hero it stores. Gild
 * changes raise a flag that OnUpdate turns into one redraw. On the desktop HandleClick picks the
 * action from the keys held; on a phone three buttons lead to the same actions, with a
 * confirmation before gilds are given or moved.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Progression;
using Logic.Saves;
using Logic.Texts;
using SkiaSharp;

namespace Client.Panels;

/// <summary>
/// A hero and its gilds, which the player may move for hero souls: on the desktop with one button and the keys that are
/// held, on a phone with three buttons.
/// </summary>
public sealed class GildedHeroEntryController : Component
{
    /// <summary>
    /// HandleClick asks for more than this: with exactly 2 souls a click doesn't degild.
    /// </summary>
    private const int SoulsForDegilding = 2;
    private const string HintColor = "#CCFF00";

    private bool _isDesktopDisplay;
    /// <summary>
    /// Set by OnGildsChanged and cleared by UpdateDisplay, so many changes between two updates cost
    /// one redraw. Moving all gilds may touch many heroes.
    /// </summary>
    private bool _updateDisplay;
    private HeroModel _heroModel = null!;

    public Label heroName = null!;
    public Label gildInfo = null!;
    public Image avatar = null!;
    public SceneObject bgGilded = null!;
    public SceneObject bgUngilded = null!;

    /// <summary>For the desktop; the other three are for phones.</summary>
    public ButtonView? button;
    public ButtonView? degildButton;
    public ButtonView? gildButton;
    public ButtonView? maxGildButton;

    private static HeroesController Heroes => Controllers.heroesController;

    /// <summary>
    /// Relies on the order of ids: a hero counts as seen when its id is not above the highest one
    /// seen.
    /// </summary>
    private bool IsSeen => _heroModel.id <= Heroes.GetHighestHeroSeen();
    /// <summary>
    /// An unseen hero is drawn as ungilded even if it has gilds. HandleClick and the tooltip look
    /// at epicLevel itself, so such gilds can still be removed.
    /// </summary>
    private bool IsGilded => IsSeen && _heroModel.epicLevel > 0;

    /// <summary>
    /// Call it once for each row, after the labels and pictures are set: it draws at once, and
    /// OnDestroyed takes back a single subscription.
    /// </summary>
    public void Init(HeroModel hero)
    {
        _heroModel = hero;
        UpdateDisplay();
        HeroEvents.HeroEpicLevelChanged += OnGildsChanged;
    }

    protected override void OnCreated() => _isDesktopDisplay = Platform.IsDesktopDisplay();

    protected override void OnStarted()
    {
        // The template makes either the one button or the other three, and the null checks skip
        // those that this display lacks.
        button?.SetCallback(HandleClick);
        button?.Explain(ShowTooltip);
        degildButton?.SetText(DTexts.degild).SetCallback(() => Heroes.RerollHero(_heroModel, dispatchEventOnSuccess: true));
        gildButton?.SetText(BTexts.boost).SetCallback(OnGild);
        maxGildButton?.SetCallback(OnMoveAllGildToHero);
    }

    protected override void OnUpdate()
    {
        if (_updateDisplay)
            UpdateDisplay();
        // All rows see the same key press, so just the row whose button is selected may act on it.
        // On a phone the button is null and the test fails.
        if (ControllerInput.WentDown(ControllerAction.ClickMonster) && button?.Object is { } own && own == Stage.Selection.Current && IsSeen)
            GildByController();
    }

    protected override void OnDisabled() => Tooltip.Hide(Object);

    /// <summary>
    /// The event outlives the row and would otherwise go on calling it.
    /// </summary>
    protected override void OnDestroyed() => HeroEvents.HeroEpicLevelChanged -= OnGildsChanged;

    private void UpdateDisplay()
    {
        _updateDisplay = false;
        bgGilded.Active = IsGilded;
        bgUngilded.Active = !IsGilded;
        TextFuncs.SetText(gildInfo, IsGilded ? MiscTexts.s_gilded_plus_s.Localize(_heroModel.epicLevel, Heroes.GetGildBonusText(_heroModel)) : "");
        TextFuncs.SetText(heroName, IsSeen ? Heroes.GetHeroName(_heroModel) : LTexts.LOCKED);
        // Comes after the text is set, because the fit depends on the name now shown.
        TextFuncs.FitWidth(heroName, Theme.BodySize, GildedHeroEntryTemplate.TextWidth);
        avatar.Picture = Sprites.GetHero(_heroModel, IsGilded, isOrange: false).At(GildedHeroEntryTemplate.PortraitSize);
        // An unseen hero keeps its picture but is tinted with the ink colour, to go with the name
        // LOCKED.
        avatar.Color = IsSeen ? SKColors.White : Theme.Ink;
        degildButton?.Toggle(Heroes.CanRemoveEpicLevel(_heroModel));
        gildButton?.Toggle(Heroes.CanAddEpicLevel(_heroModel));
        maxGildButton?.Toggle(Heroes.CanMoveAllEpicLevelsToHero(_heroModel));
    }

    /// <summary>
    /// The first match wins: Control or the controller's modifier degilds without asking, Shift
    /// gives one gild, Q moves all gilds here, and a plain click asks before degilding. For a seen
    /// hero with no gilds, or with 2 souls or fewer, Control is passed over and a plain click does
    /// nothing.
    /// </summary>
    private void HandleClick()
    {
        var keys = Stage.Keyboard;
        bool canDegild = _heroModel.epicLevel > 0 && Controllers.heroSoulsController.GetCurrentHeroSouls() > SoulsForDegilding;
        if (!canDegild && !IsSeen)
            return;
        if (canDegild && (keys.IsControlHeld || ControllerInput.IsHeld(ControllerAction.Modifier)))
        {
            // The one degild that passes false here; the two others, from the phone's button and
            // from the confirmation, pass true.
            Heroes.RerollHero(_heroModel, dispatchEventOnSuccess: false);
            Tooltip.Hide(Object);
        }
        else if (keys.IsShiftHeld)
            OnGild();
        else if (keys.IsHeld(Engine.Inputs.Key.Q))
            OnMoveAllGildToHero();
        else if (canDegild)
            Popup.ShowConfirmation(
                ATexts.are_you_sure_you_want_to_degild.Localize(Heroes.GetHeroName(_heroModel)),
                () => Heroes.RerollHero(_heroModel, dispatchEventOnSuccess: true));
    }

    /// <summary>
    /// The modifier means all gilds here, whereas in HandleClick it means a quick degild. Which one
    /// happens depends on the button pressed with it.
    /// </summary>
    private void GildByController()
    {
        if (ControllerInput.IsHeld(ControllerAction.Modifier))
            OnMoveAllGildToHero();
        else
            OnGild();
    }

    private void OnGild()
    {
        // The desktop acts at once, as the player already held a key or chose a controller button
        // for it. A tap on a phone has to be confirmed.
        if (_isDesktopDisplay)
            Heroes.GildSpecificHero(_heroModel);
        else
            Popup.ShowConfirmation(
                ATexts.are_you_sure_you_want_to_spend_80_hero_souls_to_boost_s.Localize(Heroes.GetHeroName(_heroModel)),
                () => Heroes.GildSpecificHero(_heroModel));
        Tooltip.Hide(Object);
    }

    private void OnMoveAllGildToHero()
    {
        if (_isDesktopDisplay)
        {
            Heroes.MoveAllGildsToHero(_heroModel);
            return;
        }
        // The count and the price are worked out when the question is asked and stay as they are
        // while it is open.
        string boost = BTexts.boost_all_to_boost_s.Localize(
            Heroes.GetTotalEpicLevelsMinus(_heroModel), NumericFuncs.Shorten(Heroes.GetCostToMoveAllEpicLevelsToHero(_heroModel)));
        Popup.ShowConfirmation($"{Heroes.GetHeroName(_heroModel)}\n\n{boost}", () => Heroes.MoveAllGildsToHero(_heroModel));
    }

    /// <summary>
    /// A hero that is neither seen nor gilded gets no tooltip, so its row gives nothing away. Title
    /// and body are passed as functions that read the hero when called, not as finished texts.
    /// </summary>
    private void ShowTooltip()
    {
        if (_heroModel.epicLevel > 0 || IsSeen)
            Tooltip.ShowTooltipDynamic(() => _heroModel.epicLevel > 0 ? DTexts.degild : "", GetTooltipBody, Object);
    }

    private string GetTooltipBody()
    {
        string souls = YTexts.you_have_s_hero_souls.Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetCurrentHeroSouls()));
        string one = TooltipMode.PickByMode(
            HTexts.hold_shift_to_give_this_hero_one_gild_from_a_randomly_selected_other_hero,
            PTexts.press_s_to_give_this_hero_one_gild_from_a_randomly_selected_other_hero,
            ControllerAction.ClickMonster);
        // The controller actions named in these hints have to match what GildByController and
        // HandleClick test, or the tooltip would teach the wrong buttons.
        string all = TooltipMode.PickByMode(
            HTexts.hold_q_to_give_this_hero_all_gilds_from_other_heroes,
            HTexts.hold_s_and_press_s_to_give_this_hero_all_gilds_from_other_heroes,
            ControllerAction.Modifier, ControllerAction.ClickMonster);
        string quick = TooltipMode.PickByMode(
            HTexts.hold_control_to_auto_confirm_your_degild, HTexts.hold_s_and_press_s_for_quick_degild,
            ControllerAction.Modifier, ControllerAction.Submit);
        string price = MiscTexts.s_hero_souls.Localize(NumericFuncs.Shorten(Heroes.GetCostToMoveAllEpicLevelsToHero(_heroModel)));
        string hints = $"\n\n{one}\n\n{all} ({price})";
        // Both cases show the souls and the two hints for gaining gilds; the degild line and its
        // shortcut are added just for a hero with gilds to lose.
        return _heroModel.epicLevel > 0
            ? $"{CTexts.click_to_degild_a_hero_down_1x}\n\n{souls}{TextManager.Colorize($"\n\n{quick}{hints}", HintColor)}"
            : souls + TextManager.Colorize(hints, HintColor);
    }

    /// <summary>Every row changes: each offers the others' gilds, for souls that have just become fewer.</summary>
    private void OnGildsChanged(HeroModel hero, long before, long after) => _updateDisplay = true;
}
