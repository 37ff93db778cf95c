using Logic.Core;

namespace Client.Services;

/// <summary>What the game noted beside a cloud save. Other versions of the game, or anybody, may have written it.</summary>
static class CloudSaveNotes
{
    /// <summary>Names the state of the game that a cloud save holds: when it was sent, by the sender's clock.</summary>
    public const string State = "local_timestamp";

    /// <summary>The state that an upload expects to replace. The server refuses it when it finds another one.</summary>
    public const string BuildsOn = "builds_on";

    /// <summary>Why the server refuses it then.</summary>
    public const string HasChanged = "cloud-save:changed";

    public const string Alias = "alias", UniqueId = "unique_id", ActivityCount = "activity_count";

    public static long GetState(this CloudSave save) => save.Read(State, 0L);

    /// <summary>The value for a missing note also stands for one that can't be read.</summary>
    public static T Read<T>(this CloudSave save, string name, T missing)
    {
        try
        {
            return save.GetMetadata(name, missing);
        }
        catch (Exception failure) when (failure is FormatException or InvalidCastException or OverflowException)
        {
            Log.WriteError($"[CloudBackup] Could not read {name} of cloud save {save.Id}: {failure.Message}");
            return missing;
        }
    }
}
