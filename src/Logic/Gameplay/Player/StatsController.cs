/*
 * Keeps a two-level history in StatsModel: transcensions by id, each holding its ascensions by id,
 * plus a pointer to the current one of both. Init must run first, since it opens missing records,
 * fills in empty soul counts and may restore zone records in the save. The two StartNew methods
 * open records when a run begins, and UpdateStats refreshes the current pair from the save and the
 * server clock. Soul counts are kept as strings, which a BigNumber can be built from.
 */
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>The history of the player's runs: a record of each transcension, with one of each ascension in it.</summary>
public sealed partial class StatsController : BaseController
{
    private const int MaxRecords = 100;
    private const string None = "0";

    private readonly StatsModel _model;

    public StatsController(StatsModel model) => _model = model;

    private static UserDataModel Save => Controllers.userDataController.GetUserDataModel();
    private static long Now => ServerTimeKeeper.instance.timestamp;

    /// <summary>The hero souls held, those spent, and those that an ascension would bring now.</summary>
    private static string HeroSouls => (Save.heroSouls
        + Controllers.heroSoulsController.GetTotalHeroSoulsSpent()
        + Controllers.heroSoulsController.GetAscensionHeroSouls()).ToString();

    /// <summary>
    /// A new transcension brings its own first ascension, hence the else: when only the ascension
    /// is missing, the current transcension is kept and gets a new one.
    /// </summary>
    public override void Init()
    {
        // A save reads what it lacks as an empty record.
        if (_model.currentTranscension is null or { startTime: 0 })
            StartNewTranscension(Save);
        else if (_model.currentAscension is null or { startTime: 0 })
            StartNewAscension(Save);
        // Has to follow the opening of records, because a new transcension starts without
        // heroSoulsGained and both current records must exist here.
        ValidateSoulsCounts();
        RestoreEraRecords(Save);
    }

    /// <summary>Opens the records of a new transcension and its first ascension.</summary>
    public void StartNewTranscension(UserDataModel userData)
    {
        // The current transcension must be set before the ascension is opened, which reads its id
        // and files itself among its ascensions.
        var transcension = _model.currentTranscension = CreateTranscension(userData);
        StartNewAscension(userData);
        Keep(_model.transcensions, transcension.id, transcension);
    }

    /// <summary>
    /// Needs a current transcension; without one, both creating and filing the record fail on null.
    /// </summary>
    public void StartNewAscension(UserDataModel userData)
    {
        var ascension = _model.currentAscension = CreateAscension(userData);
        Keep(_model.currentTranscension!.ascensions, ascension.id, ascension);
    }

    /// <summary>Brings the records of the current run up to date.</summary>
    public void UpdateStats()
    {
        if (_model.currentTranscension is null)
            StartNewTranscension(Save);

        var transcension = _model.currentTranscension!;
        transcension.endTime = Now;
        transcension.highestZoneEver = Save.highestFinishedZonePersist;
        transcension.heroSoulsGained = HeroSouls;
        transcension.numAscensions = GetRunCount(Save);
        // Files the record under its id again, so that the history holds the very object that was
        // just updated, even if it held another one.
        _model.transcensions[transcension.id] = transcension;

        var ascension = _model.currentAscension!;
        ascension.endTime = Now;
        ascension.highestZoneEver = Save.highestFinishedZone;
        ascension.heroSoulsEnd = HeroSouls;
        transcension.ascensions[ascension.id] = ascension;
    }

    /// <summary>
    /// Ids follow the save's transcension count. A missing timestamp gives way to the current time,
    /// because Init takes a startTime of 0 for an empty record.
    /// </summary>
    private static TranscensionModel CreateTranscension(UserDataModel save) => new()
    {
        id = (uint)save.numberOfTranscensions,
        startTime = save.transcensionTimestamp > 0 ? save.transcensionTimestamp : Now,
        endTime = Now,
        highestZoneEver = save.highestFinishedZonePersist,
        numAscensions = GetRunCount(save),
    };

    /// <summary>
    /// Numbered within its transcension: with 3 transcensions and 2 ascensions since the last, the
    /// id is 2. Before the first transcension, 7 world resets give 7. Start and end souls begin
    /// equal, so the gain starts at zero.
    /// </summary>
    private AscensionModel CreateAscension(UserDataModel save) => new()
    {
        id = (uint)GetRunCount(save),
        transcensionId = _model.currentTranscension!.id,
        startTime = save.startTimestamp > 0 ? save.startTimestamp : Now,
        endTime = Now,
        highestZoneEver = save.highestFinishedZone,
        heroSoulsStart = HeroSouls,
        heroSoulsEnd = HeroSouls,
    };

    /// <summary>Ascensions since the last transcension. Before the first one all count as one era.</summary>
    public static double GetRunCount(UserDataModel save) =>
        save.numberOfTranscensions != 0 ? save.numAscensionsThisTranscension : save.numWorldResets;

    /// <summary>
    /// Adds or replaces a record, dropping the one with the lowest id if the limit is passed. With
    /// ids 0 to 99 stored, adding 100 makes 101 records and removes 0. Replacing an existing id
    /// does not raise the count.
    /// </summary>
    private static void Keep<T>(Dictionary<uint, T> records, uint id, T record)
    {
        records[id] = record;
        if (records.Count > MaxRecords)
            records.Remove(records.Keys.Min());
    }

    private void ValidateSoulsCounts()
    {
        ValidateSoulsCounts(_model.currentTranscension!);
        ValidateSoulsCounts(_model.currentAscension!);
        foreach (var transcension in _model.transcensions.Values)
        {
            ValidateSoulsCounts(transcension);
            foreach (var ascension in transcension.ascensions.Values)
                ValidateSoulsCounts(ascension);
        }
    }

    private static void ValidateSoulsCounts(TranscensionModel transcension) =>
        MakeZeroIfNull(ref transcension.heroSoulsGained);

    private static void ValidateSoulsCounts(AscensionModel ascension)
    {
        MakeZeroIfNull(ref ascension.heroSoulsStart);
        MakeZeroIfNull(ref ascension.heroSoulsEnd);
    }

    /// <summary>
    /// Works by reference so that the field itself changes. Null and empty text both become "0".
    /// </summary>
    private static void MakeZeroIfNull(ref string? souls)
    {
        if (string.IsNullOrEmpty(souls))
            souls = None;
    }

    /// <summary>Saves from before the zone records of each era find them in their history.</summary>
    private void RestoreEraRecords(UserDataModel save)
    {
        // Runs only for a transcendent save whose earlier record is still unset, and needs history
        // to read: MinBy and Max below have nothing to return for an empty one.
        if (!save.transcendent || save.pretranscendentHighestFinishedZone > 0 || _model.transcensions.Count == 0)
            return;
        // The record that started first stands for the time before transcending.
        save.pretranscendentHighestFinishedZone = _model.transcensions.Values.MinBy(record => record.startTime)!.highestZoneEver;
        // Never lowers the stored value: 250 in the save against records of 300 and 280 gives 300.
        save.transcendentHighestFinishedZone = Math.Max(
            save.transcendentHighestFinishedZone, _model.transcensions.Values.Max(record => record.highestZoneEver));
        // Reached only when the zone records were restored, so the guild side hears of the new
        // values.
        Controllers.guildController.SetClanNeedsUpdating();
    }
}
