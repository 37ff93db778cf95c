using System.Globalization;

namespace Logic.Clans;

/// <summary>What the members tell each other.</summary>
public sealed partial class GuildController
{
    public const int MESSAGE_SEND_WAIT_TIME_SECONDS = 30;
    public const int MESSAGE_SEND_WAIT_TIME_MS = 30_000;
    public const int LongestMessage = 1000;

    private const int NewMessagesMS = 10_000;

    /// <summary>By the clan that they were written for. They outlive the controllers, which are built anew at each ascension.</summary>
    private static readonly Dictionary<string, string> _unsentMessages = [];

    private GuildMessagesModel? _guildMessagesInfo;
    private long _getGuildMessagesTimestamp;
    private long _previousMessageSentTime;

    public void LoadMessages(GuildServerResult? callbackFunction) =>
        Ask<GuildMessagesResponseModel>("getGuildMessages.php", GetAuthParams(), callbackFunction, answer =>
        {
            _guildMessagesInfo = answer.result;
            _getGuildMessagesTimestamp = GetCurrentTime();
            // The player may have changed the clan on another device.
            if (answer.result?.guildName is { } clan && clan != GetGuildName())
                DoubtMembership();
        });

    public bool CanRetrieveUpdatedGuildMessages() => GetCurrentTime() - _getGuildMessagesTimestamp > NewMessagesMS;

    /// <returns>The oldest first.</returns>
    public GuildMessageModel[] GetCurrentGuildMessages() => _guildMessagesInfo is null
        ? []
        : [.. _guildMessagesInfo.messages.Select(ReadMessage).OfType<GuildMessageModel>().OrderBy(message => message.time)];

    public bool HasEnoughTimePassedToSendNextMessage() => GetCurrentTime() - _previousMessageSentTime >= MESSAGE_SEND_WAIT_TIME_MS;

    public long GetSecondsToWaitUntilSendingNextMessgae() =>
        (long)Math.Ceiling(Math.Max(0, _previousMessageSentTime + MESSAGE_SEND_WAIT_TIME_MS - GetCurrentTime()) / 1000f);

    /// <summary>Sends one message in half a minute. What isn't sent waits for <see cref="TakeUnsentMessage"/>.</summary>
    public void SendMessage(string? message, GuildServerResult? callbackFunction)
    {
        if (string.IsNullOrEmpty(message))
            return;
        string clan = GetGuildName();
        if (!HasEnoughTimePassedToSendNextMessage())
        {
            Finish(false);
            return;
        }
        long previous = _previousMessageSentTime;
        _previousMessageSentTime = GetCurrentTime();
        var form = GetAuthParams();
        form["message"] = message;
        Change("sendGuildMessage.php", form, success =>
        {
            if (!success)
                _previousMessageSentTime = previous;
            Finish(success);
        }, timeoutMS: ChangeTimeoutMS);

        void Finish(bool success)
        {
            if (!success)
                KeepUnsentMessage(clan, message);
            callbackFunction?.Invoke(success);
        }
    }

    /// <param name="clan">Whom it was written for. No other clan's board shows it.</param>
    public static void KeepUnsentMessage(string clan, string message)
    {
        if (message.Length > 0)
            _unsentMessages[clan] = message;
    }

    /// <returns>The last message to this clan that was not finished, was refused or got no answer, once. Empty when there is none.</returns>
    public string TakeUnsentMessage() => _unsentMessages.Remove(GetGuildName(), out string? message) ? message : "";

    /// <param name="entry">
    /// The key is the second, perhaps with a fraction; the value is the writer and the text with a semicolon between.
    /// </param>
    /// <returns>Null when the entry is no message.</returns>
    private GuildMessageModel? ReadMessage(KeyValuePair<string, string> entry)
    {
        string second = entry.Key.Split('.')[0];
        int writerLength = entry.Value.IndexOf(';');
        if (writerLength < 0 || !long.TryParse(second, NumberStyles.None, CultureInfo.InvariantCulture, out long time))
            return null;
        string uid = entry.Value[..writerLength];
        return new GuildMessageModel
        {
            time = time,
            uid = uid,
            message = entry.Value[(writerLength + 1)..],
            name = _guildMessagesInfo!.names.GetValueOrDefault(uid) ?? GetGuildMemberNickname(uid),
        };
    }
}
