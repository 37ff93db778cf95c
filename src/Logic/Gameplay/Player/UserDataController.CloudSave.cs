using System.Globalization;

namespace Logic.Gameplay;

/// <summary>The copy that the game keeps up to date in the player's account.</summary>
public sealed partial class UserDataController
{
    private const string CloudStatesKey = "cloudStates";
    private const int MostCloudStates = 100;

    public int GetAutoBackupCloudSaveId() => _userData.autoBackupCloudSaveId;
    public int GetAutoBackupAccountId() => _userData.autoBackupAccountId;

    public void SetAutoBackupCloudSave(int cloudSaveId, int accountId)
    {
        _userData.autoBackupCloudSaveId = cloudSaveId;
        _userData.autoBackupAccountId = accountId;
    }

    public string GetAutoBackupAlias() => _userData.autoBackupAlias ?? "";
    public void SetAutoBackupAlias(string alias) => _userData.autoBackupAlias = alias;

    /// <summary>Whether this game went through that state on its way here: then nobody would miss a copy of it.</summary>
    public bool ComesFromCloudState(long state) => GetCloudStates().Contains(state.ToString(CultureInfo.InvariantCulture));

    /// <summary>Whether that state lies further back than the game remembers.</summary>
    public bool HasForgottenCloudState(long state) =>
        GetCloudStates() is { Length: MostCloudStates } known && known.All(later => long.TryParse(later, out long time) && state < time);

    /// <summary>To be called before the state is sent: the answer may get lost, and the cloud hold it all the same.</summary>
    /// <param name="replaced">What the cloud holds until then. It stays known, however many later ones never arrive.</param>
    public void AddCloudState(long state, long replaced = 0)
    {
        List<string> states = [.. GetCloudStates()];
        string last = replaced.ToString(CultureInfo.InvariantCulture);
        if (states.Remove(last))
            states.Add(last);
        states.Add(state.ToString(CultureInfo.InvariantCulture));
        _userData.settings[CloudStatesKey] = string.Join(',', states.TakeLast(MostCloudStates));
    }

    private string[] GetCloudStates() => _userData.settings.GetValueOrDefault(CloudStatesKey, "").Split(',', StringSplitOptions.RemoveEmptyEntries);
}
