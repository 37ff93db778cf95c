/*
 * Compares the names of pictures that tables and code use with the files under Art. Check runs the
 * special cases for monsters, heroes and zones, whose drawings need named groups or several files
 * each, and then the plain kinds. For those, CheckNamed takes names fixed in code and CheckAll
 * derives one name from each record. Both turn a whole absent folder into a single remark, while a
 * picture absent from an existing folder is a finding.
 */
using Logic.Content;

namespace ContentCheck.Rules;

/// <summary>Every picture that tables or code name must be drawn. A kind whose folder doesn't exist yet is only mentioned.</summary>
internal static class PictureRules
{
    /// <summary>The icons of the achievement groups and the skills.</summary>
    private static readonly uint[] _iconsNamedByCode =
        [7, 51, 62, 64, 67, 76, 81, 84, 88, 92, 96, 99, 102, 106, 108, 112, 116, 120, 123, 124, 152, 198];

    /// <summary>
    /// The icon of skill 1, 2 and so on. The position is the skill's id minus 1, so skill 1 has
    /// icon 7 and skill 9 has icon 51; changing the order gives skills other icons.
    /// </summary>
    private static readonly uint[] _skillIcons = [7, 108, 81, 67, 112, 123, 124, 76, 51];
    /// <summary>
    /// Numbers in file names, padded to four digits: 6 asks for Clickable0006.svg.
    /// </summary>
    private static readonly uint[] _clickables = [1, 6, 8, 10, 11, 12];
    /// <summary>
    /// Ids of the heroes whose drawing needs the group "halloween" besides "golden".
    /// </summary>
    private static readonly uint[] _heroesInDisguise = [1, 2, 3, 18];
    /// <summary>
    /// Sets of monster ids that may share one asset. All sharers must be within one set: 110 with
    /// 126 passes, 110 with 134 does not.
    /// </summary>
    private static readonly uint[][] _seasonalTwins = [[110, 126], [134, 135], [136, 137]];

    /// <summary>Signs that views show by kind or state. Those of goods are named like the goods.</summary>
    private static readonly string[] _signs =
    [
        "rubies-2", "rubies-3", "rubies-5", "rubies-8", "shop-autoclickers", "shop-halloween", "shop-christmas", "skin", "star-lit", "star-dull",
        "gift-spikedNog", "gift-plimsyCoins", "gift-candyCanes", "gift-forgeCoals", "gift-labelMakers", "purple-fish", "lock", "lock-open",
        "class-1", "class-2", "class-3", "emblem-0", "emblem-1", "emblem-2", "emblem-3", "relic-chest", "hero-chest", "chest-beam", "outsider-ray",
        "present", "floater", "achievement-rim", "offer-stage", "bundle-1", "bundle-2", "bundle-3", "bundle-4", "bundle-5", "bundle-6",
        "season-winter", "season-valentines", "season-lunar", "season-halloween",
    ];

