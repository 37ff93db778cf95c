using Logic.Content;
using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>The monsters that belong to no particular zone. Their pictures are kept at hand.</summary>
public sealed partial class MonsterController
{
    /// <summary>A page may stay open in a browser for so long, and a season begin meanwhile.</summary>
    private const int DaysOpenInBrowser = 30;

    private static readonly uint[] _newImmortalOrder = [119, 120, 121, 118, 116, 117, 122, 123, 125, 124, 123, 141];
    private static readonly uint[] _grubhollowMonsters = [142, 143, 144, 145];
    private static readonly uint[] _promoPartnerMonsters = [127, 128, 129, 130];

    // Halloween, Valentine's Day, Easter.
    private static readonly uint[] _androidHolidayMonsters = [126, 135, 137];
    private static readonly uint[] _regularHolidayMonsters = [110, 134, 136];

    /// <summary>The bosses of zone 100, 200 and so on up to 1000.</summary>
    private static readonly uint[] _milestoneBosses = [108, 107, 103, 106, 101, 102, 100, 104, 105, 109];

    private readonly List<uint> _globalMonsters = [];
    private readonly List<uint> _titans = [];
    private readonly Random _titanRoller = new();

    public override void Init()
    {
        _globalMonsters.AddRange([MonsterIds.TREASURE_CHEST, MonsterIds.BONUS_RELIC]);
        if (IsNeededSoon(HolidayChecker.IsChristmas))
            _globalMonsters.Add(MonsterIds.CHRISTMAS);
        if (IsNeededSoon(HolidayChecker.IsLunarNewYear))
            _globalMonsters.Add(MonsterIds.LUNAR_NEW_YEAR);
        _globalMonsters.AddRange(HolidayMonsters);
        if (Platform.IsMobileDisplay())
            _globalMonsters.AddRange(_grubhollowMonsters);
        _globalMonsters.AddRange(_milestoneBosses);
        _globalMonsters.AddRange([MonsterIds.RARE_BOSS, MonsterIds.MINIGAME]);

        _titans.AddRange(_newImmortalOrder.Distinct().Order());
    }

    /// <summary>Pictures are loaded over the web in a browser, so only what may be seen there counts.</summary>
    private static bool IsNeededSoon(Func<DateTime, bool> isSeason) =>
        !Platform.IsWeb() || Enumerable.Range(0, DaysOpenInBrowser + 1).Any(days => isSeason(DateTime.Now.AddDays(days)));

    public uint GetTitanIdForLevel(int zoneLevel) => _newImmortalOrder[Math.Clamp((zoneLevel + 1) / 5, 0, 10)];

    /// <summary>The immortal is the same for everybody until the day ends, in universal time.</summary>
    public uint GetTodaysNewImmortal()
    {
        _titanRoller.seed = ServerTimeKeeper.instance.todayStartTimestamp;
        return _newImmortalOrder[_titanRoller.Integer(0, _newImmortalOrder.Length - 1)];
    }

    public uint GetMinigameMonsterId() => MonsterIds.MINIGAME;
    public uint GetChristmasMonsterId() => MonsterIds.CHRISTMAS;
    public uint GetLunarNewYearMonsterId() => MonsterIds.LUNAR_NEW_YEAR;

    public uint[] GetAndroidHolidayMonsterIds() => [.. _androidHolidayMonsters];
    public uint[] GetRegularHolidayMonsterIds() => [.. _regularHolidayMonsters];

    private static uint[] HolidayMonsters => Platform.IsAndroid() ? _androidHolidayMonsters : _regularHolidayMonsters;

    /// <summary>The boss of the season, if there is one today.</summary>
    internal static uint? GetSeasonalBoss() =>
        HolidayChecker.IsHalloween() ? HolidayMonsters[0]
        : HolidayChecker.IsChristmas() ? MonsterIds.CHRISTMAS
        : HolidayChecker.IsLunarNewYear() ? MonsterIds.LUNAR_NEW_YEAR
        : HolidayChecker.IsValentines() ? HolidayMonsters[1]
        : HolidayChecker.IsEaster() ? HolidayMonsters[2]
        : null;

    /// <summary>The boss of every hundredth zone up to 1000.</summary>
    internal static uint? GetMilestoneBoss(int level) =>
        level % 100 == 0 && level / 100 is > 0 and var milestone && milestone <= _milestoneBosses.Length
            ? _milestoneBosses[milestone - 1]
            : null;

    public uint GetRandomGrubhollowMonster() => PickAny(_grubhollowMonsters);
    public uint GetRandomPromoPartnerMonster() => PickAny(_promoPartnerMonsters);
    private static uint PickAny(uint[] monsters) => monsters[Rnd.ToInteger(monsters.Length)];

    public List<uint> GetGlobalMonsters() => [.. _globalMonsters];
    public List<uint> GetTitans() => [.. _titans];

    /// <summary>For developers: the names by id of all monsters that can appear.</summary>
    public Dictionary<uint, string> GetAllMonstersInUse()
    {
        uint[] everywhere =
        [
            .. _titans, .. _globalMonsters, .. _grubhollowMonsters, MonsterIds.CHRISTMAS, MonsterIds.LUNAR_NEW_YEAR,
            .. _androidHolidayMonsters, .. _regularHolidayMonsters,
        ];
        var inZones = StaticData.GetAllData<ZoneData>().SelectMany(zone =>
            Controllers.zoneController.GetMonsterIds(zone.id).Append(zone.subBossId).Append(zone.bossId));
        return everywhere.Concat(inZones)
            .Distinct()
            .Where(StaticData.Exists<MonsterData>)
            .ToDictionary(id => id, id => GetMonsterName(id)!);
    }

    /// <summary>For developers: the names by id of monsters that were drawn for nothing.</summary>
    public Dictionary<uint, string> GetAllMonstersNotInUse()
    {
        var inUse = GetAllMonstersInUse();
        return StaticData.GetAllData<MonsterData>()
            .Where(monster => !inUse.ContainsKey(monster.id))
            .ToDictionary(monster => monster.id, monster => monster.name);
    }
}
