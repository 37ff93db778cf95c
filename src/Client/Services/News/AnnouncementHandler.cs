/*
 * Keeps a queue of announcements and shows its head. Init waits for the controllers; from then on
 * Update, called each frame, fetches when _nextUpdateTime has passed. A fetched announcement is
 * shown at once only if the queue was empty. The popup reports back by id: being seen starts the
 * announcement, while closing or clicking removes it, tells the server and brings up the next.
 */
using Client.App;
using Client.Ui;
using Engine.Graphics;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using TallowmereSdk;

namespace Client.Services;

/// <summary>Fetches the maker's news twice a day and shows them one after the other.</summary>
public static class AnnouncementHandler
{
    private const long IntervalMs = 12 * 60 * 60 * 1000;

    private static bool _initialized;
    private static long _nextUpdateTime;

    /// <summary>The first one is on the screen, or about to be.</summary>
    private static readonly List<Announcement> _announcements = [];

    static AnnouncementHandler() => FreshProcess.OnReset(Clear);

    private static long NowMs => Tallowmere.Config.Host.Clock.GetUtcNow().ToUnixTimeMilliseconds();

    public static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        Controllers.AddInitListener(OnControllersInitialized, true);
    }

    public static void MarkAnnouncementSeen(string id) => GetAnnouncementById(id)?.Start();
    public static void MarkAnnoucementDismissed(string id) => DismissAnnouncement(id, false);
    public static void MarkAnnouncementClicked(string id) => DismissAnnouncement(id, true);

    /// <summary>
    /// Gives the picture of the head of the queue, or null while none is loaded. The popup must
    /// therefore be built for the head.
    /// </summary>
    public static Picture? GetAnnouncementSprite() =>
        _announcements.FirstOrDefault()?.Image is { IsLoaded: true } image ? (Picture)image.Sprite : null;

    private static void OnControllersInitialized()
    {
        Controllers.RemoveInitListener(OnControllersInitialized);
        // Whoever plays for the first time has enough to discover.
        if (Controllers.userDataController.IsNewPlayer())
            return;
        FrameCycle.Update += Update;
        // Whoever closes the window over some news may not have seen them: they come again.
        HostEvents.Quitting += _announcements.Clear;
        GameEvents.GameImported += OnGameDataImportOrReset;
        GameEvents.GameReset += OnGameDataImportOrReset;
    }

    /// <summary>
    /// Zero lies before the present, so the next Update fetches without waiting for the twelve
    /// hours to end.
    /// </summary>
    private static void OnGameDataImportOrReset() => _nextUpdateTime = 0;

    private static void Update()
    {
        if (NowMs < _nextUpdateTime)
            return;
        // Set before the fetch starts, or each frame until the answer would start another. A fetch
        // that fails also waits the whole interval.
        _nextUpdateTime = NowMs + IntervalMs;
        Forget(FetchAnnouncementAsync());
    }

    private static async Task FetchAnnouncementAsync()
    {
        var announcement = await Tallowmere.Announcements.FetchAsync(withImage: false);
        // Compares only with what is still queued. An announcement that was dismissed has left the
        // list and is accepted if the server sends it again.
        if (announcement == null || announcement.IsEmpty || GetAnnouncementById(announcement.Id) != null)
            return;
        _announcements.Add(announcement);
        // With a count of 2 or more, another one is already showing, and DismissAnnouncement will
        // move on to this one.
        if (_announcements.Count == 1)
            await ShowNextAsync();
    }

    private static async Task ShowNextAsync()
    {
        if (_announcements.Count == 0)
            return;
        var next = _announcements[0];
        // A picture that fails to load is logged and does not hold back the text.
        try
        {
            await (next.Image?.LoadAsync() ?? Task.CompletedTask);
        }
        catch (Exception failure)
        {
            Log.WriteError($"Failed to load image: {failure}");
        }
        TallowmereSDKEvents.ShowAnnouncement(next);
    }

    private static void DismissAnnouncement(string id, bool clicked)
    {
        // An id that is no longer queued is ignored. So a popup that closes after the list was
        // cleared on quitting reports nothing to the server.
        if (GetAnnouncementById(id) is not { } announcement)
            return;
        if (announcement.IsRunning)
            announcement.MarkAsDismissed(clicked);
        // Must happen before ShowNextAsync runs, because that takes whatever stands first.
        _announcements.Remove(announcement);
        if (clicked)
            WebLinks.Open(announcement.Link);
        Forget(Tallowmere.Announcements.SendInteractionAsync(announcement));
        // The popup calls this while it is being destroyed, so the next one waits for the
        // following frame.
        Stage.Current.Tasks.NextFrame(() => Forget(ShowNextAsync()));
    }

    private static Announcement? GetAnnouncementById(string id) => _announcements.Find(announcement => announcement.Id == id);

    private static void Forget(Task work) => Stage.Current.Tasks.Forget(work);

    private static void Clear()
    {
        _initialized = false;
        _nextUpdateTime = 0;
        _announcements.Clear();
    }
}