    public static void Check(Findings findings)
    {
        CheckMonsters(findings);
        CheckHeroes(findings);
        CheckZones(findings);

        // This loop doesn't ask for the folder first, so each absent icon is a finding of its own
        // even if there is no Art/Icons.
        foreach (uint icon in _iconsNamedByCode)
            findings.Require(ContentFiles.Exists($"Art/Icons/Icon{icon:0000}.svg"), $"Art/Icons/Icon{icon:0000}.svg", "the game shows this icon; draw it.");
        // Skill ids start at 1 and the array at 0, hence the minus 1. A skill without a record
        // gives null, which equals no icon, and is reported too.
        for (uint skill = 1; skill <= _skillIcons.Length; skill++)
        {
            findings.Require(StaticData.GetData<SkillImageData>(skill)?.iconId == _skillIcons[skill - 1], "skillImages", skill,
                $"the skill's iconId is {_skillIcons[skill - 1]}.");
        }
        CheckAll<UpgradeData>(findings, "Icons", "upgrades", upgrade => $"Icon{upgrade.iconId:0000}");
        CheckAll<AchievementData>(findings, "Icons", "achievements", achievement => $"Icon{achievement.iconId:0000}");
        CheckNamed(findings, "Ui", _signs);
        CheckAll<PremiumItemData>(findings, "Ui", "premiumItems", item => $"shop-{item.internalName}");
        // Helpers have no padding in their names, helper1 to helper9, but mercenaries have four
        // digits, Mercenary0001 to Mercenary0018. The names must match the files exactly.
        CheckNamed(findings, "Helpers", [.. ContentRules.Range(1, 9).Select(id => $"helper{id}")]);
        CheckNamed(findings, "Mercenaries", [.. ContentRules.Range(1, 18).Select(id => $"Mercenary{id:0000}")]);
        CheckNamed(findings, "Clickables", [.. _clickables.Select(id => $"Clickable{id:0000}"), "Clickable-promo"]);
        CheckAll<ItemImageData>(findings, "Relics", "itemImages", image => $"{image.imagePrefix}{image.imageFrame:0000}");
        CheckAll<AncientData>(findings, "Ancients", "ancients", ancient => $"Ancient{ancient.iconId:0000}");
        CheckAll<OutsiderData>(findings, "Outsiders", "outsiders", outsider => $"Outsider{outsider.iconId:0000}");
    }

    private static void CheckMonsters(Findings findings)
    {
        foreach (var monster in StaticData.GetAllData<MonsterData>())
        {
            // An assetId without a record is reported here, and the drawing is looked at only if
            // the record exists, so one wrong id doesn't lead to a second finding about a file
            // without a name.
            findings.RequireExisting<AssetData>(monster.assetId, "monsters", monster.id, "assetId");
            if (StaticData.GetData<AssetData>(monster.assetId) is { } asset)
                RequireGroups(findings, "monsters", monster.id, $"Art/Monsters/{asset.fileName}.svg", "body", "eyes", "eyes-shut");
        }
        // Each group holds the monsters that share one assetId, so a group of more than one means
        // a picture that is used again.
        foreach (var figure in StaticData.GetAllData<MonsterData>().GroupBy(monster => monster.assetId))
        {
            // Only the bosses of a season are there twice, for two editions of the game.
            bool isAllowed = figure.Count() == 1 || _seasonalTwins.Any(twins => figure.All(monster => twins.Contains(monster.id)));
            // The finding stands at the last monster of the group, and Join names all of them. The
            // asset may have no record, so its file name is read with care for null.
            findings.Require(isAllowed, "monsters", figure.Last().id,
                $"{StaticData.GetData<AssetData>(figure.Key)?.fileName} is the picture of monsters {Join(figure)}; draw each its own.");
        }
    }

    private static void CheckHeroes(Findings findings)
    {
        foreach (var hero in StaticData.GetAllData<HeroData>())
        {
            findings.RequireExisting<AssetData>(hero.assetId, "heroes", hero.id, "assetId");
            if (StaticData.GetData<AssetData>(hero.assetId) is not { } asset)
                continue;
            // Each hero needs the group "golden"; the few in disguise need a second one in the
            // same drawing.
            string[] groups = _heroesInDisguise.Contains(hero.id) ? ["golden", "halloween"] : ["golden"];
            RequireGroups(findings, "heroes", hero.id, $"Art/Heroes/{asset.fileName}.svg", groups);
        }
    }

