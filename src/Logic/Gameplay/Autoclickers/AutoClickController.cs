using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Gameplay;

/// <summary>
/// Helpers that click by themselves, on whatever they are placed on. The save knows how many there are, not where:
/// after a start or an ascension all are free.
/// </summary>
public sealed partial class AutoClickController : BaseController
{
    public const uint BASE_AUTO_CLICKS_PER_SECOND = 10;
    public const float AUTOZARARID_UPDATE_RATE_SECONDS = 0.1f;

    /// <summary>Up to this number autoclickers add up; beyond, each one makes all others stronger.</summary>
    private const int MostThatAddUp = 4;

    private const double HelpToOthers = 1.5;

    private static long _numPurchasedAutoclickers;

    private readonly UserDataModel _model;

    /// <summary>The fraction of a click that the next step begins with.</summary>
    private double _leftoverPartialClicks;

    private float _autoclickerUpdateTime;

    static AutoClickController() => FreshProcess.OnReset(() =>
    {
        _numPurchasedAutoclickers = 0;
        _recentlyPurchasedSkins.Clear();
    });

    public AutoClickController(UserDataModel userData) => _model = userData;

    public override void Init()
    {
        if (_model.currentAutoclickerSkin == AutoclickerSkinIds.RANDOM_AUTOZARARID_ID)
            _model.currentAutoclickerSkin = AutoclickerSkinIds.DEFAULT_AUTOZARARID_ID;
        _model.autoclickerSkins.TryAdd(AutoclickerSkinIds.DEFAULT_AUTOZARARID_ID, true);
    }

    public long GetTotalAutoclickers() => _model.dlcAutoclickers + _model.autoclickers + _model.iapAutoZararids;

    /// <summary>The autoclickers without those from the store.</summary>
    public long GetNumRegularAutoclickers() => _model.autoclickers;

    public void AddAutoclickers(long n)
    {
        _model.autoclickers += n;
        Controllers.attributes.RecalculateDPS();
    }

    public void AddIAPAutoclickers(long n)
    {
        _model.iapAutoZararids += n;
        Controllers.attributes.RecalculateDPS();
    }

    public void AddDlcAutoclickers(long n)
    {
        _model.dlcAutoclickers += n;
        Controllers.attributes.RecalculateDPS();
    }

    public void PurchaseAutoclickers(long n)
    {
        _numPurchasedAutoclickers += n;
        AddAutoclickers(n);
    }

    public long GetNumRecentlyPurchasedAutoclickers() => _numPurchasedAutoclickers;
    public void ClearAutoclickerPurchaseLog() => _numPurchasedAutoclickers = 0;

    public double GetAutoClicksPerSecond()
    {
        long count = NumAutoclickersOnMonster();
        double clicks = count <= MostThatAddUp
            ? BASE_AUTO_CLICKS_PER_SECOND * count
            : Math.Ceiling(BASE_AUTO_CLICKS_PER_SECOND * Math.Pow(HelpToOthers, count - 1));
        bool isDrinking = ServerTimeKeeper.instance.timestamp < _model.spikedNogEndTime;
        return isDrinking ? clicks + count * _model.spikedNogStacks : clicks;
    }

    /// <summary>How much so many idle autoclickers strengthen the heroes.</summary>
    public BigNumber GetUnassignedAutoclickerMultiplier(long count) =>
        count <= MostThatAddUp ? count : new BigNumber(HelpToOthers).Pow(count - 1);

    /// <summary>Called in every logic step.</summary>
    /// <param name="isAFK">Makes no difference.</param>
    public void Update(ZoneModel zone, float deltaTime, bool isAFK)
    {
        if (zone.isMiniGameZone)
            return;
        if (usingUpgradesAutoZararid)
            Controllers.upgradesController.BuyAllAvailableUpgrades();
        ClickMonster(zone, deltaTime);

        _autoclickerUpdateTime += deltaTime;
        if (_autoclickerUpdateTime < AUTOZARARID_UPDATE_RATE_SECONDS)
            return;
        _autoclickerUpdateTime -= AUTOZARARID_UPDATE_RATE_SECONDS;
        LevelHeroes();
        if (zone.isNormalZone)
            CastSkills();
    }

    private void ClickMonster(ZoneModel zone, float deltaTime)
    {
        double clicks = GetAutoClicksPerSecond() * deltaTime + _leftoverPartialClicks;
        double wholeClicks = Math.Floor(clicks);
        _leftoverPartialClicks = clicks - wholeClicks;
        Controllers.clickCounter.Click(zone, ClickCounter.AUTOZARARID_CLICK, wholeClicks);
    }

    // Levels and skills can take autoclickers away, which foreach would not allow.

    private void LevelHeroes()
    {
        for (int i = 0; i < _heroAutoclickers.Count; i++)
            Controllers.levelUpController.LevelHeroInBackground(_heroAutoclickers[i]);
    }

    private void CastSkills()
    {
        var skills = Controllers.skillsController;
        for (int i = 0; i < _skillAutoclickers.Count; i++)
        {
            uint id = _skillAutoclickers[i];
            if (skills.CanPlayerActivateSkill(id))
                skills.OnSkillClick(id, true, -1);
        }
    }
}
