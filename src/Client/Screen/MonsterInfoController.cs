/*
 * Keeps the name, level and life of the current monster on screen. Event handlers draw nothing;
 * they set bits in _updateFlags, and OnUpdate reads the monster from the game and redraws the
 * marked parts. Several hits in one frame thus cost one redraw. The object hides itself for mini
 * games and is switched on again by the next ordinary monster or zone, so its handlers have to
 * work while it is inactive.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Screen;

/// <summary>Says who is fought, and how much life is left.</summary>
public sealed class MonsterInfoController : Component
{
    /// <summary>
    /// Flags are single bits and can be combined: 1 | 2 asks for both parts. UPDATE_ALL has its low
    /// 24 bits set and so contains both.
    /// </summary>
    private const int UPDATE_CURRENT_MONSTER = 1;
    private const int UPDATE_MONSTER_HEALTH = 2;
    private const int UPDATE_ALL = 0xFFFFFF;

    public Label? nameText;

    /// <summary>A primal boss is named with the hero souls that it pays.</summary>
    public Label? primalNameText;
    public Label? transcendentNameText;
    public FieldText? healthText;
    public Bar? healthSlider;
    /// <summary>
    /// MonsterInfoTemplate assigns the same Bar to healthSlider and healthFill, so one graphic gets
    /// its length through the one and its colour through the other.
    /// </summary>
    public Graphic? healthFill;
    public ColorGradient? healthGradient;

    private int _updateFlags;

    /// <summary>The monster after presents brings its life along in the middle of a frame.</summary>
    protected override void OnEnabled() => OnUpdate();

    /// <summary>
    /// Tied to start and destruction, not to enabling: OnShowSpawnedMonster must be heard while the
    /// object is inactive, as it switches it on.
    /// </summary>
    protected override void OnStarted()
    {
        GameEvents.LanguageChanged += OnLanguageChanged;
        UserDataEvents.DisplayScientificNotationToggled += OnNotationToggled;
        MonsterEvents.ShowSpawnedMonster += OnShowSpawnedMonster;
        MonsterEvents.MonsterHealthChanged += OnMonsterHealthChanged;
        MonsterEvents.ShowMonsterDeath += OnMonsterHealthChanged;
        ZoneEvents.ZoneChanged += OnZoneChanged;
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= OnLanguageChanged;
        UserDataEvents.DisplayScientificNotationToggled -= OnNotationToggled;
        MonsterEvents.ShowSpawnedMonster -= OnShowSpawnedMonster;
        MonsterEvents.MonsterHealthChanged -= OnMonsterHealthChanged;
        MonsterEvents.ShowMonsterDeath -= OnMonsterHealthChanged;
        ZoneEvents.ZoneChanged -= OnZoneChanged;
    }

    protected override void OnUpdate()
    {
        // Before the game has started the flags are kept, so the first update afterwards still
        // draws what was asked for.
        if (_updateFlags == 0 || !Game.Instance.started)
            return;
        var monster = Game.Instance.currentMonster;
        if ((_updateFlags & UPDATE_CURRENT_MONSTER) != 0)
            ShowName(monster);
        if ((_updateFlags & UPDATE_MONSTER_HEALTH) != 0)
            ShowHealth(monster);
        _updateFlags = 0;
    }

    private void ShowName(MonsterModel monster)
    {
        string name = Controllers.monsterController.GetName(monster) ?? "";
        bool isPrimal = MonsterAvatarController.IsPrimal(monster);
        // A monster fills either the plain label or the primal one, and the other gets an empty
        // text, which removes what the monster before left there.
        SetName(nameText, isPrimal ? "" : $"{name}, {LevelWord(monster)} {monster.level}");
        SetName(primalNameText, isPrimal ? PrimalName(name, monster.level) : "");
        TextFuncs.SetText(transcendentNameText, isPrimal ? TranscendentReward(monster.level) : "");
    }

    /// <summary>Between the doors of a phone there is little room.</summary>
    private static void SetName(Label? label, string name)
    {
        if (label == null)
            return;
        TextFuncs.SetText(label, name);
        // Follows the new text, whose width it has to fit. The full title size is passed each
        // time, not the size that an earlier, longer name was given.
        TextFuncs.FitWidth(label, Theme.TitleSize, FieldPlan.Current.NameWidth);
    }

    private static string LevelWord(MonsterModel monster) =>
        monster.isTitan ? LTexts.legacy_immortal_lvl : monster.isNewImmortal ? ITexts.immortal_lvl : LTexts.lvl;

    private static string PrimalName(string name, int level)
    {
        // The bosses of these levels are always primal, which need not be said.
        bool isMilestone = level <= 1000 && level % 100 == 0;
        // With these rules a primal boss at level 300 goes without the word "primal", while those
        // at 105 and at 1100 have it. The souls named here leave out the transcendent ones, which
        // TranscendentReward shows in a label of its own.
        var souls = Controllers.userDataController.GetNonTranscendentPrimalHeroSoulRewards(level);
        return $"{(isMilestone ? "" : PTexts.primal + " ")}{name} - {NumericFuncs.Shorten(souls)} {HTexts.hero_soul}";
    }

    private static string TranscendentReward(int level)
    {
        var player = Controllers.userDataController;
        return player.IsTranscendent()
            ? MiscTexts.s_from_transcendent_power.Localize(" +" + NumericFuncs.Shorten(player.GetTranscendentPrimalHeroSoulRewards(level)))
            : "";
    }

    private void ShowHealth(MonsterModel monster)
    {
        healthText?.SetText(HealthText(monster));
        // The big numbers are divided first and converted after, as either alone may be too large
        // for a double while their ratio is small. 25 of 100 gives 0.25; no life left, or a
        // maximum of 0, gives an empty bar without dividing.
        float part = monster.curLife > 0 && monster.curMaxLife > 0 ? (float)(monster.curLife / monster.curMaxLife).ToDouble() : 0;
        // Clamp lets NaN through, hence the separate test. Life above the maximum shows as a full
        // bar.
        part = float.IsFinite(part) ? Math.Clamp(part, 0, 1) : 0;
        healthSlider?.Value = part;
        if (healthGradient != null)
            healthFill?.Color = healthGradient.Evaluate(part);
    }

    private static string HealthText(MonsterModel monster)
    {
        if (monster.curLife > 0)
            return TextManager.ShortenNumber(monster.curLife.Floor()) + MiscTexts._hp;
        // Asked before the kid-friendly mode, so a beaten boss gets the same word in both modes.
        if (monster.isBoss)
            return RTexts.rekt;
        return Platform.IsKidFriendlyModeEnabled() ? DTexts.defeated_excl : DTexts.dead;
    }

    /// <summary>
    /// A plain assignment loses no pending request, since UPDATE_ALL includes them.
    /// </summary>
    private void OnLanguageChanged(string language) => _updateFlags = UPDATE_ALL;
    private void OnNotationToggled(bool isScientific) => _updateFlags = UPDATE_ALL;

    /// <summary>The last present stands on for a moment when its zone is left.</summary>
    private void OnZoneChanged(ZoneModel zone) => Object.Active = !zone.isMiniGameZone && !Game.Instance.currentMonster.isMiniGame;

    private void OnMonsterHealthChanged(MonsterModel monster) => _updateFlags |= UPDATE_MONSTER_HEALTH;

    private void OnShowSpawnedMonster(MonsterModel monster)
    {
        // Set before Active, because enabling calls OnUpdate at once through OnEnabled. With the
        // flags still empty it would return and leave the previous monster's text for that moment.
        _updateFlags |= UPDATE_CURRENT_MONSTER | UPDATE_MONSTER_HEALTH;
        Object.Active = !monster.isMiniGame;
    }
}
