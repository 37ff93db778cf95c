/*
 * Shows one hero's numbers and upgrades and keeps them current while the popup is open. Setup has
 * to run before the first update, because UpdateDisplay reads the hero it stores. It writes what
 * stays the same, such as the name and description, and creates the upgrade rows. UpdateDisplay
 * then rewrites whatever can change, on each update, and passes the refresh on to the rows kept in
 * _upgradeEntries.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>All there is to know about a hero on a phone, and the place where its upgrades are bought.</summary>
public sealed class HeroDetailsPopupView : Component
{
    /// <summary>
    /// HeroTooltipText holds the same two numbers for the desktop, so a change here belongs there
    /// as well.
    /// </summary>
    private const int FirstLevelWithMarks = 175, LevelsBetweenMarks = 25;
    private const string MarkColor = "#FF3333";

    private HeroModel _hero = null!;
    private UpgradeEntryController[] _upgradeEntries = [];

    public Label dpsText = null!;
    public Label gildText = null!;
    public Label nameText = null!;
    public Label bonusText = null!;
    public Label levelText = null!;
    public Label descriptionText = null!;
    public Image heroIcon = null!;
    public SceneObject upgradesParent = null!;
    public Func<UpgradeEntryController> upgradeEntryPrefab = null!;

    /// <summary>
    /// Meant to be called once per view: it adds rows to upgradesParent and leaves those already
    /// there in place.
    /// </summary>
    public void Setup(HeroModel hero)
    {
        _hero = hero;
        TextFuncs.SetText(nameText, Controllers.heroesController.GetHeroName(hero));
        // Jokes are shown in English only.
        descriptionText.Object.Active = LanguageManager.IsInEnglish();
        if (descriptionText.Object.Active)
            TextFuncs.SetText(descriptionText, Controllers.heroesController.GetHeroDescription(hero));
        // The spread runs AddUpgrade for the whole sequence at once, so the rows exist before
        // UpdateDisplay goes through them.
        _upgradeEntries = [.. Controllers.upgradesController.GetUpgradesForHeroWithID(hero.id).Select(AddUpgrade)];
        UpdateDisplay();
    }

    /// <summary>Gold comes in, and skills cool down, while the player reads.</summary>
    protected override void OnUpdate() => UpdateDisplay();

    private UpgradeEntryController AddUpgrade(UpgradeData upgrade)
    {
        var entry = upgradeEntryPrefab();
        upgradesParent.Children.Add(entry.Object);
        entry.Setup(upgrade);
        return entry;
    }

    private void UpdateDisplay()
    {
        var heroes = Controllers.heroesController;
        // The picture is chosen anew on each update, so an unknown hero, or one gilded meanwhile,
        // changes its look without another Setup.
        var picture = BaseHeroEntryController.IsUnknown(_hero) ? Sprites.GetUnknownHero(_hero) : Sprites.GetHero(_hero, _hero.epicLevel > 0, false);
        heroIcon.Picture = picture.At(HeroDetailsPopupTemplate.PictureWidth);
        TextFuncs.SetText(levelText, LTexts.LVL_ + _hero.level.ToString());
        TextFuncs.SetText(gildText, $"{GTexts.gild_damage_bonus_}+{heroes.GetGildBonusText(_hero)}%");
        gildText.Object.Active = _hero.epicLevel > 0;
        TextFuncs.SetText(bonusText, GetMarks());
        // The clicking hero has tap damage in place of damage per second, hence another text and
        // another source for the number.
        TextFuncs.SetText(dpsText, _hero.id == HeroRecord.ClickingHero
            ? TTexts.tap_damage_s.Localize(NumericFuncs.Shorten(heroes.GetCurrentClickDamage(_hero)))
            : DTexts.dps_ + NumericFuncs.Shorten(heroes.GetCurrentAttack(_hero)));
        foreach (var entry in _upgradeEntries)
            entry.UpdateDisplay();
    }

    /// <summary>The next two levels that multiply the damage.</summary>
    private string GetMarks()
    {
        if (_hero.id == HeroRecord.ClickingHero || _hero.level < FirstLevelWithMarks)
            return "";
        // Whole division gives the next multiple of 25 strictly above the level: 190 / 25 is 7, so
        // 175 + 25 = 200, followed by 225. At exactly 200 the two are 225 and 250.
        long next = _hero.level / LevelsBetweenMarks * LevelsBetweenMarks + LevelsBetweenMarks;
        return $"{Describe(next)}\n{Describe(next + LevelsBetweenMarks)}";

        string Describe(long level) =>
            TextManager.Colorize($"{Controllers.heroesController.GetNextMultiplierForHeroLevel(_hero, level)}x", MarkColor) + MiscTexts._damage_at_level_ + level;
    }
}
