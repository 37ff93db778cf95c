namespace Logic.Saves;

/// <summary>A place elsewhere that keeps a copy of the save.</summary>
public interface ICloudSave
{
    /// <summary>Answers with null when there is no copy to be had.</summary>
    void LoadAndCheck(Action<UserDataModel?>? callback);

    void Save(bool force);
    bool IsLoggedIn();
    string? GetGameServicesId();
    string? GetUserIDForAdSDKs();
    void SendLeaderboardScores();
    void SendToServer(bool force);
}
