/*
 * Reads the labels that belong to the monster: its name with level or reward, its remaining life,
 * and large numbers in both notations. A test opens the field with the save it needs, spawns a
 * monster through the base class and looks for the texts on the Host. Presents of the minigame
 * must show no such labels.
 */
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Tests.Screen;

public sealed class MonsterInfoTests : FieldTest
{
    [Theory]
    [InlineData(7, false, "Name", "{0}, Lvl 7")]
    [InlineData(100, true, "PrimalName", "{0} - 1 Hero Soul")]
    [InlineData(110, true, "PrimalName", "Primal {0} - 1 Hero Soul")]
    public void Monsters_are_named_with_their_level_or_their_reward(int level, bool isBoss, string line, string expected)
    {
        Open(save => save.highestFinishedZone = level - 1);
        Spawn(level: level, isBoss: isBoss);
        Host.Step();
        Assert.Equal(string.Format(expected, Controllers.monsterController.GetName(Monster)), Host.Find(line).Require<Label>().Text);
        // Both "Name" and "PrimalName" end in "Name", so this makes sure that only one of the two
        // lines has text at a time.
        Assert.Single(Active<Label>(), label => label.Object.Name.EndsWith("Name") && label.Text.Length > 0);
    }

    /// <summary>
    /// 99.9 has to read 99, for the number is cut and not rounded up to 100. At zero a word takes
    /// its place, and which one depends on the boss.
    /// </summary>
    [Theory]
    [InlineData(99.9, false, "99 HP")]
    [InlineData(0, true, "Rekt!")]
    [InlineData(0, false, "Dead!")]
    public void The_life_is_told_until_there_is_none(double life, bool isBoss, string expected)
    {
        Open();
        Spawn(isBoss: isBoss);
        Monster.curLife = life;
        MonsterEvents.MonsterHealthChanged(Monster);
        Host.Step();
        Assert.NotNull(Host.FindText(expected));
    }

    [Fact]
    public void All_numbers_follow_the_notation()
    {
        Open(save => (save.latestBuildLoaded, save.transcendent, save.highestFinishedZone, save.ancientSoulsTotal) = (BuildInfo.BUILD, true, 999, 1e7));
        Spawn(level: 1000, isBoss: true);
        Monster.curLife = 5e9;
        Host.Step();
        // No event tells of the new life; the step alone has to bring it to the label. The same
        // 5e9 must read 5.000e9 after the toggle, although the life has not changed in between.
        Assert.NotNull(Host.FindText("5,000M HP"));
        Controllers.settingsController.ToggleShowScientificNotation();
        Host.Step();
        Assert.NotNull(Host.FindText("5.000e9 HP"));
        Assert.Matches(@"\+\d\.\d+e\d+ ", Host.Find("Transcendent").Require<Label>().Text);
    }

    [Fact]
    public void Presents_have_no_life_to_show()
    {
        Open();
        var presents = new ZoneModel();
        presents.SetFightModel(FightModel.GetMinigameFightModel(1));
        ZoneEvents.ZoneChanged(presents);
        Assert.Null(Host.Stage.Find("MonsterInfo"));
        // The flag is set before Spawn, so that the new monster arrives as a present. Once it is
        // cleared, the next spawn has to bring the labels back, here with level 8.
        Monster.isMiniGame = true;
        Spawn();
        Assert.Null(Host.Stage.Find("MonsterInfo"));
        Monster.isMiniGame = false;
        Spawn(level: 8);
        Assert.NotNull(Host.FindText("Lvl 8"));
    }
}
