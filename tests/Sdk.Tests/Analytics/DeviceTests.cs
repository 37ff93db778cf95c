/*
 * Checks how raw facts about a device become the fields of an analytics session. Describe runs the
 * EngineDataCollector directly on an empty Session, without a server; MadeUpDevice supplies the
 * texts under test, and the time zone comes from the fake Clock.
 */
namespace Sdk.Tests.Analytics;

public sealed class DeviceTests : SdkTest
{
    /// <summary>
    /// Only the last pair of brackets names the maker, so "(2020)" stays with the product. The
    /// filler texts some boards report count as unknown and give null for both.
    /// </summary>
    [Theory]
    [InlineData("Alpha 5 (Beta Corp)", "Alpha 5", "Beta Corp")]
    [InlineData("Alpha (2020) (Beta)", "Alpha (2020)", "Beta")]
    [InlineData("Alpha 5", "Alpha 5", null)]
    [InlineData("System Product Name (System manufacturer)", null, null)]
    public void Product_and_maker_are_told_apart(string text, string? product, string? maker)
    {
        var session = Describe(new MadeUpDevice { Product = text });
        Assert.Equal((product, maker), (session.DeviceModel, session.DeviceManufacturer));
    }

    [Theory]
    [InlineData("Linux 6.12.3-generic #1", "6.12.3")]
    [InlineData("Linux", null)]
    [InlineData("n/a", null)]
    public void The_systems_version_is_a_number(string text, string? version) =>
        Assert.Equal(version, Describe(new MadeUpDevice { System = text }).OsVersion);

    /// <summary>
    /// Minutes become a sign with two digits each for hours and minutes: 765 is 12 hours and 45
    /// minutes, and -330 is "-05:30", not "-06:30".
    /// </summary>
    [Theory]
    [InlineData(0, "+00:00")]
    [InlineData(-330, "-05:30")]
    [InlineData(765, "+12:45")]
    public void The_time_zone_is_an_offset(int minutes, string text)
    {
        Clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromMinutes(minutes), null, null));
        Assert.Equal(text, Describe(new MadeUpDevice()).DeviceTimezone);
    }

    [Fact]
    public void This_machine_can_be_described()
    {
        // Uses the real facts of the machine the test runs on, so it can ask only for plausible
        // values.
        var session = Describe(new DeviceFacts());
        Assert.NotNull(session.OsName);
        Assert.InRange(session.DeviceRamMb!.Value, 100, int.MaxValue);
        Assert.Null(session.GameGraphicsApi);
    }

    private Session Describe(DeviceFacts device)
    {
        var session = new Session();
        new EngineDataCollector(device, Clock).Collect(session, new() { GameLocale = "de" });
        return session;
    }
}
