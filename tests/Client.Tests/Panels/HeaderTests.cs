/*
 * Checks the damage texts and the level steps above the lists. Play loads a save, Host.Show puts
 * up just the template under test, and a Step lets the views take up what the controllers or the
 * input have changed.
 */
using Client.Panels;
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Tests.Panels;

public sealed class HeaderTests : ClientTest
{
    [Fact]
    public void Damage_follows_the_heroes()
    {
        Play(new UserDataModel { gold = 1e6 });
        Host.Show(PanelHeaderTemplate.Build());
        Host.Step();
        Assert.Equal(["0 DPS", "1 Click Damage"], Host.VisibleTexts());

        // Three levels of one hero and two of another lift the texts from 0 and 1 to 10 and 4.
        Controllers.heroesController.LevelUpHero(Controllers.heroesController.GetHero(1), 3);
        Controllers.heroesController.LevelUpHero(Controllers.heroesController.GetHero(2), 2);
        Host.Step();
        Assert.Equal(["10 DPS", "4 Click Damage"], Host.VisibleTexts());
    }

    [Fact]
    public void The_chosen_step_follows_buttons_and_keys_and_counts_for_autoclickers_too()
    {
        Play(new UserDataModel());
        Host.Show(new SceneObject("Panel", new InputChecker(), new HeroLevelInputChecker()) { Children = { LevelScalePanelTemplate.Build(TabButtonType.HeroesTab) } });
        Host.Click("Step_2");
        Host.Step();
        // Index 2 stands for 25 levels, and the autoclickers' own input has to move along with it.
        Assert.Equal((2, 25u), (LevelInputs.autoclickerLevelInputs.GetKeyIndex(), Controllers.levelUpController.GetHeroLevelIncrement()));
        Assert.Equal([2], Chosen());

        Host.Tap(Key.T);
        Host.Step();
        Assert.Equal([3], Chosen());

        // Lists all lit steps, so comparing with a single index also proves that the previous one
        // went dark.
        IEnumerable<int> Chosen() => Enumerable.Range(0, 5).Where(i => Host.Find($"Step_{i}").Require<ButtonLook>().IsChosen);
    }

    [Theory]
    [InlineData(TabButtonType.AncientsTab)]
    [InlineData(TabButtonType.OutsidersTab)]
    [InlineData(TabButtonType.RelicsTab)]
    public void Steps_wait_until_there_is_something_to_buy(TabButtonType tab)
    {
        Play(new UserDataModel());
        Host.Show(LevelScalePanelTemplate.Build(tab));
        Assert.Empty(Host.VisibleTexts());
    }
}
