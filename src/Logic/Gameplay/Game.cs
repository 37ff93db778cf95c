/*
 * Keeps the single game object and the state others read from it. The first access to Instance
 * creates the game, whose constructor supplies a zone. Properties can be read everywhere but set
 * only inside the class, and calling any of the methods throws NotImplementedException.
 */
using Logic.Economy;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed partial class Game
{
    private static Game? _instance;

    /// <summary>
    /// Private, so that Instance is the way in for other classes; currentZone is set here and
    /// therefore not null from the start.
    /// </summary>
    private Game() => currentZone = new ZoneModel();

    public static Game Instance => _instance ??= new Game();
    /// <summary>
    /// Static, unlike the other flags: it belongs to the process and not to a game object.
    /// </summary>
    public static bool isStaticDataLoaded { get; private set; }

    public ZoneModel currentZone { get; private set; }
    /// <summary>
    /// Nothing is cached: each read calls GetCurrentMonster again.
    /// </summary>
    public MonsterModel currentMonster => GetCurrentMonster();
    public bool isGameReady { get; private set; }
    public bool started { get; private set; }
    public long numUpdates { get; private set; }
    public long pauseTimestamp { get; private set; }
    public EventTracker? eventTracker { get; private set; }

    public static void LoadStaticData() => throw new NotImplementedException();
    public void Init() => throw new NotImplementedException();
    public void DoResumeFromPrevLogin() => throw new NotImplementedException();
    public void Start() => throw new NotImplementedException();
    public void Update(float dt) => throw new NotImplementedException();
    public void UpdateZoneReady(bool isReady) => throw new NotImplementedException();
    public MonsterModel GetCurrentMonster() => throw new NotImplementedException();
    public int GetAFKCycles() => throw new NotImplementedException();
    public int AddDelayedCall(Action? callback, float delay, int id) => throw new NotImplementedException();
    public void RemoveDelayedCall(int id) => throw new NotImplementedException();
    public void Deactivate() => throw new NotImplementedException();
    public void Reactivate() => throw new NotImplementedException();
}
