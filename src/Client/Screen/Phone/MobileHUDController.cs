/*
 * Keeps the phone's counters and buttons up to date through one set of bits, _updateFlags. Event
 * handlers only set bits, and OnUpdate lets the bubbles, buttons and numbers redraw before it
 * clears them. Nothing is drawn until the controllers are initialized, which also marks everything
 * as changed. The handlers stay subscribed from OnCreated to OnDestroyed, so changes are noted
 * even while a raid hides the HUD.
 */
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Screen;

/// <summary>
/// Counters and buttons of the phone's screen. Events only note what has changed; the next frame redraws that. What also hangs
/// on gold and clocks, which tell nobody, is asked again a few times a second.
/// </summary>
public sealed partial class MobileHUDController : Component
{
    /// <summary>
    /// Each flag is a bit of its own, so that several changes can wait together. A new flag must be
    /// the next power of two.
    /// </summary>
    private const int UPDATE_GOLD = 1, UPDATE_DPS = 2, UPDATE_CLICK_DAMAGE = 4, UPDATE_SOULS = 8, UPDATE_ASCENSION_SOULS = 16,
        UPDATE_PROGRESS_MODE_AVAILABILITY = 32, UPDATE_PROGRESS_MODE_TOGGLED = 64, UPDATE_CLAN_AVAILABILITY = 128,
        UPDATE_ASCENSION_BUTTON = 256, UPDATE_SPIKED_NOG_BUTTON = 512, UPDATE_NEW_ITEMS = 1024;

    /// <summary>
    /// Covers 24 bits, while the flags above use 11, so further flags up to bit 23 are included
    /// without a change here.
    /// </summary>
    private const int UpdateAll = 0xFFFFFF;
    private const int UpdateNumbers = UPDATE_GOLD | UPDATE_DPS | UPDATE_CLICK_DAMAGE | UPDATE_SOULS | UPDATE_ASCENSION_SOULS;
    /// <summary>
    /// These two are asked again by the clock in OnUpdate, besides any events that set them.
    /// </summary>
    private const int UpdateByClock = UPDATE_ASCENSION_BUTTON | UPDATE_SPIKED_NOG_BUTTON;

    /// <summary>The hero with whom the ascension comes into view.</summary>
    private const uint AscensionHero = 20;
    private const float SecondsBetweenLooks = 0.2f;

    private int _updateFlags;
    /// <summary>
    /// Becomes true when the controllers are initialized; until then OnUpdate must not ask them
    /// anything.
    /// </summary>
    private bool _canUpdate;
    /// <summary>
    /// Seconds until the next look by the clock. It starts at 0, so the first frame that may draw
    /// looks at once.
    /// </summary>
    private float _untilLook;

    public NumberLabel goldText = null!;
    public NumberLabel clickDamageText = null!;
    public Label extraClickDamageText = null!;
    public NumberLabel dpsText = null!;
    public Label extraDPSText = null!;
    public NumberLabel soulsText = null!;
    public NumberLabel ascensionSoulsText = null!;
    public Image soulsIcon = null!;

    public Image progressButtonIcon = null!;
    public Picture progressModeSprite = null!;
    public Picture farmModeSprite = null!;

    /// <summary>Marks of news on their buttons.</summary>
    public SceneObject itemAlert = null!;
    public SceneObject achievementAlert = null!;
    public SceneObject clanAlert = null!;

    /// <summary>
    /// Every subscription here needs its counterpart in OnDestroyed.
    /// </summary>
    protected override void OnCreated()
    {
        GameEvents.LanguageChanged += OnLanguageChanged;
        GoldEvents.GoldAmountChanged += OnGoldChanged;
        HeroEvents.HeroLeveledUp += OnHeroLeveledUp;
        ItemEvents.ItemAdded += OnItemChanged;
        ItemEvents.ItemSalvaged += OnItemSalvaged;
        ItemEvents.AllJunkSalvaged += OnItemsChanged;
        ItemEvents.ItemNoLongerNew += OnItemChanged;
        ZoneEvents.ZoneChanged += OnZoneChanged;
        GuildEvents.StartRaidFight += Hide;
        GuildEvents.RaidFightEnded += Show;
        DamageEvents.DPSUpdated += OnDPSUpdated;
        DamageEvents.ClickDamageUpdated += OnClickDamageUpdated;
        UserDataEvents.HeroSoulsAmountChanged += OnHeroSoulsChanged;
        UserDataEvents.SpikedNogAmountChanged += OnSpikedNogChanged;
        UserDataEvents.PrimalSoulsAmountChanged += OnPrimalSoulsChanged;
        UserDataEvents.DisplayScientificNotationToggled += OnNotationToggled;
        ProgressModeEvents.ProgressModeUpdated += OnProgressModeUpdated;
        // If the controllers are ready already, this calls the handler right away, so a HUD that
        // is built late still gets its first full redraw.
        Controllers.AddInitListener(OnControllersInitialized, invokeIfAlreadyInitialized: true);
    }

    protected override void OnStarted() => SetUpButtons();

