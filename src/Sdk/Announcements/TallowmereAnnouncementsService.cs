/*
 * Fetches the latest announcement and reports back how long it was read and whether it was
 * clicked.
 */
namespace TallowmereSdk;

/// <summary>The latest news, and what the player did with it.</summary>
public class TallowmereAnnouncementsService
{
    private readonly string _url;

    internal TallowmereAnnouncementsService(TallowmereConfig config) => _url = config.GetServiceUrl("/announcements");

    /// <returns>Null when there is nothing new.</returns>
    public async Task<Announcement?> FetchAsync(bool withImage)
    {
        var response = await TallowmereHttpClient.SendJsonAsync("GET", _url + "/latest");
        // Status 204 comes without a body, so it has to be caught before GetResult tries to read
        // one.
        if (response.StatusCode == 204)
            return null;

        var announcement = response.GetResult<Announcement>();
        if (withImage && announcement.Image != null)
            await announcement.Image.LoadAsync();
        return announcement;
    }

    public async Task SendInteractionAsync(Announcement announcement)
    {
        // Stops a running item as not clicked, so that the time sent is final. One already marked
        // as clicked no longer runs and keeps its click.
        if (announcement.IsRunning)
            announcement.MarkAsDismissed(false);
        await TallowmereHttpClient.SendJsonAsync("POST", _url + "/interactions",
            new { AnnouncementId = announcement.Id, announcement.ReadTime, announcement.Clicked, announcement.Locale });
    }
}
