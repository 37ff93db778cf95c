/*
 * Passes the outcomes of account and cloud save requests to listeners through static delegates, so
 * that neither side has to know the other. Most outcomes come in pairs, a success that carries its
 * result and a failure that carries a text. Each property reads and writes its own wrapper, which
 * is created with an empty handler. Since the class is static, a listener stays referenced until
 * it unsubscribes with -=.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;
using TallowmereSdk;

namespace Client.Ui;

/// <summary>The player's account and its cloud saves. Failures come with what to tell the player.</summary>
public static class TallowmereAuthEvents
{
    /// <summary>
    /// Here += reads the delegate, combines it and writes it back, while a plain = would replace
    /// the handlers that are there. AllowNull is needed because -= may yield null.
    /// </summary>
    [AllowNull]
    public static Action<User> UserRetrieved { get => _userRetrieved.value; set => _userRetrieved.value = value; }
    private static readonly EventWrapper<Action<User>> _userRetrieved = new(_ => { });

    /// <summary>
    /// A separate outcome from NoSessionFound, which carries no text.
    /// </summary>
    [AllowNull]
    public static Action<string> UserRetrieveFailed { get => _userRetrieveFailed.value; set => _userRetrieveFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _userRetrieveFailed = new(_ => { });

    /// <summary>Nobody is signed in, or no longer.</summary>
    [AllowNull]
    public static Action NoSessionFound { get => _noSessionFound.value; set => _noSessionFound.value = value; }
    private static readonly EventWrapper<Action> _noSessionFound = new(() => { });

    /// <summary>
    /// Brings no user along; a listener that needs to know who left has to remember it from
    /// UserRetrieved.
    /// </summary>
    [AllowNull]
    public static Action Logout { get => _logout.value; set => _logout.value = value; }
    private static readonly EventWrapper<Action> _logout = new(() => { });

    [AllowNull]
    public static Action<string> LogoutFailed { get => _logoutFailed.value; set => _logoutFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _logoutFailed = new(_ => { });

    [AllowNull]
    public static Action<ResendEmailVerificationResponse> VerificationEmailSent { get => _verificationEmailSent.value; set => _verificationEmailSent.value = value; }
    private static readonly EventWrapper<Action<ResendEmailVerificationResponse>> _verificationEmailSent = new(_ => { });

    /// <summary>All cloud saves of the account have arrived.</summary>
    [AllowNull]
    public static Action<IReadOnlyList<CloudSave>> CloudSavesMultipleFetched { get => _cloudSavesMultipleFetched.value; set => _cloudSavesMultipleFetched.value = value; }
    /// <summary>
    /// Handlers of one delegate receive the same list, typed as read-only so that they don't alter
    /// it for each other.
    /// </summary>
    private static readonly EventWrapper<Action<IReadOnlyList<CloudSave>>> _cloudSavesMultipleFetched = new(_ => { });

    /// <summary>
    /// Belongs to the fetch of the whole list; CloudSavesFetchFailed is the one for a single save.
    /// </summary>
    [AllowNull]
    public static Action<string> CloudSavesMultipleFetchFailed { get => _cloudSavesMultipleFetchFailed.value; set => _cloudSavesMultipleFetchFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _cloudSavesMultipleFetchFailed = new(_ => { });

    /// <summary>A single cloud save has arrived, without its file.</summary>
    [AllowNull]
    public static Action<CloudSave> CloudSavesFetched { get => _cloudSavesFetched.value; set => _cloudSavesFetched.value = value; }
    private static readonly EventWrapper<Action<CloudSave>> _cloudSavesFetched = new(_ => { });

    /// <summary>
    /// Carries the text alone, so a listener can't tell from it which save was asked for.
    /// </summary>
    [AllowNull]
    public static Action<string> CloudSavesFetchFailed { get => _cloudSavesFetchFailed.value; set => _cloudSavesFetchFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _cloudSavesFetchFailed = new(_ => { });

    /// <summary>The file of a cloud save has arrived.</summary>
    [AllowNull]
    public static Action<CloudSave, byte[]> CloudSaveImported { get => _cloudSaveImported.value; set => _cloudSaveImported.value = value; }
    /// <summary>
    /// The array is handed to the handlers as one instance: what one changes in it, the next one
    /// sees.
    /// </summary>
    private static readonly EventWrapper<Action<CloudSave, byte[]>> _cloudSaveImported = new((_, _) => { });

    [AllowNull]
    public static Action<string> CloudSaveImportFailed { get => _cloudSaveImportFailed.value; set => _cloudSaveImportFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _cloudSaveImportFailed = new(_ => { });

    /// <summary>The game was saved as a new cloud save.</summary>
    [AllowNull]
    public static Action<CloudSave> CloudSaveExported { get => _cloudSaveExported.value; set => _cloudSaveExported.value = value; }
    private static readonly EventWrapper<Action<CloudSave>> _cloudSaveExported = new(_ => { });

    /// <summary>
    /// Concerns a new cloud save only; overwriting an existing one reports to
    /// CloudSaveUpdateFailed.
    /// </summary>
    [AllowNull]
    public static Action<string> CloudSaveExportFailed { get => _cloudSaveExportFailed.value; set => _cloudSaveExportFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _cloudSaveExportFailed = new(_ => { });

    /// <summary>The game was saved over an existing cloud save.</summary>
    [AllowNull]
    public static Action<CloudSave> CloudSaveUpdated { get => _cloudSaveUpdated.value; set => _cloudSaveUpdated.value = value; }
    private static readonly EventWrapper<Action<CloudSave>> _cloudSaveUpdated = new(_ => { });

    [AllowNull]
    public static Action<string> CloudSaveUpdateFailed { get => _cloudSaveUpdateFailed.value; set => _cloudSaveUpdateFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _cloudSaveUpdateFailed = new(_ => { });

    /// <summary>
    /// Doesn't say which save is gone, so a listener has to remember what it asked for or fetch the
    /// list again.
    /// </summary>
    [AllowNull]
    public static Action CloudSaveDeleted { get => _cloudSaveDeleted.value; set => _cloudSaveDeleted.value = value; }
    private static readonly EventWrapper<Action> _cloudSaveDeleted = new(() => { });

    /// <summary>
    /// Takes a string where CloudSaveDeleted takes nothing, so one handler method can't serve both.
    /// </summary>
    [AllowNull]
    public static Action<string> CloudSaveDeletionFailed { get => _cloudSaveDeletionFailed.value; set => _cloudSaveDeletionFailed.value = value; }
    private static readonly EventWrapper<Action<string>> _cloudSaveDeletionFailed = new(_ => { });
}
