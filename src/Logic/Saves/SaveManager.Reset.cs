using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Logic.Saves;

public static partial class SaveManager
{
    private static readonly UserMemberData _resetMembers = new(typeof(ResetAttribute));

    /// <summary>Starts over with a new save, which keeps what bears the mark <see cref="ResetAttribute"/>.</summary>
    public static void Reset()
    {
        var live = Controllers.userDataController.GetUserDataModel();
        bool isNew = Replace(() =>
        {
            var before = new UserDataModel();
            Model.CopyTo(live, before);
            var fresh = new UserDataModel();
            _resetMembers.CopyValuesTo(live, fresh);
            fresh.activityCount++;
            fresh.offers.KeepPurchasesOf(live.offers);
            // Views and controllers hold the live save, so it stays the same object.
            Model.CopyTo(fresh, live);
            if (Controllers.Reset(live))
                return true;
            Model.CopyTo(before, live);
            Controllers.Init(live, true, false);
            return false;
        });
        if (isNew)
            Save(true);
    }

    /// <summary>
    /// Lets another game take the running one's place. What was played until now is saved first, and its file then stays
    /// beside the new one under a name of its own.
    /// </summary>
    /// <param name="replace">False when the running game goes on.</param>
    internal static bool Replace(Func<bool> replace)
    {
        _hasToldFailure = false;
        Game.Instance.FinishDecidedFight();
        // Before the game has started there is nothing new to save.
        if (Game.Instance.started && !loadError && SaveAndWait().status == SaveDataResult.SAVE_ERROR)
            return false;
        _isReplacing = true;
        try
        {
            if (!replace())
                return false;
            if (Platform.IsSavingEnabled())
                Platform.KeepReplacedSave();
            loadError = false;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // What can't be put aside must not be written over.
            loadError = true;
            Fail(failure, "");
        }
        finally
        {
            _isReplacing = false;
        }
        return true;
    }
}
