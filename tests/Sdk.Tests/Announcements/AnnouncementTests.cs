/*
 * Checks fetching an announcement with its picture and reporting how it was read. An announcement
 * is started when shown and stopped by a click or, at the latest, by SendInteractionAsync; the
 * time between is measured with the fake Clock and sent in milliseconds.
 */
namespace Sdk.Tests.Announcements;

public sealed class AnnouncementTests : SdkTest
{
    [Fact]
    public void The_server_hears_for_how_long_the_news_were_read() => Play(async () =>
    {
        // The picture's address must point to the test server, which is known only at run time, so
        // it is put in for PLACE.
        Server.Answers = request => request.Line.EndsWith(".png") ? new("12345") : new("""{"id":"n1","title":"News","image":{"url":"PLACE/a.png"}}""".Replace("PLACE", Server.Address));
        var news = (await Tallowmere.Announcements.FetchAsync(withImage: true))!;
        Assert.Equal("5 bytes", news.Image!.Sprite);
        // The last request is the one for the picture, which may lie on any host and must not
        // carry the SDK's own header.
        Assert.DoesNotContain("X-Tallowmere-Atomic-Id", LastRequest.Headers.Keys);

        news.Start();
        Assert.Throws<InvalidOperationException>(news.Start);
        Clock.Advance(TimeSpan.FromSeconds(4.2));
        // The click ends the reading: the 4.2 seconds before it are sent as 4200, the 9 seconds
        // after it do not count.
        news.MarkAsClicked();
        Clock.Advance(TimeSpan.FromSeconds(9));
        await Tallowmere.Announcements.SendInteractionAsync(news);
        Assert.Equal("POST /api/games/game-1/announcements/interactions", LastRequest.Line);
        Assert.Equal("""{"announcement_id":"n1","read_time":4200,"clicked":true,"locale":"en"}""", LastRequest.Body);
    });

    [Fact]
    public void News_still_on_the_screen_count_as_closed() => Play(async () =>
    {
        var news = new Announcement();
        news.Start();
        Clock.Advance(TimeSpan.FromSeconds(1));
        // Nobody has closed the news, so sending must stop the clock itself before it reports the
        // time.
        await Tallowmere.Announcements.SendInteractionAsync(news);
        Assert.Equal((1000, false, false), (news.ReadTime, news.Clicked, news.IsRunning));
    });

    [Fact]
    public void There_may_be_no_news() => Play(async () =>
    {
        Answer("", 204);
        Assert.Null(await Tallowmere.Announcements.FetchAsync(withImage: true));
    });

    [Fact]
    public void News_that_say_and_show_nothing_are_known_as_such() => Play(async () =>
    {
        // A button and a link alone do not make news: with an empty title, no body and no image it
        // counts as empty.
        Answer("""{"id":"n1","title":"","body":null,"button":"Go","link":"https://example.org"}""");
        var news = (await Tallowmere.Announcements.FetchAsync(withImage: true))!;
        Assert.Equal(("n1", true), (news.Id, news.IsEmpty));
    });
}
