using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Tests.Gameplay;

public sealed class SpecialFightTests : PlayedGameTest
{
    private readonly List<string> _messages = [];

    public SpecialFightTests() => GameEvents.ShowGeneralMessage += _messages.Add;

    private static ZoneModel Zone => Game.Instance.currentZone;

    [Fact]
    public void A_wounded_titan_falls_and_the_player_goes_back()
    {
        Simulation.Start();
        Frame();
        var home = Zone;
        StartFight(startLife: 500);
        Assert.True(Zone.isTitanZone);

        // Each click takes 300 of his 1000.
        Click(2);
        Assert.Equal(["Immortal Defeated!"], _messages);
        Assert.False(Controllers.clickCounter.AddUserClick(Zone, 1));

        var titan = Game.Instance.currentMonster;
        Simulation.Run(TimeSpan.FromSeconds(2.3));
        Assert.True(Zone.isTitanZone);
        Assert.Same(titan, Game.Instance.currentMonster);
        Simulation.Run(TimeSpan.FromSeconds(0.4));
        Assert.Same(home, Zone);
        Assert.Equal(77, Save.skillClickstormEnd);
        Assert.True(Game.Instance.currentMonster.curLife > 0);
    }

    [Fact]
    public void A_fresh_titan_is_followed_by_a_stronger_one()
    {
        Simulation.Start();
        StartFight(startLife: 1000);
        Click(4);
        Assert.Equal(["OVERKILL!"], _messages);
        Simulation.Run(TimeSpan.FromSeconds(0.6));
        Assert.Equal(2000, Game.Instance.currentMonster.curLife);
    }

    [Fact]
    public void A_fight_ends_with_its_time()
    {
        Simulation.Start();
        var home = Zone;
        StartFight(startLife: 1000);
        Simulation.Run(TimeSpan.FromSeconds(31));
        Assert.True(Zone.frozen);
        Simulation.Run(TimeSpan.FromSeconds(3));
        Assert.Same(home, Zone);
        Assert.Empty(_messages);
    }

    [Fact]
    public void A_mini_game_cuts_a_titan_fight_short()
    {
        Simulation.Start();
        var home = Zone;
        StartFight(startLife: 1000);
        GameEvents.PlayMinigame();
        Assert.True(Zone.isMiniGameZone);
        Simulation.Run(TimeSpan.FromSeconds(20));
        Assert.Same(home, Zone);
    }

    private static void StartFight(BigNumber startLife)
    {
        var fight = FightModel.GetTitanModel(1, isPurchasedFight: false, isTestFight: true);
        fight.startLife = startLife;
        fight.clickstormEnd = 77;
        GuildEvents.StartRaidFight(fight);
    }
}
