/*
 * Turns ids, models and data records into pictures. Init loads a sheet for each kind of picture
 * and must run first, since the sheets are empty until then. Most lookups pass from id to data
 * record, build the drawing's file name from it and ask the sheet. Variants such as a gilded hero
 * are entries of the same sheet under a longer name, so the endings given in Init and those added
 * by the getters must agree.
 */
using Engine.Graphics;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Ui;

/// <summary>
/// The portraits and icons of everything that has an id. Each has its usual size; <c>Sprites.GetIcon(62).At(24)</c> is as
/// sharp in another one. A picture that does not exist is a fault of the content and throws.
/// </summary>
public static partial class Sprites
{
    private const float PortraitWidth = 64;
    private const float IconWidth = 46;

    /// <summary>
    /// Empty sheets instead of null: a lookup before Init fails with the name of the missing
    /// picture, not with a null reference.
    /// </summary>
    private static SpriteSheet icons = SpriteSheet.Empty;
    private static SpriteSheet items = SpriteSheet.Empty;
    private static SpriteSheet heroes = SpriteSheet.Empty;
    private static SpriteSheet titans = SpriteSheet.Empty;
    private static SpriteSheet ancients = SpriteSheet.Empty;
    private static SpriteSheet outsiders = SpriteSheet.Empty;
    private static SpriteSheet clickables = SpriteSheet.Empty;
    private static SpriteSheet mercenaries = SpriteSheet.Empty;
    private static SpriteSheet zoneButtonIcons = SpriteSheet.Empty;

    /// <summary>
    /// Laurel and fish are each read once, when the first hero that wears them is drawn, and then
    /// shared.
    /// </summary>
    private static readonly Lazy<Drawing> _laurel = new(() => LoadDrawing("Ui/hero-laurel.svg"));
    private static readonly Lazy<Drawing> _fish = new(() => LoadDrawing("Ui/hero-fish.svg"));

    /// <summary>The hand that the mouse becomes over what can be clicked.</summary>
    public static Picture? clickPointer { get; private set; }

    public static void Init()
    {
        // Only icons and heroes have a folder for each edition; the other sheets come from the
        // same place in both.
        string edition = Platform.IsKidFriendlyModeEnabled() ? "CensoredContentOverride" : "";
        icons = Load(Path.Combine(edition, "Icons"), IconWidth, _achievementLooks);
        items = Load("Relics", IconWidth);
        // The endings are complete names, not parts to be combined. GetHero puts "_orange" before
        // "_golden", so the double one must be spelled in that order. It is gilded first, which
        // lays the fish above the laurel.
        heroes = Load(Path.Combine(edition, "Heroes"), PortraitWidth,
            ("_golden", Gild), ("_orange", Award), ("_orange_golden", hero => Award(Gild(hero))), ("_halloween", hero => hero.With(shown: ["halloween"])),
            ("_unknown", hero => hero.InTheDark(Theme.Ink, gleaming: "eyes")));
        titans = Load("Monsters", PortraitWidth);
        ancients = Load("Ancients", PortraitWidth);
        outsiders = Load("Outsiders", PortraitWidth);
        // One drawing gives the three layers of a ClickableLook. The blink hides the body and the
        // open eyes and shows the shut ones, so that it can take the place of the face.
        clickables = Load("Clickables", PortraitWidth,
            ("_body", thing => thing.With(hidden: ["face"])),
            ("_face", thing => thing.With(hidden: ["body"])),
            ("_blink", thing => thing.With(shown: ["eyes-shut"], hidden: ["body", "eyes"])));
        mercenaries = Load("Mercenaries", PortraitWidth);
        zoneButtonIcons = Load("ZoneButtons", IconWidth);
        // This sheet is needed for one picture and not kept. Find gives null if the cursor is
        // missing, where the indexer would throw.
        clickPointer = Load("Ui", 32).Find("cursor-hand");
    }

    public static Picture GetHero(uint id, bool isGolden, bool isOrange) => GetHero(Record<HeroData>(id), isGolden, isOrange);
    public static Picture GetHero(HeroModel heroModel, bool isGolden, bool isOrange) => GetHero(heroModel.id, isGolden, isOrange);
    /// <summary>
    /// A hero with both flags is looked up as its file name plus "_orange_golden", one with neither
    /// by the file name alone.
    /// </summary>
    public static Picture GetHero(HeroData heroData, bool isGolden, bool isOrange) =>
        heroes[HeroName(heroData) + (isOrange ? "_orange" : "") + (isGolden ? "_golden" : "")];

    public static Picture GetHalloweenHero(uint id) => GetHalloweenHero(Record<HeroData>(id));
    public static Picture GetHalloweenHero(HeroModel heroModel) => GetHalloweenHero(heroModel.id);
    public static Picture GetHalloweenHero(HeroData heroData) => heroes[HeroName(heroData) + "_halloween"];

    /// <summary>A dark shape with two eyes, for those whom nobody has met.</summary>
    public static Picture GetUnknownHero(HeroModel heroModel) => heroes[HeroName(Record<HeroData>(heroModel.id)) + "_unknown"];

