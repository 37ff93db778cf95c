/*
 * Registers the whole game screen at stages from a new player to the latest game, and once more
 * for each season. Travel writes the zones into the save, then Hire, PlayForMinutes, PlayForHours
 * and PlayForMonths bring the running game to a matching state through its controllers, and Fight
 * lets time pass under steady clicks. So Travel belongs in the save step and the others in the
 * play step. Other pages use Travel and the play helpers too, so a change here alters their
 * pictures as well.
 */
using Client.Screen;
using Engine.Hosts;
using GameScenes;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using SkiaSharp;

namespace Gallery.Pages;

/// <summary>The whole screen at several points of a player's life.</summary>
static class ScreenPages
{
    /// <summary>The shortest season that there is.</summary>
    private static readonly HolidayChecker.DateRange _newYear = new(HolidayChecker.YEAR.end, HolidayChecker.YEAR.start);

    public static void Register(Exhibits exhibits)
    {
        Add("game-new", "The first seconds of a new player", save => save.gold = 0);
        Add("game-next", "The arrow to the second zone", save => Travel(save, 1, 1), host => host.Run(11.5f));
        Add("game-early", "The first minutes; docs/pictures/early.png", save => Travel(save, 4, 3), PlayForMinutes);
        Add("game-later", "A later land; docs/pictures/later.png", save => Travel(save, 100, 99), host =>
        {
            PlayForHours();
            Fight(host, seconds: 7.6f);
        });
        Add("game-boss", "The first boss", save => Travel(save, 5, 4), host =>
        {
            Hire("1.284e9", 10, 10, 10);
            Fight(host, seconds: 2);
        });
        Add("game-hours", "After some ten hours", save => Travel(save, 88, 92), _ => PlayForHours());
        Add("game-help", "What can be asked about", save => Travel(save, 1733, 1760), _ => PlayForMonths(), "Help");
        Add("game-skill", "A skill that is still locked", save => Travel(save, 88, 92), _ => PlayForHours(), "Skill 5");
        Add("game-late", "After months", save => Travel(save, 1733, 1760), _ => PlayForMonths());
        Add("game-latest", "As far as anybody gets", LateGame.MakeUp, _ => LateGame.Play());

        foreach (string season in (string[])["valentines", "lunar"])
            Add("season-" + season, "What the screen wears then", save => Travel(save, 4, 3), host =>
            {
                // These two seasons are switched on at the decor itself, by the name of its child,
                // without touching the dates in HolidayChecker. The name in the list must
                // therefore be the name of that child.
                foreach (var decor in host.Stage.FindAll<HolidayDecorView>())
                    decor.Object.Find(season)!.Active = true;
            });
        foreach (var (land, zone) in new[] { ("", 4), ("-coral", 64), ("-kitchens", 74), ("-library", 94) })
        {
            // One season gets the long range and the other the shortest, so that they don't both
            // show. The line below swaps the two ranges. The highest finished zone is one less
            // than the current, as for a player who has just arrived.
            Add("season-winter" + land, "A land in winter", save => Travel(save, zone, zone - 1, HolidayChecker.YEAR, _newYear));
            Add("season-halloween" + land, "A land in October", save => Travel(save, zone, zone - 1, _newYear, HolidayChecker.YEAR));
        }

        // Plays first and then runs 1 more, so the total is longer than the steps say: game-next
        // takes 12.5. Pointing comes last, with 0.3 for the tooltip, as the object must be on the
        // stage by then.
        void Add(string name, string summary, Action<UserDataModel> makeUp, Action<HeadlessHost>? play = null, string? pointAt = null) =>
            exhibits.Add(new(name, summary, _ => GameScreenTemplate.BuildForDisplay(), host =>
            {
                play?.Invoke(host);
                host.Run(1);
                if (pointAt == null)
                    return;
                host.MovePointer(host.Find(pointAt));
                host.Run(0.3f);
            })
            { Save = makeUp });
    }

    /// <summary>Sets the seasons, whatever day it is.</summary>
    private static void Travel(UserDataModel save, int zone, int highest, HolidayChecker.DateRange winter, HolidayChecker.DateRange october)
    {
        // These settings belong to HolidayChecker and not to the save, so they outlast this call.
        HolidayChecker.IS_ENABLED = true;
        HolidayChecker.SetChristmas(winter.start, winter.end);
        HolidayChecker.SetHalloween(october.start, october.end);
        Travel(save, zone, highest);
    }

    internal static void Travel(UserDataModel save, int zone, int highest)
    {
        save.currentZoneHeight = zone;
        // Damage per hero is shown only beyond zone 50: a highest zone of 3 hides it, 92 shows it.
        save.shouldShowHeroDps = highest > 50;
        save.highestFinishedZone = save.highestFinishedZonePersist = highest;
    }

    internal static void PlayForMinutes(HeadlessHost host)
    {
        Hire("164", 14, 9, 1);
        Fight(host, seconds: 4.5f);
    }

    private static void Fight(HeadlessHost host, float seconds)
    {
        // The task has to be in place before Run, which is what makes time pass. At one click each
        // 0.25, a fight of 4.5 has about 18. The pointer is moved anew each time, so that a click
        // lands on the monster even if something else moved it.
        host.Stage.Tasks.Every(0.25f, () =>
        {
            host.MovePointer(new SKPoint(775, 420));
            host.Press();
            host.Release();
        });
        host.Run(seconds);
    }

    internal static void PlayForHours()
    {
        Hire("1.284e9", Enumerable.Repeat(125u, 20));
        Controllers.rubiesController.AddRubies(148, RubiesOrigin.None);
        // Skill 5 must stay out of this list, since game-skill points at it as the one that is
        // still locked.
        foreach (uint skill in new uint[] { 1, 2, 3, 4, 6, 8 })
            Controllers.skillsController.UnlockSkill(skill);
        Controllers.skillsController.OnSkillClick(1, true, -1);
        // Skill 2 is clicked with a time 150,000 before the present one, where skill 1 gets -1, so
        // the two are shown at different stages.
        Controllers.skillsController.OnSkillClick(2, true, ServerTimeKeeper.instance.timestamp - 150_000);
    }

    internal static void PlayForMonths()
    {
        // The same steps as for hours, with more of everything: 54 heroes instead of 20, and all
        // skills in the game's unlock order.
        Hire("7.316e91", Enumerable.Repeat(3000u, 54));
        Controllers.rubiesController.AddRubies(21480, RubiesOrigin.None);
        foreach (uint skill in Controllers.skillsController.skillUnlockOrder)
            Controllers.skillsController.UnlockSkill(skill);
        foreach (uint skill in new uint[] { 1, 2, 5, 8 })
            Controllers.skillsController.OnSkillClick(skill, true, -1);
    }

    /// <summary>The first heroes at these levels, with the upgrades that they allow, and some gold left.</summary>
    private static void Hire(string gold, params IEnumerable<uint> levels)
    {
        var purse = Controllers.goldController;
        // A purse this full pays for all levels and upgrades; the last line replaces what is left
        // with the wanted sum. Zip stops at the shorter side, so 14, 9 and 1 level three heroes
        // and leave the rest alone. Upgrades come after the levels, because the levels decide
        // which are available.
        purse.SetGold(new BigNumber("1e30000"));
        foreach (var (hero, level) in Controllers.heroesController.GetHeroesArray().Zip(levels))
            Controllers.heroesController.LevelUpHero(hero, level);
        Controllers.upgradesController.BuyAllAvailableUpgrades();
        purse.SetGold(new BigNumber(gold));
    }
}
