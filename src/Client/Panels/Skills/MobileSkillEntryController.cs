/*
 * Drives one row of the phone's skill list, which stands either for a skill or for the offer of a
 * gold video. SetSkill or SetAsAdOffer picks the role by setting id and isAdOffer, and the later
 * redraws, clicks and autoclicker callbacks branch on these. Refresh writes the name and goes on
 * to UpdateDisplay, which reads the controllers anew and sets overlays and description, so the
 * frequent redraw can skip the name. OnStarted connects pointer events and the autoclick target,
 * whose state ShowAutoclicker matches to the controller on each skill redraw.
 */
using Client.Popups;
using Client.Services;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;
using SkiaSharp;

namespace Client.Panels;

/// <summary>A skill on a phone, fired by a tap. The first row offers a video for more gold instead.</summary>
public sealed class MobileSkillEntryController : Component
{
    public static readonly SKColor touchColor = new(187, 187, 187, 187);

    private const uint BonusIcon = 99;
    /// <summary>
    /// Fills the number in the offer's text and does nothing else here, so changing it alters the
    /// wording, not how the bonus is granted by this class.
    /// </summary>
    private const int HoursPerVideo = 4;

    private AutoclickTarget? _autoclickTarget;

    public Label nameText = null!;
    public ChangingLines descriptionText = null!;
    public Image bg = null!;
    public Image icon = null!;
    public Image lockIcon = null!;
    public Graphic frameGlow = null!;
    public Graphic frameEnergized = null!;
    public Graphic cooldownOverlay = null!;
    public SceneObject autoclickPositioner = null!;

    /// <summary>The skill's id, or 0 for the offer of a video.</summary>
    public uint id { get; private set; }
    public bool isAdOffer { get; private set; }

    /// <summary>
    /// Asked anew on each use, so name, description and click follow when ads become ready. The ad
    /// controller is not asked where there is no video kit.
    /// </summary>
    private static bool HasVideos => Kits.Videos.IsThere && Controllers.adController.WereAdsInitialized();

    public void SetAsAdOffer()
    {
        (id, isAdOffer) = (0, true);
        // The lock and the energized frame are hidden here because UpdateAdOfferDisplay touches
        // just the glow and the cooldown overlay; nothing later would hide them.
        Show(lockIcon, false);
        Show(frameEnergized, false);
        Show(cooldownOverlay, false);
        icon.Picture = Sprites.GetIcon(BonusIcon).At(MobileSkillsPanelTemplate.IconWidth);
        Refresh();
    }

    public void SetSkill(uint skillId)
    {
        (id, isAdOffer) = (skillId, false);
        icon.Picture = Sprites.GetSkillIcon(skillId).At(MobileSkillsPanelTemplate.IconWidth);
        Refresh();
    }

    public void Refresh()
    {
        // The skill's data is looked up just for real skills, since the offer's id of 0 names
        // none. Without videos the offer has an empty name.
        TextFuncs.SetText(nameText, !isAdOffer ? StringFuncs.Localize(Controllers.skillsController.GetSkillData(id)!.name) : HasVideos ? BTexts.bonus_gold_excl : "");
        UpdateDisplay();
    }

    public void UpdateDisplay()
    {
        if (isAdOffer)
            UpdateAdOfferDisplay();
        else
            UpdateSkillDisplay();
    }

    protected override void OnStarted()
    {
        Object.GetOrAdd<UIEventHandler>()
            .AddListener(UIEventType.LeftButtonDown, _ =>
            {
                // A locked skill gives no touch feedback. Release and exit both restore white
                // below, because a pointer that leaves the row while pressed may be released
                // elsewhere.
                if (isAdOffer || Controllers.skillsController.IsSkillUnlocked(id))
                    bg.Color = touchColor;
            })
            .AddListener(UIEventType.LeftButtonUp, _ => bg.Color = SKColors.White)
            .AddListener(UIEventType.MouseExit, _ => bg.Color = SKColors.White)
            .AddListener(UIEventType.LeftClick, _ => OnMouseClick());
        _autoclickTarget = Object.Add(new AutoclickTarget())
            .SetHolder(autoclickPositioner)
            .SetAddCallback(AddAutoclicker)
            .SetRemoveCallback(RemoveAutoclicker);
    }

    private static void Show(Graphic graphic, bool isShown) => graphic.Object.Active = isShown;

