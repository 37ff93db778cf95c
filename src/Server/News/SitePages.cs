using Server.Accounts;
using Server.Data;
using Server.Hosting;

namespace Server.News;

/// <summary>What else the game asks of its maker's servers: the time of day, the newsletter, counting, and pages to read.</summary>
internal sealed class SitePages(Database database, ServerClock clock, Throttle throttle)
{
    private const int BytesOfASubscriber = 500;

    public void Map(IEndpointRouteBuilder site)
    {
        site.MapPost("/timestamp.php", () => Results.Json(new { timestamp = clock.Now }));
        site.MapPost("/survey/subscribe_mobile.php", Subscribe);
        site.MapGet("/surveys/{survey}", () => Page.Show("Thank you", "There is no survey at the moment."));
        site.MapGet("/privacy-policy.php", () => Page.Show(
            "Privacy", "This server keeps what its players send it, to do what they ask for, and gives it to nobody."));
        site.MapGet("/terms-and-conditions.php", () => Page.Show("Terms of use", "Play fair, and be kind to each other."));

        // These calls are counted nowhere: this server has no use for them.
        site.MapGet("/p.png", () => Results.NoContent());
        site.MapGet("/maidTest/maid.php", () => Results.NoContent());
    }

    private async Task<IResult> Subscribe(HttpRequest request)
    {
        var form = await request.ReadFieldsAsync();
        string? email = form["email"];
        if (!Registration.IsEmail(email))
            return Results.Text("Email is not valid");
        throttle.CountKept(request, BytesOfASubscriber);
        await database.WriteAsync(session => session.Execute(
            $"INSERT OR IGNORE INTO subscribers (email, subscribed_at) VALUES ({email}, {clock.Now})"));
        return Results.Text("OK");
    }
}