    private static void CheckZones(Findings findings)
    {
        foreach (var zone in StaticData.GetAllData<ZoneData>())
        {
            // The finding is placed at the zone rather than at the file, because the zone's record
            // is what asks for the picture.
            void Require(string file) =>
                findings.Require(ContentFiles.Exists(file), "zones", zone.id, $"there is no {file}; without it the zone never finishes loading.");

            // Each frame needs two files, the tile and its button. A zone with tile 3 and
            // framesTotal 2 asks for tile03_1, tile03_2, tileButton03_1 and tileButton03_2.
            foreach (uint frame in ContentRules.Range(1, zone.framesTotal))
            {
                Require($"Art/Tiles/tile{zone.tile:00}_{frame}.svg");
                Require($"Art/ZoneButtons/tileButton{zone.tile:00}_{frame}.svg");
            }
            // The tiles of the bosses are named like the frames but need no button. An id of 0
            // asks for no picture.
            foreach (uint frame in (uint[])[zone.bossTileId, zone.subBossTileId])
            {
                if (frame != 0)
                    Require($"Art/Tiles/tile{zone.tile:00}_{frame}.svg");
            }
            // Backgrounds for a season or for mobile are optional in the same way: 0 is skipped,
            // and any other number must have its file.
            foreach (uint background in (uint[])[zone.background, zone.christmasBackground, zone.halloweenBackground,
                zone.mobileBackground, zone.mobileChristmasBackground, zone.mobileHalloweenBackground])
            {
                if (background != 0)
                    Require($"Art/Backgrounds/bg{background:0000}.svg");
            }
        }
        // Only the main background has to be unique; those for seasons and mobile may be shared.
        // Zones whose background is 0 form a group as well, so two of them are reported.
        foreach (var place in StaticData.GetAllData<ZoneData>().GroupBy(zone => zone.background))
        {
            findings.Require(place.Count() == 1, "zones", place.Last().id, $"bg{place.Key:0000} is the background of zones {Join(place)}; draw each its own.");
        }
    }

    /// <summary>Pictures that only the code names.</summary>
    private static void CheckNamed(Findings findings, string folder, string[] names)
    {
        // With no folder, one remark lists all the names, which keeps a kind that nobody has drawn
        // from flooding the findings.
        if (!ContentFiles.HasFolder($"Art/{folder}"))
            findings.Remarks.Add($"Not drawn yet: Art/{folder}, {names.Length} pictures: {string.Join(", ", names)}.");
        else
            foreach (string name in names)
                findings.Require(ContentFiles.Exists($"Art/{folder}/{name}.svg"), $"Art/{folder}/{name}.svg", "the game shows this picture; draw it.");
    }

    /// <summary>
    /// Here getName turns a record into a file name without folder and extension, while table only
    /// serves the messages and the place of the finding.
    /// </summary>
    private static void CheckAll<T>(Findings findings, string folder, string table, Func<T, string> getName) where T : Data
    {
        var records = StaticData.GetAllData<T>();
        if (!ContentFiles.HasFolder($"Art/{folder}"))
        {
            // Several records may name the same picture, so the remark counts distinct names:
            // three upgrades with icons 5, 5 and 9 need 2 pictures.
            findings.Remarks.Add($"Not drawn yet: Art/{folder}, {records.DistinctBy(getName).Count()} pictures for {table}.json.");
            return;
        }
        foreach (var record in records)
        {
            string file = $"Art/{folder}/{getName(record)}.svg";
            findings.Require(ContentFiles.Exists(file), table, record.id, $"there is no {file}; draw it or name another one.");
        }
    }

    /// <summary>The parts that move or that are shown at times.</summary>
    private static void RequireGroups(Findings findings, string table, uint id, string file, params string[] groups)
    {
        // The finding has to come before the early return. Without that return, reading an absent
        // file would throw and end the check.
        findings.Require(ContentFiles.Exists(file), table, id, $"there is no {file}; draw it or name another one in assets.json.");
        if (!ContentFiles.Exists(file))
            return;
        // The drawing is searched as plain text, so the id must be written exactly as id="eyes",
        // with double quotes. The closing quote keeps "eyes" from being found in "eyes-shut".
        string drawing = File.ReadAllText(ContentFiles.GetPath(file));
        foreach (string group in groups)
            findings.Require(drawing.Contains($"id=\"{group}\""), file, $"has no group \"{group}\"; see docs/art.md.");
    }

    /// <summary>
    /// IEnumerable is covariant, so groups of monsters and of zones both fit this parameter.
    /// Monsters 110 and 126 become "110, 126".
    /// </summary>
    private static string Join(IEnumerable<Data> records) => string.Join(", ", records.Select(record => record.id));
}
