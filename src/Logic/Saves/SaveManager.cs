using System.Globalization;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Logic.Saves;

/// <summary>The only place where the player's save is loaded, written, exported, imported and started over.</summary>
public static partial class SaveManager
{
    private static Task _lastWrite = Task.CompletedTask;
    private static bool _hasToldFailure;
    private static bool _isReplacing;

    static SaveManager() => FreshProcess.OnReset(() =>
    {
        loadError = _isReplacing = false;
        WaitForDisk();
        _lastWrite = Task.CompletedTask;
        _hasToldFailure = false;
    });

    /// <summary>
    /// The local save exists but cannot be read or played. Nothing is saved then, so that the file stays as it is
    /// until the player goes on with another save or starts over.
    /// </summary>
    public static bool loadError { get; private set; }

    /// <summary>For whoever finds out only later that the local save can't be used.</summary>
    internal static void KeepStoredSave() => loadError = true;

    public static UserDataModel Load(UserDataModel? userDataModel)
    {
        userDataModel ??= new UserDataModel();
        if (Platform.IsSavingEnabled() && FindStored() is { } stored)
            Model.CopyTo(stored, userDataModel);
        return userDataModel;
    }

    /// <returns>Null when a new game begins.</returns>
    private static UserDataModel? FindStored()
    {
        string? saveData = null;
        try
        {
            saveData = Platform.LoadUserData();
            if (saveData.Length == 0 && Platform.LoadSaveCopy().Length == 0)
                return null;
            var stored = ReadStored(saveData);
            if (!stored.IsFromNewerBuild)
                return stored;
            loadError = true;
            Localizer.LoadJSONTranslation(stored.language);
            SaveTrouble.TellUntouched(UTexts.update_the_game_to_load_this_save);
            return new() { language = stored.language };
        }
        catch (Exception failure)
        {
            UserDataModel? good = null;
            // A file that can't be read at all may be whole.
            if (saveData is not null && OpenCopy(copy => (good = copy) is not null))
                return good;
            loadError = true;
            // Nobody knows any more which language the player chose.
            string? language = LanguageManager.FindSpoken(CultureInfo.CurrentUICulture.Name);
            Localizer.LoadJSONTranslation(language);
            SaveTrouble.TellUntouched(YTexts.your_save_cant_be_read);
            GameEvents.LoadSaveDataError(
                Funcs.GenerateSaveDataErrorJsonMessage(failure, "Error loading save data", saveData));
            if (Platform.IsDebugMode())
                Log.WriteError(failure.ToString());
            return new() { language = language };
        }
    }

    public static SaveDataResult Save(bool forceCloudSave)
    {
        // The controllers hold the half-made save of the next world.
        if (Controllers.isAscending)
            return new(SaveDataResult.SAVE_ERROR, "Unable to save during an ascension.", "");

        string saveData = GetSaveData();
        if (loadError)
            return new(SaveDataResult.SAVE_ERROR, "Unable to save due to previous load error.", saveData);
        if (_isReplacing)
            return new(SaveDataResult.SAVE_ERROR, "Unable to save while another game begins.", saveData);
        if (!Platform.IsSavingEnabled())
            return new(SaveDataResult.SAVING_DISABLED, "Saving is currently disabled.", saveData);

        try
        {
            _lastWrite = Platform.SaveUserData(saveData);
        }
        catch (Exception failure)
        {
            return Fail(failure, saveData);
        }
        Watch(_lastWrite);
        GameEvents.GameSaved();
        CloudManager.Save(forceCloudSave);
        return new(SaveDataResult.SUCCESS, "Data successfully saved.", saveData);
    }

    /// <summary>Returns when the save is safely on the disk, or tells why it isn't.</summary>
    public static SaveDataResult SaveAndWait()
    {
        var result = Save(false);
        try
        {
            _lastWrite.Wait();
            return result;
        }
        catch (AggregateException failure)
        {
            return Fail(failure.InnerException!, result.saveData);
        }
    }

    /// <summary>Waits for the last write: until then files may still change. Whether all went well is told elsewhere.</summary>
    public static void WaitForDisk() => Task.WhenAny(_lastWrite).Wait();

    /// <summary>The running game as a save text.</summary>
    public static string GetSaveData()
    {
        // A long history makes a text of megabytes, so it is copied as seldom as possible.
        using var json = GetStampedSave().WriteJson();
        byte[] compressed = SaveChecksum.Append(ParallelDeflate.Compress(json.Written));
        int length = ALGORITHM.Length + (compressed.Length + 2) / 3 * 4;
        return string.Create(length, compressed, (text, bytes) =>
        {
            ALGORITHM.CopyTo(text);
            Convert.TryToBase64Chars(bytes, text[ALGORITHM.Length..], out _);
        });
    }

    /// <summary>Goes on with the copy that lies beside a save that is damaged, missing or can't be played.</summary>
    /// <param name="play">Answers whether the copy can be played.</param>
    /// <returns>False, with all files as they were, when it can't, or when there is none.</returns>
    internal static bool OpenCopy(Func<UserDataModel, bool> play)
    {
        try
        {
            string text = Platform.LoadSaveCopy();
            if (text.Length == 0)
                return false;
            var copy = ReadStored(text);
            if (copy.IsFromNewerBuild || !play(copy))
                return false;
            Localizer.LoadJSONTranslation(copy.language);
            string damaged = Platform.KeepDamagedSave();
            SaveTrouble.Tell(damaged.Length > 0 ? YTexts.your_save_was_damaged.Localize(damaged) : YTexts.your_save_was_missing);
            return true;
        }
        catch (Exception failure)
        {
            Log.WriteError("The copy of the save can't be used: " + failure);
            return false;
        }
    }

    private static async void Watch(Task write)
    {
        try
        {
            await write;
            _hasToldFailure = false;
        }
        catch (Exception failure)
        {
            Fail(failure, "");
        }
    }

    /// <summary>The player is told once, not every half minute.</summary>
    private static SaveDataResult Fail(Exception failure, string saveData)
    {
        Log.WriteError("The save could not be written: " + failure);
        if (!_hasToldFailure)
            SaveTrouble.Tell(YTexts.your_game_could_not_be_saved_s.Localize(failure.Message));
        _hasToldFailure = true;
        return new(SaveDataResult.SAVE_ERROR, "Unable to save: " + failure.Message, saveData);
    }

    /// <exception cref="InvalidDataException">The text is no whole save.</exception>
    private static UserDataModel ReadStored(string text)
    {
        var save = new UserDataModel();
        Fill(save, SaveDataToJsonString(text));
        return save.IsWhole ? save : throw new InvalidDataException("The save is only a part of one.");
    }

    private static UserDataModel CreateFrom(string? json)
    {
        var save = new UserDataModel();
        Fill(save, json);
        save.Validate();
        return save;
    }

    private static void Fill(UserDataModel save, string? json)
    {
        if (json is null)
            throw new InvalidDataException("The save is damaged or no save at all.");
        save.SetValuesFromJsonString(json, raiseErrorOnFieldsMissingInJson: false);
        save.TakeIdsFromKeys();
    }

    private static UserDataModel GetStampedSave()
    {
        var player = Controllers.userDataController;
        // Asking for id and password makes up what the player does not have yet.
        player.GetUniqueId();
        player.GetPasswordHash();
        if (!Game.Instance.owesTimeAway)
            player.UpdatePrevLoginTime();
        return player.GetUserDataModel();
    }
}
