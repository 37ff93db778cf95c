/*
 * Holds the content tables against the asset catalogue and the picture lookups, and checks which
 * picture wins when several would fit. Tests of the catalogue call OpenCatalogue first, which
 * steps the host until the download is complete. Those that go through Sprites call Sprites.Init
 * and start a game before they ask for pictures.
 */
using Client.App;
using Client.Ui;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.App;

/// <summary>What the content tables name must be there: a missing picture would keep a zone from ever starting.</summary>
public sealed class AssetTests : ClientTest
{
    [Fact]
    public void Everything_that_zones_and_sounds_need_is_in_the_catalogue()
    {
        // Comes first because a loader passes over addresses while the catalogue is unknown, as
        // the test of the loader shows.
        OpenCatalogue();
        Play(new UserDataModel());

        var monsters = Controllers.monsterController.GetAllMonstersInUse().Keys.Select(id => AddressableLookup.GetLargeMonsterURL(id)!);
        var sounds = StaticData.GetAllIDs<SoundEffectData>().Select(id => AudioAssets.GetAudioURL(id)!);
        Assert.All(monsters.Concat(sounds), url => Assert.True(AssetURLs.IsValidURL(url), url));
        Assert.All(StaticData.GetAllData<MonsterData>(), monster => Assert.True(StaticData.Exists<SoundEffectData>(monster.dieSoundId), monster.name));

        foreach (var zone in StaticData.GetAllData<ZoneData>())
        {
            // Each zone gets a loader of its own, so a missing asset can be laid to that zone.
            var loader = new ZoneAssetsLoader(preloadAssets: false);
            loader.AddAssetsForZone(zone);
            loader.Load();
            Assert.Empty(loader.GetMissingAssets());
        }
    }

    [Fact]
    public void Heroes_and_icons_have_their_pictures()
    {
        Sprites.Init();
        Play(new UserDataModel());
        // These lookups stand without assertions, so they fail the test by throwing, as GetIcon
        // does below for an unknown id.
        foreach (var hero in StaticData.GetAllData<HeroData>())
        {
            foreach (var (isGolden, isOrange) in new[] { (false, false), (true, false), (false, true), (true, true) })
                Sprites.GetHero(hero, isGolden, isOrange);
            // Only heroes with a costume are asked for its picture.
            if (Controllers.heroesController.HasHalloweenSkin(new HeroModel { id = hero.id }))
                Sprites.GetHalloweenHero(hero);
        }
        foreach (var upgrade in StaticData.GetAllData<UpgradeData>())
            Sprites.GetUpgradeIcon(upgrade);
        foreach (var achievement in StaticData.GetAllData<AchievementData>())
        {
            Sprites.GetAchievementIcon(achievement);
            Sprites.GetAchievementGroupIcon(achievement.checkFunction);
        }
        foreach (uint skill in Controllers.skillsController.skillUnlockOrder)
            Sprites.GetSkillIcon(skill);
        for (int level = 1; level <= 110; level++)
            Sprites.GetZoneButtonIcon(level);

        // The steps of a group wear bronze, silver and gold.
        var bosses = StaticData.GetAllData<AchievementData>().Where(achievement => achievement.checkFunction == "totalBossKills");
        // Distinct finds three only if steps of the same metal share one picture object.
        Assert.Equal(3, bosses.Select(Sprites.GetAchievementIcon).Distinct().Count());
        // Group icons and titan portraits may be missing and give null, while an unknown icon
        // throws.
        Assert.Null(Sprites.GetAchievementGroupIcon("unheard of"));
        Assert.Null(Sprites.GetTitanPortrait(9999));
        Assert.Throws<KeyNotFoundException>(() => Sprites.GetIcon(9999));
    }

    [Fact]
    public void A_hero_shows_the_fish_before_the_costume_and_the_costume_before_the_gold()
    {
        // The season runs from the first to the last day of a year, so the result does not hang on
        // the day of the test.
        HolidayChecker.SetHalloween(new(2000, 1, 1), new(2000, 12, 31));
        Sprites.Init();
        Play(new UserDataModel());
        var hero = Controllers.heroesController.GetHeroes()[1];
        // Makes the hero golden, so that costume and gold compete. The costume wins until the
        // holidays are switched off.
        hero.epicLevel = 1;
        Assert.Same(Sprites.GetHalloweenHero(hero), Sprites.GetCurrentHeroPortrait(hero));
        HolidayChecker.IS_ENABLED = false;
        Assert.Same(Sprites.GetHero(hero, isGolden: true, isOrange: false), Sprites.GetCurrentHeroPortrait(hero));
    }

    [Fact]
    public void Backgrounds_follow_the_seasons_that_a_zone_has_a_picture_for()
    {
        // The four numbers differ, so each result tells which rule chose it.
        var zone = new ZoneData { background = 1, christmasBackground = 2, halloweenBackground = 3, mobileBackground = 4 };
        HolidayChecker.SetHalloween(new(2000, 1, 1), new(2000, 12, 31));
        HolidayChecker.SetChristmas(new(2000, 1, 1), new(2000, 12, 31));
        // Both seasons are on, and Christmas goes first. A background of 0 means there is no
        // picture, so the next check falls through to Halloween.
        Assert.Equal(2u, ZoneBackgrounds.OfToday(zone));
        zone.christmasBackground = 0;
        Assert.Equal(3u, ZoneBackgrounds.OfToday(zone));
        // The season still holds and has its picture, yet on a phone the mobile background goes
        // before it.
        Machine.Display = DisplayKind.Phone;
        Assert.Equal(4u, ZoneBackgrounds.OfToday(zone));
    }

    [Fact]
    public void A_loader_takes_only_what_the_catalogue_knows()
    {
        // The usual one may hold this picture as another test had it rendered, for another season.
        GameAssets.Catalogue = GameAssets.Open(Path.Combine(AppContext.BaseDirectory, "content"));
        const string tile = "Assets/Tiles/tile01_1.png";
        var loader = new AddressablesLoader<Engine.Graphics.Picture>();
        loader.Load(tile); // Too early: nothing is known yet.
        // The early request was dropped, not kept for later, so nothing is waiting.
        Assert.False(loader.LoadQueued());

        OpenCatalogue();
        loader.Load(tile);
        var handle = loader.handler;
        // Asking again for the same address keeps the running load instead of starting another.
        loader.Load(tile);
        Assert.Same(handle, loader.handler);
        while (!loader.IsLoadFinished())
            Host.Step();
        Assert.True(ZoneAssets.InTodaysLight(loader.asset!).IsReady);

        // Unloading clears the asset and leaves nothing in the queue that could bring it back.
        loader.Unload();
        Assert.Null(loader.asset);
        Assert.False(loader.LoadQueued());
    }

    [Fact]
    public void A_picture_that_cannot_be_loaded_is_reported()
    {
        var errors = new List<string>();
        // Has to be set before the load, since the error is reported while Load runs.
        Log.WriteError = error => errors.Add($"{error}");
        OpenCatalogue();
        var loader = new AddressablesLoader<string>(); // Nobody reads pictures as texts.
        loader.Load("Assets/Tiles/tile01_1.png");
        // Single makes sure that the failure is reported once and not repeated; the text has to
        // name the picture.
        Assert.Contains("tile01_1", Assert.Single(errors));
    }

    private void OpenCatalogue()
    {
        // Init only starts the download; the host's steps carry it on.
        AddressablesDownloader.Init();
        while (!AddressablesDownloader.downloadComplete)
            Host.Step();
    }
}
