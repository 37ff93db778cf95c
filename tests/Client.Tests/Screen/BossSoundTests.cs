/*
 * Checks which events of the game are heard, by the ids gathered in the inherited list Sounds.
 * Most tests open the still field with Open and raise the events by hand. The escape of a boss
 * needs time that runs, so that test plays a GameScene on the same Host and connects Sounds to
 * AudioEvents itself.
 */
using GameScenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Screen;

public sealed class BossSoundTests : FieldTest
{
    [Fact]
    public void A_boss_is_heard_and_others_are_not()
    {
        Open();
        foreach (int level in (int[])[4, 5])
        {
            var zone = new ZoneModel { level = level, height = level };
            Sounds.Clear();
            ZoneEvents.ZoneChanged(zone);
            ZoneEvents.ZoneFinished(zone);
            // Only ids from BossAppears to BossEscapes are compared, so other sounds of a zone do
            // not matter, while an escape heard here would fail. Level 5 gives two sounds in this
            // order, level 4 none.
            uint[] expected = level == 5 ? [SoundIds.BossAppears, SoundIds.BossBeaten] : [];
            Assert.Equal(expected, Sounds.Where(sound => sound is >= SoundIds.BossAppears and <= SoundIds.BossEscapes));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_boss_that_escapes_is_heard_also_when_the_heroes_fall_back(bool isProgressMode)
    {
        using var game = new GameScene(save => (save.highestFinishedZone, save.currentZoneHeight) = (4, 5), host: Host);
        AudioEvents.PlaySFX += Sounds.Add;
        if (isProgressMode)
            Controllers.settingsController.EnableProgressMode();
        // The clock runs out within the half second that follows. In progress mode the heroes then
        // drop from zone 5 to 4, otherwise they stay; the sound comes once either way.
        Game.Instance.currentZone.timeLeft = 0.1f;
        Host.Run(0.5f);
        Assert.Equal(isProgressMode ? 4 : 5, Game.Instance.currentZone.level);
        Assert.Single(Sounds, SoundIds.BossEscapes);
    }

    [Fact]
    public void An_immortal_that_falls_is_heard()
    {
        Open();
        MonsterEvents.ShowMonsterDeath(new MonsterModel());
        Assert.DoesNotContain(SoundIds.BossBeaten, Sounds);
        MonsterEvents.ShowMonsterDeath(new MonsterModel { isNewImmortal = true });
        Assert.Contains(SoundIds.BossBeaten, Sounds);
    }

    [Fact]
    public void Great_moments_and_visitors_are_heard()
    {
        Open();
        // Drops what opening has left in the list, since the comparison below covers the whole
        // list and its order.
        Sounds.Clear();
        AchievementEvents.AchievementUnlocked(StaticData.GetAllData<AchievementData>().First());
        GameEvents.PlayerAscended(new UserDataModel());
        GameEvents.PlayerTranscended(new UserDataModel());
        ClickableEvents.SpawnClickable(1);
        Assert.Equal([SoundIds.Achievement, SoundIds.Ascension, SoundIds.Transcension, SoundIds.Visitor], Sounds);
    }
}