    /// <summary>How the hero looks now: with a fish that waits, dressed up for the season, or gilded.</summary>
    public static Picture GetCurrentHeroPortrait(HeroModel heroModel)
    {
        bool isGolden = heroModel.epicLevel > 0;
        // The order is the priority: a waiting fish hides the seasonal dress, and the dress hides
        // the gilding, as there is no golden variant of it.
        if (Controllers.heroesController.HasHeroOrangeFishWaiting(heroModel))
            return GetHero(heroModel, isGolden, isOrange: true);
        if (HolidayChecker.IsHalloween() && Controllers.heroesController.HasHalloweenSkin(heroModel))
            return GetHalloweenHero(heroModel);
        return GetHero(heroModel, isGolden, isOrange: false);
    }

    public static Picture GetAncient(uint ancientId) => GetAncient(Record<AncientData>(ancientId));
    public static Picture GetAncient(AncientModel ancientModel) => GetAncient(ancientModel.id);
    /// <summary>
    /// Named by iconId, which need not equal the id, and filled up to four digits: 7 becomes
    /// "Ancient0007".
    /// </summary>
    public static Picture GetAncient(AncientData ancientData) => ancients[$"Ancient{ancientData.iconId:0000}"];

    public static Picture GetOutsider(uint outsiderId) => GetOutsider(Record<OutsiderData>(outsiderId));
    public static Picture GetOutsider(OutsiderModel outsiderModel) => GetOutsider(outsiderModel.id);
    public static Picture GetOutsider(OutsiderData outsiderData) => outsiders[$"Outsider{outsiderData.iconId:0000}"];

    public static Picture GetMercenary(MercenaryModel mercenaryModel) => mercenaries[$"Mercenary{mercenaryModel.assetId:0000}"];

    public static Picture GetItem(ItemModel itemModel) => GetItem(Record<ItemImageData>(itemModel.imageId));
    /// <summary>
    /// The file name is a prefix followed by the frame in four digits, so frame 12 ends in "0012".
    /// </summary>
    public static Picture GetItem(ItemImageData imageData) => items[$"{imageData.imagePrefix}{imageData.imageFrame:0000}"];

    public static Picture GetIcon(uint iconId) => icons[$"Icon{iconId:0000}"];

    public static Picture GetUpgradeIcon(uint upgradeId) => GetUpgradeIcon(Record<UpgradeData>(upgradeId));
    public static Picture GetUpgradeIcon(UpgradeData upgradeData) => GetIcon(upgradeData.iconId);

    /// <summary>
    /// Skills are looked up through their controller and not through Record, so the controllers
    /// must exist by then.
    /// </summary>
    public static Picture GetSkillIcon(uint skillId) => GetSkillIcon(Controllers.skillsController.GetSkillData(skillId));
    public static Picture GetSkillIcon(SkillData skillData) => GetIcon(skillData.iconId);

    public static ClickableLook GetClickable(uint iconId) => GetClickable($"Clickable{iconId:0000}");
    public static ClickableLook GetPromoClickable() => GetClickable("Clickable-promo");

    /// <summary>The badge of a level in the zone strip; a land's badges take turns.</summary>
    public static Picture GetZoneButtonIcon(int level)
    {
        var zone = Record<ZoneData>((uint)Controllers.zoneController.GetZoneIdForLevel(level));
        // The remainder counts from 0 and the files from 1. With framesTotal 5, level 5 takes
        // badge 1, level 9 badge 5 and level 10 badge 1 again.
        return zoneButtonIcons[$"tileButton{zone.tile:00}_{level % zone.framesTotal + 1}"];
    }

    /// <summary>Null for a monster that has none.</summary>
    public static Picture? GetTitanPortrait(uint monsterId) => GetTitanPortrait(StaticData.GetData<MonsterData>(monsterId));
    /// <summary>
    /// Null in two cases: the monster's id is unknown, or the sheet holds no drawing of that name.
    /// Hence Find here and not the indexer.
    /// </summary>
    public static Picture? GetTitanPortrait(MonsterData? monsterData) => monsterData == null ? null : titans.Find(monsterData.mobileAsset);

    /// <param name="path">Below <c>content/Art</c>.</param>
    internal static Drawing LoadDrawing(string path) => Drawing.Load(GetPath(path));

    private static ClickableLook GetClickable(string name) => new(clickables[name + "_body"], clickables[name + "_face"], clickables[name + "_blink"]);

    /// <summary>
    /// Shows the drawing's own "golden" parts and lays the laurel over them.
    /// </summary>
    private static Drawing Gild(Drawing hero) => hero.With(shown: ["golden"]).Under(_laurel.Value);

    /// <summary>The fish in the corner says that a present waits.</summary>
    private static Drawing Award(Drawing hero) => hero.Under(_fish.Value);

    /// <summary>
    /// Heroes are named by the file in their asset record, not by a number. A missing asset record
    /// throws.
    /// </summary>
    private static string HeroName(HeroData hero) => Record<AssetData>(hero.assetId).fileName;

    /// <summary>
    /// Turns a missing record into an exception that names its type and id, so that the getters
    /// need no null checks.
    /// </summary>
    private static T Record<T>(uint id) where T : Data =>
        StaticData.GetData<T>(id) ?? throw new KeyNotFoundException($"There is no {typeof(T).Name} {id}.");

    private static SpriteSheet Load(string folder, float width, params ReadOnlySpan<(string, Func<Drawing, Drawing>)> variants) =>
        new(GetPath(folder), width, variants);

    /// <summary>
    /// Starts from the program's own folder, so that the pictures are found whatever the working
    /// directory is.
    /// </summary>
    private static string GetPath(string picture) => Path.Combine(AppContext.BaseDirectory, "content", "Art", picture);
}