    protected override void OnUpdate()
    {
        if (!_canUpdate)
            return;
        // Unscaled time keeps the looks 0.2 seconds apart, whatever the speed of the game.
        _untilLook -= Time.UnscaledDelta;
        if (_untilLook <= 0)
        {
            _untilLook = SecondsBetweenLooks;
            // The clock's bits must be added before the updates below, which read them in this
            // same frame.
            _updateFlags |= UpdateByClock;
        }
        PositionBubbleIcons();
        UpdateButtons();
        UpdateNumberTexts();
        // Cleared only after both UpdateButtons and UpdateNumberTexts have read the flags;
        // clearing earlier would leave the later one with nothing to redraw.
        _updateFlags = 0;
    }

    /// <summary>
    /// The events would otherwise go on calling a HUD that is destroyed, and keep it in memory.
    /// </summary>
    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        GoldEvents.GoldAmountChanged -= OnGoldChanged;
        HeroEvents.HeroLeveledUp -= OnHeroLeveledUp;
        ItemEvents.ItemAdded -= OnItemChanged;
        ItemEvents.ItemSalvaged -= OnItemSalvaged;
        ItemEvents.AllJunkSalvaged -= OnItemsChanged;
        ItemEvents.ItemNoLongerNew -= OnItemChanged;
        ZoneEvents.ZoneChanged -= OnZoneChanged;
        GuildEvents.StartRaidFight -= Hide;
        GuildEvents.RaidFightEnded -= Show;
        DamageEvents.DPSUpdated -= OnDPSUpdated;
        DamageEvents.ClickDamageUpdated -= OnClickDamageUpdated;
        UserDataEvents.HeroSoulsAmountChanged -= OnHeroSoulsChanged;
        UserDataEvents.SpikedNogAmountChanged -= OnSpikedNogChanged;
        UserDataEvents.PrimalSoulsAmountChanged -= OnPrimalSoulsChanged;
        UserDataEvents.DisplayScientificNotationToggled -= OnNotationToggled;
        ProgressModeEvents.ProgressModeUpdated -= OnProgressModeUpdated;
        Controllers.RemoveInitListener(OnControllersInitialized);
    }

    /// <summary>
    /// True if at least one of the given bits is set. With only UPDATE_CLICK_DAMAGE (4) waiting,
    /// Has(UPDATE_DPS | UPDATE_CLICK_DAMAGE) tests 4 &amp; 6, which is 4, so it holds.
    /// </summary>
    private bool Has(int anyOf) => (_updateFlags & anyOf) != 0;

    private void OnControllersInitialized()
    {
        (_canUpdate, _updateFlags) = (true, UpdateAll);
        Object.Active = true; // An import or a reset ends a raid without a word.
    }

    /// <summary>
    /// Words such as "idle" and "combo" depend on the language, so all is redrawn. Plain assignment
    /// loses nothing, as UpdateAll contains every flag.
    /// </summary>
    private void OnLanguageChanged(string language) => _updateFlags = UpdateAll;
    private void OnGoldChanged(BigNumber gold) => _updateFlags |= UPDATE_GOLD;
    private void OnDPSUpdated(BigNumber damage) => _updateFlags |= UPDATE_DPS;
    private void OnClickDamageUpdated(BigNumber damage) => _updateFlags |= UPDATE_CLICK_DAMAGE;
    private void OnHeroSoulsChanged(BigNumber souls) => _updateFlags |= UPDATE_SOULS;
    private void OnPrimalSoulsChanged(BigNumber souls, BigNumber gain) => _updateFlags |= UPDATE_ASCENSION_SOULS;
    /// <summary>
    /// The notation changes how numbers are written, not their values, so the five counters are
    /// redrawn and the buttons are left alone.
    /// </summary>
    private void OnNotationToggled(bool isScientific) => _updateFlags |= UpdateNumbers;
    private void OnProgressModeUpdated(bool isOn) => _updateFlags |= UPDATE_PROGRESS_MODE_TOGGLED;
    private void OnZoneChanged(ZoneModel zone) => _updateFlags |= UPDATE_PROGRESS_MODE_AVAILABILITY | UPDATE_CLAN_AVAILABILITY;
    private void OnSpikedNogChanged(uint amount) => _updateFlags |= UPDATE_SPIKED_NOG_BUTTON;
    private void OnItemChanged(ItemModel item) => OnItemsChanged();
    private void OnItemSalvaged(ItemModel item, int slot) => OnItemsChanged();
    private void OnItemsChanged() => _updateFlags |= UPDATE_NEW_ITEMS;

    /// <summary>
    /// Any hero's level can change the souls to be gained, but only the ascension hero asks for the
    /// button at once.
    /// </summary>
    private void OnHeroLeveledUp(HeroModel hero, long levelBefore, long levelAfter) =>
        _updateFlags |= UPDATE_ASCENSION_SOULS | (hero.id == AscensionHero ? UPDATE_ASCENSION_BUTTON : 0);

    /// <summary>
    /// Hides the whole HUD for the raid. The subscriptions stay, so Show is still called when the
    /// fight ends.
    /// </summary>
    private void Hide(FightModel fight) => Object.Active = false;
    private void Show(FightModel fight) => Object.Active = true;
}
