/*
 * Looks at the ground behind the fight: its tremor on critical hits, the strip beside its picture,
 * its evening colour and its holiday decoration. Two tests read the state of objects in the opened
 * field; the other two render a picture and judge the green of chosen pixels. Those two start a
 * GameScene on the inherited Host.
 */
using System.Numerics;
using Client.App;
using Engine.Widgets;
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
            // The distance is measured from the resting place, so three hits 0.1 seconds apart
            // must not add up to more than 0.15.
            Assert.Equal(0.15f, (tile.LocalPosition - rest).Length(), 3);
        }
        Host.Run(0.2f);
        Assert.Equal(rest, tile.LocalPosition);
    }

    /// <summary>Beside its picture a land goes on, also while it fades in and its ground trembles.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.5f)]
    public void No_line_crosses_the_land_of_a_wide_window(float alpha)
    {
        using var game = new GameScene(save => save.currentZoneHeight = 34, host: Host);
        Host.Device.PixelSize = (1600, 670);
        Host.Find("Fight").Add(new Group { Alpha = alpha });
        // Moves the tile as far as a critical hit does, so that the picture shows the ground
        // during a tremor.
        Host.Find("Tile").LocalPosition += new Vector3(0, 0.15f, 0);
        using var picture = Host.Render();
        foreach (int y in (int[])[5, 660])
        {
            // Compares 150 neighbouring pixels, x from 1300 to 1449, in a row near the top and one
            // near the bottom. A spread of more than 3 in their green counts as a line.
            byte[] line = [.. Enumerable.Range(1300, 150).Select(x => picture.GetPixel(x, y).Green)];
            Assert.InRange(line.Min(), line.Max() - 3, line.Max());
        }
    }

    /// <summary>The treasure runs through a land that was only drawn by day.</summary>
    [Fact]
    public void Octobers_evening_falls_on_the_land_as_on_its_ground()
    {
        using var game = new GameScene(_ =>
        {
            HolidayChecker.IS_ENABLED = true;
            HolidayChecker.SetHalloween(new(2000, 1, 1), new(2000, 12, 31));
        }, host: Host);
        GameEvents.PlayMinigame();
        Host.Run(0.1f);
        while (!ZoneAssets.AssetsLoaded())
            Host.Step(0); // The treasure must not run away meanwhile.
        Host.Step();
        using var picture = Host.Render();
        Assert.InRange(picture.GetPixel(1000, 180).Green, 0, 160);
    }

    [Theory]
    [InlineData(true, "winter")]
    [InlineData(false, "")]
    public void Holidays_decorate_the_ground(bool hasHolidays, string decorated)
    {
        HolidayChecker.IS_ENABLED = hasHolidays;
        HolidayChecker.SetChristmas(new(2000, 1, 1), new(2000, 12, 31));
        // This range ends before it starts, so only Christmas, which has the whole year, can
        // decorate the ground.
        HolidayChecker.SetHalloween(new(2000, 12, 31), new(2000, 1, 1));
        Open();
        var seasons = Host.Find("HolidayDecor").Children.Where(season => season is { Active: true, Name: "winter" or "halloween" });
        Assert.Equal(decorated, string.Join(' ', seasons.Select(season => season.Name)));
    }
}
