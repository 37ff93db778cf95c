/*
 * Keeps the texts above the outsiders list up to date. Event handlers only raise bits in
 * _displayFlags, and OnUpdate redraws the marked texts and clears the bits, so many changes
 * between two updates cost one redraw. Listeners are added in OnStarted and taken off in
 * OnDestroyed, and the two sets must match. The tooltips of the two hover areas don't go through
 * the flags; they are worked out afresh when shown.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What the player has brought into the realm of the outsiders. While it shows, the music falls silent.</summary>
public sealed class OutsidersHeaderController : Component
{
    /// <summary>
    /// Single bits, so that they can be combined: hero and ancient souls together are 1 | 2 = 3.
    /// </summary>
    public const int UPDATE_HERO_SOULS = 1, UPDATE_ANCIENT_SOULS = 2, UPDATE_OTHER = 4;

    /// <summary>
    /// Covers the three bits above and leaves room for more.
    /// </summary>
    private const int UpdateAll = 0xFFFFFF;
    private const string AmountColor = "#00F462";

    private int _displayFlags;

    public Label transcendentPowerText = null!;
    public Label totalHeroSoulsText = null!;
    public Label ancientSoulsText = null!;

    /// <summary>What a transcension would bring now.</summary>
    public Label transcendPromptText = null!;
    public Label nextAscensionText = null!;

    // Show a tooltip when pointed at or tapped.
    public SceneObject ancientSoulsHover = null!;
    public SceneObject transcendentPowerHover = null!;

    protected override void OnEnabled()
    {
        // Paired with UnmuteGame in OnDisabled, without which the music would stay silent.
        Controllers.audioController.music.MuteGame();
        AudioEvents.PlaySFX(SoundIds.OutsidersRealm);
    }

    protected override void OnDisabled() => Controllers.audioController.music.UnmuteGame();

    protected override void OnStarted()
    {
        UserDataEvents.AncientSoulsAmountChanged += OnAncientSoulsChanged;
        UserDataEvents.HeroSoulsAmountChanged += OnHeroSoulsChanged;
        UserDataEvents.PrimalSoulsAmountChanged += OnPrimalSoulsChanged;
        UserDataEvents.DisplayScientificNotationToggled += OnNotationToggled;
        GameEvents.LanguageChanged += OnLanguageChanged;
        // Brings about the first drawing, at once if the controllers are ready and otherwise when
        // they are. The flags start at 0, so OnUpdate draws nothing of its own accord before that.
        Controllers.AddInitListener(RedrawAll, invokeIfAlreadyInitialized: true);
        Explain(ancientSoulsHover, ShowAncientSoulsTooltip);
        Explain(transcendentPowerHover, ShowPowerTooltip);
    }

    protected override void OnUpdate()
    {
        if ((_displayFlags & UPDATE_OTHER) != 0)
            ShowPower();
        if ((_displayFlags & UPDATE_ANCIENT_SOULS) != 0)
            ShowAncientSouls();
        // Draws just the text about the next soul; the prompt with the gain belongs to
        // ShowAncientSouls.
        if ((_displayFlags & UPDATE_HERO_SOULS) != 0)
            TextFuncs.SetText(nextAscensionText, NTexts.next_ancient_soul_s.Localize(GetHeroSoulsToNext()));
        _displayFlags = 0;
    }

    protected override void OnDestroyed()
    {
        UserDataEvents.AncientSoulsAmountChanged -= OnAncientSoulsChanged;
        UserDataEvents.HeroSoulsAmountChanged -= OnHeroSoulsChanged;
        UserDataEvents.PrimalSoulsAmountChanged -= OnPrimalSoulsChanged;
        UserDataEvents.DisplayScientificNotationToggled -= OnNotationToggled;
        GameEvents.LanguageChanged -= OnLanguageChanged;
        // Must name the same method that OnStarted added, or the listener would outlive the
        // header.
        Controllers.RemoveInitListener(RedrawAll);
    }

    private static void Explain(SceneObject area, Action showTooltip)
    {
        // The area may already have a handler, which is then shared instead of adding a second.
        var pointer = area.GetOrAdd<UIEventHandler>();
        pointer.IsWorthReading = true;
        if (Platform.IsDesktopDisplay())
            pointer.AddListener(UIEventType.MouseEnter, _ => showTooltip()).AddListener(UIEventType.MouseExit, _ => OutsiderTooltip.Hide(null));
        else
            pointer.AddListener(UIEventType.LeftClick, _ => showTooltip());
    }

    private void ShowPower()
    {
        TextFuncs.SetText(transcendentPowerText, TTexts.transcendent_power_s.Localize(GetPowerPercent()));
        TextFuncs.SetText(totalHeroSoulsText,
            TTexts.total_hero_souls_sacrificed_s.Localize(NumericFuncs.Shorten(Controllers.heroSoulsController.GetTotalHeroSoulsSacrificed())));
    }

    private void ShowAncientSouls()
    {
        // Rounded down, as only whole souls are shown: 12.7 reads as 12. The tooltip does the
        // same, so both agree.
        TextFuncs.SetText(ancientSoulsText, MiscTexts.s_ancient_souls.Localize(Math.Floor(Controllers.ancientSoulsController.GetCurrentAncientSouls())));
        TextFuncs.SetText(transcendPromptText, TTexts.transcend_for_plus_s.Localize(TranscensionPopupView.GetGain()));
    }

    private void ShowAncientSoulsTooltip()
    {
        var souls = new BigNumber(Math.Floor(Controllers.ancientSoulsController.GetCurrentAncientSouls()));
        OutsiderTooltip.ShowTooltip(
            ATexts.ancient_souls,
            TextManager.Colorize(YTexts.you_have_s_ancient_souls_n_n.Localize(souls), AmountColor)
                + NTexts.next_ancient_soul_s_hero_souls.Localize(GetHeroSoulsToNext())
                + $"{ATexts.ancient_souls_can_be_fed_to_outsiders}\n\n{ATexts.ancient_souls_are_gained_by_sacrificing_hero_souls}",
            ancientSoulsHover);
    }

    private void ShowPowerTooltip() => OutsiderTooltip.ShowTooltip(
        TTexts.transcendent_power,
        TextManager.Colorize(YTexts.you_have_s_transcendent_power_n_n.Localize(GetPowerPercent()), AmountColor) + TTexts.transcendent_power_increases_the_number_of_hero_souls,
        transcendentPowerHover);

    /// <summary>
    /// The power is a fraction: 0.0253 becomes 2.53 before it is written with two decimals.
    /// </summary>
    private static string GetPowerPercent() => (Controllers.ancientSoulsController.GetTranscendentPower() * 100).ToFixed(2);
    private static string GetHeroSoulsToNext() => NumericFuncs.Shorten(Controllers.heroSoulsController.GetHeroSoulsToNextAncientSoul());

    private void RedrawAll() => _displayFlags = UpdateAll;
    private void OnAncientSoulsChanged(BigNumber souls) => _displayFlags |= UPDATE_ANCIENT_SOULS;
    /// <summary>
    /// The transcend prompt is drawn by ShowAncientSouls, so the second bit is what keeps it in
    /// step with the hero souls.
    /// </summary>
    private void OnHeroSoulsChanged(BigNumber souls) => _displayFlags |= UPDATE_HERO_SOULS | UPDATE_ANCIENT_SOULS;
    private void OnPrimalSoulsChanged(BigNumber souls, BigNumber gain) => _displayFlags |= UPDATE_HERO_SOULS | UPDATE_ANCIENT_SOULS;
    /// <summary>
    /// A new notation or language can touch any of the texts, so everything is drawn again.
    /// </summary>
    private void OnNotationToggled(bool isScientific) => RedrawAll();
    private void OnLanguageChanged(string language) => RedrawAll();
}
