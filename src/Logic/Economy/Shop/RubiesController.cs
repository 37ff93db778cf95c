/*
 * Keeps the ruby balance in the user's save data and announces its changes. Purchases and
 * deductions both go through AddRubies, which updates the balance and the historic total and
 * raises the events, while the conversion of old saves writes the balance directly. A static count
 * of purchased rubies is kept beside the save data until it is cleared or the process state is
 * reset.
 */
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Economy;

/// <summary>Rubies, the premium currency: every change of the balance passes here.</summary>
public sealed class RubiesController : BaseController
{
    /// <summary>Desktop saves below this mark still count in rubies worth ten of today's.</summary>
    private const int RUBY_CONVERSION_CHECK = 1;

    /// <summary>
    /// Static, so it outlasts a controller and is shared by its instances.
    /// </summary>
    private static long _numRubiesRecentlyPurchased;

    private readonly UserDataModel _userData;

    static RubiesController() => FreshProcess.OnReset(() => _numRubiesRecentlyPurchased = 0);

    public RubiesController(UserDataModel userData) => _userData = userData;

    public override void Init() => UserDataEvents.RubyAmountChanged(_userData.rubies);

    public double GetCurrentRubies() => _userData.rubies;

    /// <summary>All rubies ever received.</summary>
    public double GetHistoricRubies() => _userData.historicRubies;

    /// <param name="rubiesToAdd">Below 0 to take some away, at most all.</param>
    public void AddRubies(double rubiesToAdd, RubiesOrigin rubiesOrigin)
    {
        double before = _userData.rubies;
        _userData.rubies += rubiesToAdd;
        // Spending leaves the historic total alone: 100 received and 30 spent still count as 100.
        if (rubiesToAdd > 0)
        {
            _userData.historicRubies += rubiesToAdd;
            UserDataEvents.RubiesAdded(rubiesToAdd, rubiesOrigin);
            if (rubiesOrigin != RubiesOrigin.None)
                UserDataEvents.RubyAmountChangedWithOrigin(rubiesToAdd, rubiesOrigin);
        }

        // Taking 8 from 5 gives -3, which becomes 0 before the new balance is announced.
        _userData.rubies = Math.Max(0, _userData.rubies);
        UserDataEvents.RubyAmountChanged(_userData.rubies);
        if (_userData.rubies > before)
            AudioEvents.PlaySFX(SoundIds.Deal);
    }

    /// <returns>False, and nothing is paid, when there are not enough.</returns>
    public bool DeductRubies(long amtToDeduct)
    {
        // The check must come first: AddRubies stops at 0, so a price of 8 would otherwise be met
        // with 5 rubies.
        if (_userData.rubies < amtToDeduct)
            return false;
        AddRubies(-amtToDeduct, RubiesOrigin.None);
        return true;
    }

    public void PurchaseRubies(long rubiesToBuy, RubiesOrigin rubiesOrigin)
    {
        _numRubiesRecentlyPurchased += rubiesToBuy;
        AddRubies(rubiesToBuy, rubiesOrigin);
    }

    public long GetNumRubiesRecentlyPurchased() => _numRubiesRecentlyPurchased;
    public void ClearRubyPurchaseLog() => _numRubiesRecentlyPurchased = 0;

    /// <summary>Brings the rubies of an old desktop save to today's worth, once.</summary>
    public void HandleRubyConversion()
    {
        // Read before the next line sets the mark. Mobile saves are marked too, so they are not
        // converted later.
        bool isConverted = _userData.rubyConversion >= RUBY_CONVERSION_CHECK;
        _userData.rubyConversion = RUBY_CONVERSION_CHECK;
        if (isConverted || !IsDesktopSave())
            return;

        _userData.rubies *= 10;
        _userData.pendingRaidRubies *= 10;
        // With no rubies no event is raised, though the pending raid rubies have been multiplied
        // all the same.
        if (_userData.rubies <= 0)
            return;
        UserDataEvents.RubyAmountChanged(_userData.rubies);
        UserDataEvents.RubiesConvertedForDesktop();
    }

    /// <summary>
    /// A save whose origin is neither PC nor mobile is judged by the display it runs on now.
    /// </summary>
    private bool IsDesktopSave() => _userData.saveOrigin switch
    {
        UserDataController.SAVE_ORIGIN_PC_ID => true,
        UserDataController.SAVE_ORIGIN_MOBILE_ID => false,
        _ => Platform.IsDesktopDisplay(),
    };

    public void AddRubyClickablesForThisAscension(uint amount) => _userData.rubyClickablesThisAscension += amount;
    public long GetRubyClickablesThisAscension() => _userData.rubyClickablesThisAscension;

    public long GetDarkRitualRubies() => _userData.skillDouble ? 4 : 2;
}
