/*
 * Checks the short effects and notices around ascensions, skills and achievements, and that they
 * give way to clicks, popups and the effects setting. Play starts a game whose save is rich enough
 * to ascend, and Ascend goes through the real popup and returns 0.1 seconds after the click on
 * "Yes". The waits in the tests count on from that moment, so a change to those in Ascend shifts
 * them as well.
 */
using Client.Popups;
using Client.Screen;
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;

namespace Client.Tests.Screen;

/// <summary>Great moments are seen, and hold nobody up.</summary>
[Collection("Logic")]
public sealed class MomentTests
{
    [Theory]
    [InlineData("desktop", true, true)]
    [InlineData("phone", true, true)]
    [InlineData("phone", false, false)]
    public void An_ascension_is_celebrated_unless_effects_are_off(string display, bool hasEffects, bool isCelebrated)
    {
        using var game = Play(display);
        // This flips the setting, so the case relies on a new save having its effects on.
        if (!hasEffects)
            Controllers.settingsController.ToggleVFX();
        Ascend(game);
        Assert.Equal(isCelebrated, game.Host.Stage.Find("Ascension") != null);
        game.Host.Run(1.5f);
        Assert.Null(game.Host.Stage.Find("Ascension"));
    }

    [Fact]
    public void A_click_ends_the_celebration_and_does_what_it_always_does()
    {
        using var game = Play("desktop");
        Ascend(game);
        double clicks = Controllers.userDataController.GetUserDataModel().totalClicks;
        // The second half of a double click on "Yes".
        game.Host.Click("HitArea");
        // The click just before came 0.1 seconds after "Yes" and must leave the celebration alone;
        // the next one, 0.3 seconds later, must end it. Both still hit the monster, hence the two
        // clicks more at the end.
        game.Host.Run(0.3f);
        Assert.NotNull(game.Host.Stage.Find("Ascension"));

        game.Host.Click("HitArea");
        game.Host.Run(0.1f);
        Assert.Null(game.Host.Stage.Find("Ascension"));
        Assert.Equal(clicks + 2, Controllers.userDataController.GetUserDataModel().totalClicks);
    }

    [Fact]
    public void What_opens_by_itself_comes_after_the_celebration()
    {
        using var game = Play("desktop");
        Ascend(game);
        ItemEvents.AscensionItemRewarded(Controllers.itemsController.GetNextAscensionItem(false));
        // At 0.6 seconds after "Yes" the reward still waits for the celebration; at 1.6 seconds
        // its popup has to be open.
        game.Host.Run(0.5f);
        Assert.Equal(0, Popup.GetNumOpenPopups());
        game.Host.Run(1);
        Assert.Equal(1, Popup.GetNumOpenPopups());
    }

    [Fact]
    public void Only_the_player_lights_up_the_air_with_a_skill()
    {
        using var game = Play("desktop");
        Controllers.skillsController.UnlockSkill(1);
        Controllers.skillsController.UnlockSkill(2);
        game.Host.Run(0.2f);
        // The skill is used here without its button, as something other than the player would do
        // it, and no ring may appear.
        Controllers.skillsController.OnSkillClick(2, true, -1);
        game.Host.Step();
        Assert.Empty(game.Host.Stage.FindAll<RingWave>());
        game.Host.Click("Skill 1");
        Assert.Single(game.Host.Stage.FindAll<RingWave>());
        game.Host.Run(0.5f);
        Assert.Empty(game.Host.Stage.FindAll<RingWave>());
    }

    [Fact]
    public void Skills_that_follow_one_another_fast_do_not_flicker()
    {
        using var game = Play("desktop");
        foreach (uint skill in (uint[])[1, 2, 3, 4, 6])
            Controllers.skillsController.UnlockSkill(skill);
        game.Host.Run(0.2f);
        var flashes = new HashSet<RayFan>();
        foreach (int skill in (int[])[1, 2, 3, 4, 6])
        {
            game.Host.Click($"Skill {skill}");
            // The set holds a fan that is seen after several clicks only once. Five skills 0.15
            // seconds apart may therefore bring three fans at most, not one each.
            flashes.UnionWith(game.Host.Stage.FindAll<RayFan>());
            game.Host.Run(0.15f);
        }
        Assert.InRange(flashes.Count, 1, 3);
    }

    [Fact]
    public void An_achievement_is_told_after_the_popup_that_covers_it()
    {
        using var game = Play("desktop");
        game.Host.Run(5);
        Popup.ShowMessage("Read this first.");
        AchievementEvents.AchievementUnlocked(StaticData.GetAllData<AchievementData>().First());
        game.Host.Run(1);
        // The notice is held back rather than lost: it must appear once the popup is closed.
        Assert.Null(game.Host.FindText("ACHIEVEMENT"));
        Popup.CloseAllPopups();
        game.Host.Run(0.2f);
        Assert.NotNull(game.Host.FindText("ACHIEVEMENT"));
    }

    [Fact]
    public void The_first_ascension_tells_of_the_souls_that_it_brings_beside_those_promised()
    {
        using var game = Play("desktop");
        game.Host.Run(5);
        Ascend(game);
        game.Host.Run(2);
        // The save already holds 40 primalSouls; the 10 in this message come on top of them.
        Assert.NotNull(game.Host.FindText("+10 Hero Souls"));
    }

    [Fact]
    public void An_achievement_stays_above_the_monster_beside_a_wide_counter_of_souls()
    {
        using var game = Play("desktop");
        game.Host.Run(5);
        AchievementEvents.AchievementUnlocked(StaticData.GetAllData<AchievementData>().First());
        game.Host.Run(1);
        // Makes sure that the counter of souls is on the screen, for without it the position below
        // would prove nothing.
        Assert.NotNull(game.Host.FindText("Ascend for"));
        // The icon tells the notice from other texts. It has to stand at the height of its own
        // origin, not be pushed aside by the counter.
        var notice = Assert.Single(game.Host.Stage.FindAll<FieldText>(), text => text.icon != null);
        Assert.Equal(game.Host.Stage.Find<AchievementNotice>()!.origin.Position.Y, notice.Object.Position.Y, 0.01f);
    }

    private static GameScene Play(string display) => new(
        save => (save.primalSouls, save.gold, save.highestFinishedZonePersist) = (40, 1e30, 200), arguments: ["--display", display]);

    /// <summary>
    /// Raises the hero of the ascension upgrade straight to level 1000, then confirms the popup as
    /// a player would. The last line expects exactly one reset, so a failed ascension shows here
    /// and not in the caller, and the method can be used once in a game.
    /// </summary>
    private static void Ascend(GameScene game)
    {
        Controllers.heroesController.GetHero(StaticData.GetData<UpgradeData>(UpgradesController.ASCENSION_ID)!.heroId).level = 1000;
        Popup.ShowAscensionPopup();
        game.Host.Run(0.6f);
        game.Host.Click("Yes");
        game.Host.Run(0.1f);
        Assert.Equal(1, Controllers.userDataController.GetNumWorldResets());
    }
}
