using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>
/// Bonus objects that turn up on the play field and reward whoever clicks them. The views draw them and report the
/// clicks; here they are only counted.
/// </summary>
public sealed partial class ClickablesController : BaseController
{
    private const int MINIMUM_CLICKABLE_ZONE = 35;
    private const uint Fish = 8;

    /// <summary>Outlives the controller: an ascension leaves the objects where they are.</summary>
    private static PlayField _field = new();

    private readonly float _spawnChance = Platform.IsMobileDisplay() ? 1 / 30_000f : 0.0001f;

    static ClickablesController() => FreshProcess.OnReset(() => _field = new PlayField());

    private static long Now => ServerTimeKeeper.instance.timestamp;

    /// <summary>Clears the field for another save.</summary>
    public static void Reset()
    {
        if (_field.IsFloaterActive)
            ClickableEvents.FloaterRemoved();
        _field = new PlayField();
    }

    /// <summary>Called in every logic step in a normal zone.</summary>
    public void Update(ZoneModel zone)
    {
        int height = Controllers.userDataController.GetCurrentZoneHeight();
        UpdateFeedingFrenzy();
        if (height >= MINIMUM_CLICKABLE_ZONE && _field.Clickables == 0 && Rnd.ToBoolean(_spawnChance))
            SpawnRandomClickable();
        UpdateFloater(height);
        CheckMiniGameSpawnHider(zone);
        CheckPromoClickableSpawn();
    }

    /// <summary>The chance of a treasure in one logic step.</summary>
    public float GetSpawnChance() => _spawnChance;

    /// <param name="id">The object's look.</param>
    public void SpawnClickable(uint id)
    {
        _field.Clickables++;
        ClickableEvents.SpawnClickable(id);
    }

    public void SpawnRandomClickable() => SpawnClickable(RollClickableAppearance());
    public void SpawnFeedingFrenzyFish() => SpawnClickable(Fish);

    public uint RollClickableAppearance() =>
        Rnd.ToBoolean(0.1) ? Fish
        : HolidayChecker.IsHalloween() ? 1
        : HolidayChecker.IsChristmas() ? Fish
        : HolidayChecker.IsLunarNewYear() ? 10
        : HolidayChecker.IsValentines() ? 11
        : HolidayChecker.IsEaster() ? 6
        : Fish;

    /// <returns>Whether there was one to click.</returns>
    public bool HandleClickableClicked()
    {
        if (_field.Clickables <= 0)
            return false;
        _field.Clickables--;
        GiveRewards();
        return true;
    }

    public void RemoveAllClickables()
    {
        bool isAnyThere = _field.IsPromoActive || _field.Clickables > 0;
        _field.IsPromoActive = _field.IsPromoForced = false;
        _field.Clickables = 0;
        if (isAnyThere)
            ClickableEvents.RemoveAllClickables();
    }

    public void RemoveAllHiddenObjects()
    {
        RemoveAllClickables();
        RemoveFloater();
    }

    private sealed class PlayField
    {
        /// <summary>
        /// How many objects lie on the field, without the floater and the two for the mini-game and the promotion.
        /// </summary>
        public int Clickables;

        public bool IsFloaterActive;
        public float FloaterPosition;
        public int FloaterLife;

        public int FishToCome;
        public long FrenzyStart;
        public long LastFishTime;
        public bool IsFrenzyEnding;

        public bool IsMiniGameActive;
        public bool IsPromoActive;
        public bool IsPromoForced;
    }
}
