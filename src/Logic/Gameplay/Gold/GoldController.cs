using Logic.Core;
using Logic.Progression;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>The player's gold: every coin earned or spent passes here.</summary>
public sealed partial class GoldController(UserDataModel userData) : BaseController
{
    private readonly UserDataModel _userData = userData;

    // A ring: the gold of each of the last 60 seconds.
    private readonly BigNumber[] _goldEarnedEachSecond = new BigNumber[60];

    private int _currentSecond;
    private float _elapsed;

    /// <summary>What the current second's place in the ring held a minute ago.</summary>
    private BigNumber _previousGoldValueThisSecond;

    private BigNumber _goldPerMinute;
    private bool _recalcGoldPerMinute;

    public override void Init()
    {
        _userData.gold = _userData.gold.Round();
        GoldEvents.GoldAmountChanged(_userData.gold);
    }

    /// <param name="value">Below 0 to pay. Whoever pays has made sure that there is enough.</param>
    /// <returns>The new balance.</returns>
    public BigNumber AddGold(BigNumber value)
    {
        var before = _userData.gold;
        _userData.gold = (before + value).Round();
        if (value > 0)
            CountEarnings(value);
        if (_userData.gold != before)
            GoldEvents.GoldAmountChanged(_userData.gold);
        return _userData.gold;
    }

    private void CountEarnings(BigNumber value)
    {
        ref var second = ref _goldEarnedEachSecond[_currentSecond];
        second = (second + value).Round();
        _userData.totalGold += value;
        _userData.totalGoldThisGame += value;
        _userData.highestGold = BigNumber.Max(_userData.highestGold, _userData.gold);
        Controllers.achievementsController.CheckAchievements(AchievementFlags.GOLD);
    }

    /// <returns>False, and nothing is paid, when there is not enough.</returns>
    public bool DeductGold(BigNumber amtToDeduct)
    {
        if (_userData.gold < amtToDeduct)
            return false;
        AddGold(-amtToDeduct);
        return true;
    }

    /// <summary>For developers: counts as neither earned nor spent.</summary>
    public void SetGold(BigNumber value)
    {
        _userData.gold = value;
        GoldEvents.GoldAmountChanged(value);
    }

    public BigNumber GetCurrentGold() => _userData.gold;
    public BigNumber GetTotalGold() => _userData.totalGold;
    public BigNumber GetHighestGold() => _userData.highestGold;
    public float GetGoldMultiplier() => _userData.goldMultiplier;

    public void UpdateGoldPerSecond(float deltaTime)
    {
        _elapsed += deltaTime;
        if (_elapsed < 1)
            return;
        _elapsed %= 1;
        _currentSecond = (_currentSecond + 1) % _goldEarnedEachSecond.Length;
        _previousGoldValueThisSecond = _goldEarnedEachSecond[_currentSecond];
        _goldEarnedEachSecond[_currentSecond] = 0;
        _recalcGoldPerMinute = true;
    }

    public BigNumber GetGoldAtSecond(int second) => _goldEarnedEachSecond[second % _goldEarnedEachSecond.Length];

    /// <summary>The gold of the last minute, without the second that is still running.</summary>
    public BigNumber GetGoldInLastMinute()
    {
        if (!_recalcGoldPerMinute)
            return _goldPerMinute;
        _recalcGoldPerMinute = false;
        _goldPerMinute = 0;
        for (int second = 0; second < _goldEarnedEachSecond.Length; second++)
            _goldPerMinute += second == _currentSecond ? _previousGoldValueThisSecond : _goldEarnedEachSecond[second];
        return _goldPerMinute;
    }

    /// <summary>The coin is paid when the player picks it up.</summary>
    public void SpawnGoldCoinToCollect(BigNumber value) => GoldEvents.GoldCoinSpawned(value);

    public void SpawnGoldFromMonsterToCollect(MonsterModel monsterModel)
    {
        var reward = Controllers.userDataController.GetMonsterReward(monsterModel);
        if (SettingsController.IsGameLogicInBackgroundMode())
            AddGold(reward);
        else
            GoldEvents.GoldSpawnedFromMonster(reward, monsterModel);
    }
}
