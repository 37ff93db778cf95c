/*
 * Checks the strip of zone buttons in the real game scene: which zones it offers, how it travels
 * and scrolls, and the arrow that helps new players. Play creates the game with a current zone and
 * a highest finished one, and the tests then read the levels of the active buttons from left to
 * right. The game lives in static state, so the class is in the collection "Logic".
 */
using Client.Ui;
using GameScenes;
using Logic.Gameplay;

namespace Client.Tests.Screen;

[Collection("Logic")]
public sealed class ZoneStripTests : IDisposable
{
    /// <summary>
    /// Set by Play, which each test has to call first; Dispose relies on it too.
    /// </summary>
    private GameScene _game = null!;

    public void Dispose() => _game.Dispose();

    private void Play(int zone, int highest) => _game = new GameScene(save => (save.currentZoneHeight, save.highestFinishedZone) = (zone, highest));

    private IEnumerable<ZoneSelectorButtonController> Buttons =>
        _game.Host.Find("ZoneStrip").GetAllInChildren<ZoneSelectorButtonController>(withInactive: false);

    private int[] Levels => [.. Buttons.Select(button => button.level)];

    /// <summary>
    /// The strip reaches two zones to each side of the current one, but not below 1 nor beyond the
    /// zone after the highest finished one. So 20 of 20 ends at 21, while 20 of 40 reaches 22. At
    /// 96 of 34 nothing follows the current zone, though the two before it are still shown.
    /// </summary>
    [Theory]
    [InlineData(1, 0, new[] { 1 })]
    [InlineData(2, 1, new[] { 1, 2 })]
    [InlineData(20, 20, new[] { 18, 19, 20, 21 })]
    [InlineData(20, 40, new[] { 18, 19, 20, 21, 22 })]
    [InlineData(1, 2, new[] { 1, 2, 3 })]
    [InlineData(1, 3, new[] { 1, 2, 3 })]
    [InlineData(96, 34, new[] { 94, 95, 96 })]
    public void Shows_the_open_zones_around_the_current_one_and_a_way_to_all_others(int zone, int highest, int[] levels)
    {
        Play(zone, highest);
        Assert.Equal(levels, Levels);
        Assert.Equal(highest > 2, _game.Host.Stage.Find("Right") != null);
        Assert.Equal(zone, Buttons.Single(button => button.glow.Active).level);
    }

    [Fact]
    public void A_click_travels_and_the_strip_follows()
    {
        Play(20, 40);
        _game.Host.Click(Buttons.Last().Object);
        _game.Host.Run(0.1f);
        Assert.Equal(22, Game.Instance.currentZone.level);
        Assert.Equal([20, 21, 22, 23, 24], Levels);
        Assert.NotNull(_game.Host.FindText("Lvl 22"));
    }

    [Fact]
    public void Scrolls_by_one_zone_for_a_click_and_faster_while_held_but_never_past_the_last_open_zone()
    {
        Play(20, 40);
        _game.Host.Click("Right");
        // Index 2 is the zone in the middle, as long as two zones fit before it.
        Assert.Equal(21, Levels[2]);

        _game.Host.MovePointer(_game.Host.Find("Right"));
        _game.Host.Press();
        // Holding does nothing for the first 0.4 s. After 0.2 s more the strip has moved on from
        // 21 to 27, and then it runs to 39 and stops there.
        _game.Host.Run(0.4f, 0.1f);
        Assert.Equal(21, Levels[2]);
        _game.Host.Run(0.2f, 0.1f);
        Assert.Equal(27, Levels[2]);
        _game.Host.Run(2, 0.1f);
        Assert.Equal(39, Levels[2]);

        // Letting go is the click.
        _game.Host.Release();
        _game.Host.Run(1, 0.1f);
        // The release adds one step to 40. Zone 41 is then the last button, and it is the last
        // open zone.
        Assert.Equal(40, Levels[2]);
    }

    [Fact]
    public void After_a_while_an_arrow_shows_new_players_the_next_zone()
    {
        Play(1, 1);
        var host = _game.Host;
        // Nothing is to be seen after 9 s; after 11.5 s the arrow has grown to its full size.
        host.Run(9);
        Assert.Equal(0, host.Find("TutorialArrow").LocalScale.X);
        host.Run(2.5f);
        var arrow = host.Find("TutorialArrow");
        Assert.Equal(1, arrow.LocalScale.X);
        Assert.Equal(host.AreaOf(Buttons.Last().Object).MidX, host.AreaOf(arrow).MidX, 1f);

        host.Click(Buttons.Last().Object);
        host.Run(0.1f);
        Assert.Null(host.Stage.Find("TutorialArrow"));
    }
}
