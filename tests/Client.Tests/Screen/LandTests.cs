using GameScenes;
using Logic.Core;

namespace Client.Tests.Screen;

public sealed class LandTests : FieldTest
{
    [Fact]
    public void Critical_hits_shake_the_ground_and_leave_it_where_it_was()
    {
        Open();
        var tile = Host.Find("Tile");
        var rest = tile.LocalPosition;
        for (int hit = 0; hit < 3; hit++)
        {
            MonsterEvents.ShowMonsterDamage(1, true);
            Host.Run(0.1f);
            Assert.NotEqual(rest, tile.LocalPosition);
            Assert.Equal(0.15f, (tile.LocalPosition - rest).Length(), 3);
        }
        Host.Run(0.2f);
        Assert.Equal(rest, tile.LocalPosition);
    }

    /// <summary>Beside its picture a land goes on, and the picture's last pixel is half empty there.</summary>
    [Fact]
    public void No_line_crosses_the_sky_of_a_wide_window()
    {
        using var game = new GameScene(host: Host);
        Host.Device.PixelSize = (1600, 670);
        using var picture = Host.Render();
        byte[] sky = [.. Enumerable.Range(1300, 150).Select(x => picture.GetPixel(x, 5).Green)];
        Assert.InRange(sky.Min(), sky.Max() - 3, sky.Max());
    }

    [Theory]
    [InlineData(true, "winter")]
    [InlineData(false, "")]
    public void Holidays_decorate_the_ground(bool hasHolidays, string decorated)
    {
        HolidayChecker.IS_ENABLED = hasHolidays;
        HolidayChecker.SetChristmas(new(2000, 1, 1), new(2000, 12, 31));
        HolidayChecker.SetHalloween(new(2000, 12, 31), new(2000, 1, 1));
        Open();
        var seasons = Host.Find("HolidayDecor").Children.Where(season => season is { Active: true, Name: "winter" or "halloween" });
        Assert.Equal(decorated, string.Join(' ', seasons.Select(season => season.Name)));
    }
}