    private void UpdateSkillDisplay()
    {
        var skills = Controllers.skillsController;
        // An active skill shows one of two frames: energized if it is, else the plain glow.
        // Activity also hides the cooldown overlay, so a skill that is active with 30 left on its
        // cooldown shows a frame and no overlay.
        bool isLocked = skills.IsSkillLocked(id), isActive = skills.IsSkillActive(id), isEnergized = skills.IsSkillEnergized(id);
        Show(lockIcon, isLocked);
        Show(frameGlow, isActive && !isEnergized);
        Show(frameEnergized, isActive && isEnergized);
        Show(cooldownOverlay, skills.GetSkillCooldown(id) > 0 && !isActive);
        descriptionText.SetText(isLocked
            ? UTexts.unlocked_by_upgrading_ + Controllers.heroesController.GetHeroName(skills.GetSkillData(id)!.heroId)
            : skills.GetSkillDescription(id));
        ShowAutoclicker();
    }

    private void ShowAutoclicker()
    {
        bool hasAutoclicker = Controllers.autoClickController.HasAutoclickerForSkill(id);
        // The target is null until OnStarted has run, while SetSkill already draws the row; a
        // later redraw catches up. When both sides agree nothing is done, so the redraws twice a
        // second don't repeat the change.
        if (_autoclickTarget is not { } target || hasAutoclicker == target.HasAutoclicker)
            return;
        if (hasAutoclicker)
            target.ShowAutoclicker(1);
        else
            target.RemoveAutoclicker(invokeCallback: true);
    }

    private void UpdateAdOfferDisplay()
    {
        var gold = Controllers.goldController;
        bool isActive = gold.IsAdBonusActive(), canExtend = gold.CanExtendAdBonusTime();
        // The overlay here means that no further video can be taken now. It is independent of the
        // glow, so a running bonus that can't be extended shows both.
        Show(cooldownOverlay, !canExtend);
        Show(frameGlow, isActive);
        descriptionText.SetText(HasVideos ? DescribeOffer(isActive, canExtend) : STexts.sorry_ads_are_not_available_to_play_on_this_device);
    }

    /// <summary>
    /// Builds up to three parts: the offer itself, after a blank line the time left if a bonus
    /// runs, and on a further line the wait if no more can be added. The last two can appear
    /// together.
    /// </summary>
    private static string DescribeOffer(bool isActive, bool canExtend)
    {
        var gold = Controllers.goldController;
        string text = WTexts.watch_an_ad_for_gold.Localize(HoursPerVideo);
        if (isActive)
            text += "\n\n" + TTexts.time_remaining_s.Localize(Describe(gold.GetAdBonusEndTime() - ServerTimeKeeper.instance.timestamp, DTexts.d));
        if (!canExtend)
            text += "\n" + WTexts.watch_more_ads_in_s.Localize(Describe(gold.GetTimeUntilNextAdBonusAvailable(), DTexts.days));
        return text;

        // The cast to whole seconds drops the fraction: 90,500 ms becomes 90 seconds. The word for
        // days is passed in because the two callers use different texts for it.
        static string Describe(double milliseconds, string days) =>
            TimeFormatter.FormatTimeDescriptive((uint)(milliseconds / 1000), days, HTexts.h, MTexts.m, STexts.s);
    }

    private void OnMouseClick()
    {
        if (!isAdOffer)
        {
            // The check comes before the activation, so a refused tap neither starts the skill nor
            // raises the HUD event.
            if (!Controllers.skillsController.CanPlayerActivateSkill(id))
                return;
            Controllers.skillsController.OnSkillClick(id, activateCooldown: true, activationTimestamp: -1);
            HUDEvents.SkillStarted(id, icon.Object);
        }
        else if (HasVideos && Controllers.goldController.CanExtendAdBonusTime())
            Popup.ShowBonusGoldAdPrompt();
    }

    private void AddAutoclicker()
    {
        // The offer's row gets an autoclick target too, since OnStarted makes no difference
        // between rows. This test keeps its id of 0 from reaching the controller as a skill.
        if (!isAdOffer)
            Controllers.autoClickController.AddAutoclickerToSkill(id);
    }

    private void RemoveAutoclicker()
    {
        if (!isAdOffer)
            Controllers.autoClickController.RemoveAutoclickerFromSkill(id);
    }
}
