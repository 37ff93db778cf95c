/*
 * Keeps one scroll value for each list in memory. Get and Set first call Init, which on first use
 * subscribes to the two events that put the lists back to the start and fills in the zeros. A
 * reset of the process clears the flag, so the next access does this again.
 */
using Logic.Core;
using Logic.Saves;

namespace Client.Ui;

/// <summary>Where each list of the panels was scrolled to, until the player ascends.</summary>
public static class ScrollMemory
{
    /// <summary>
    /// Reset walks from the first to the last of these numbers, so they must stay without gaps, and
    /// a new last one has to replace OUTSIDERS_SCROLL_ID in that loop.
    /// </summary>
    public const int HERO_SCROLL_ID = 1;
    public const int ACHIEVEMENT_SCROLL_ID = 2;
    public const int STATS_SCROLL_ID = 3;
    public const int ANCIENTS_SCROLL_ID = 4;
    public const int ITEMS_SCROLL_ID = 5;
    public const int CLANS_SCROLL_ID = 6;
    public const int MERCENAARIES_SCROLL_ID = 7;
    public const int OUTSIDERS_SCROLL_ID = 8;

    private static readonly Dictionary<int, float> _scrollMemory = [];
    private static bool _initialized;

    static ScrollMemory() => FreshProcess.OnReset(() => _initialized = false);

    /// <returns>A scroll bar's value; 0 for an id that is no list's.</returns>
    public static float Get(int id)
    {
        Init();
        return _scrollMemory.GetValueOrDefault(id);
    }

    public static void Set(int id, float value)
    {
        Init();
        // Reset has entered all valid ids, so a missing key means an unknown one. It is ignored,
        // and Get goes on returning 0 for it.
        if (_scrollMemory.ContainsKey(id))
            _scrollMemory[id] = value;
    }

    /// <summary>
    /// The parameter is there to fit the events and is not read, which is why Init can pass null.
    /// </summary>
    public static void Reset(UserDataModel? userData)
    {
        for (int id = HERO_SCROLL_ID; id <= OUTSIDERS_SCROLL_ID; id++)
            _scrollMemory[id] = 0;
    }

    private static void Init()
    {
        if (_initialized)
            return;
        _initialized = true;
        GameEvents.PlayerAscended += Reset;
        GameEvents.PlayerTranscended += Reset;
        Reset(null);
    }
}
