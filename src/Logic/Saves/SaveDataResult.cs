namespace Logic.Saves;

/// <summary>What became of a save or an export.</summary>
public sealed class SaveDataResult(int status, string statusMessage, string saveData)
{
    public const int SUCCESS = 1;
    public const int SAVE_ERROR = 2;
    public const int SAVING_DISABLED = 3;

    public int status { get; } = status;

    /// <summary>For the player.</summary>
    public string statusMessage { get; private set; } = statusMessage;

    public string saveData { get; } = saveData;

    public void SetStatusMessage(string statusMessage) => this.statusMessage = statusMessage;
}
