/*
 * Loads and shows the clan's messages, keeps their ages up to date and sends what the player
 * writes. Refresh hides the list and starts a load; ShowMessages then takes one pooled view per
 * message, and WriteTexts fills them. OnUpdate rewrites the texts at intervals, and OnLateUpdate
 * scrolls down after a new list. Unsent text is kept by the guild controller, so it outlasts a
 * failed send or the end of the panel.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>What the members have written, the newest at the bottom, and a line to write the next message.</summary>
public sealed class ClanMessagesPanel : ClanSubpanelController
{
    private const float SecondsBetweenAges = 5;

    /// <summary>
    /// Runs parallel to _messages: the view at an index shows the message at that index.
    /// ShowMessages replaces both together.
    /// </summary>
    private readonly List<ClanMessageView> _messageViews = [];
    private GuildMessageModel[] _messages = [];
    private bool _messagesLoaded;
    private float _elapsed;
    /// <summary>
    /// False asks OnLateUpdate for one scroll to the end; afterwards the player can scroll freely.
    /// </summary>
    private bool _isAtEnd;

    /// <summary>Whom the player writes to.</summary>
    private string _clanName = "";

    public ScrollArea _scrollRect = null!;
    public ButtonView _sendButton = null!;

    /// <summary>Holds the messages; hidden while they are loaded.</summary>
    public SceneObject _messageList = null!;
    public TextField _messageField = null!;

    private static GuildController Clan => Controllers.guildController;

    /// <summary>The server may answer before the panel was ever seen.</summary>
    private PrefabCache<ClanMessageView> MessageCache => field ??= new(Object, ClanMessageTemplate.Build);

    public override void Refresh()
    {
        _messageList.Active = false;
        TextFuncs.Refresh(_messageField);
        // While the server refuses to tell about the clan, it has no name.
        if (Clan.GetGuildName() is { Length: > 0 } name)
        {
            // Text meant for one clan must not be sent to another. The first name learned clears
            // nothing, as there was no clan before it.
            if (_clanName.Length > 0 && _clanName != name)
                _messageField.Text = "";
            _clanName = name;
        }
        // Has to follow the check above, since it only fills an empty field.
        TakeMessageBack();
        LoadMessages();
    }

    /// <summary>How long ago something was, in its largest unit.</summary>
    public static string FormatTimeDateDiffString(long newTime, long oldTime)
    {
        long seconds = newTime - oldTime;
        // A message from this very second, or one dated later than the clock, counts as now.
        if (seconds <= 0)
            return NTexts.now;
        // Whole units are rounded down: 90 seconds give 1 minute in the singular, and 7300 seconds
        // give 7300 / 3600 = 2 hours.
        var (amount, one, many) = seconds switch
        {
            < 60 => (seconds, STexts.second, STexts.seconds),
            < 3600 => (seconds / 60, MTexts.minute, MTexts.minutes),
            < 86_400 => (seconds / 3600, HTexts.hour, HTexts.hours),
            _ => (seconds / 86_400, DTexts.day, DTexts.days),
        };
        return MiscTexts.s_s_ago.Localize(amount, amount == 1 ? one : many);
    }

    protected override void OnCreated()
    {
        _sendButton.SetCallback(Send);
        _messageField.Submitted += _ => Send();
    }

    protected override void OnUpdate()
    {
        if (!_messagesLoaded)
            return;
        _elapsed += Time.Delta;
        if (_elapsed < SecondsBetweenAges)
            return;
        // Keeps the remainder, so the rhythm does not drift: 5.3 seconds leave 0.3. After 12
        // seconds at once the texts are written once and 2 remain.
        _elapsed %= SecondsBetweenAges;
        WriteTexts();
    }

    /// <summary>Scrolls to the end once the new messages have their heights.</summary>
    protected override void OnLateUpdate()
    {
        if (_isAtEnd)
            return;
        _isAtEnd = true;
        // Larger than any list is high; it stands for the end without measuring the content.
        _scrollRect.Scrolled = float.MaxValue;
    }

    protected override void OnDestroyed()
    {
        // Stored with the name of the clan it was written for.
        GuildController.KeepUnsentMessage(_clanName, _messageField.Text);
        MessageCache.Dispose();
    }

    private void LoadMessages()
    {
        // Stops the rewriting of ages until the new messages are shown.
        _messagesLoaded = false;
        Clan.LoadMessages(success =>
        {
            if (success && this.Exists())
                ShowMessages();
        });
    }

    private void ShowMessages()
    {
        _messageList.Active = true;
        _messagesLoaded = true;
        _elapsed = 0;
        MessageCache.StowAll();
        _messageViews.Clear();
        _messages = Clan.GetCurrentGuildMessages();
        foreach (var _ in _messages)
            _messageViews.Add(MessageCache.Get(_messageList));
        WriteTexts();
        _isAtEnd = false;
    }

    private void WriteTexts()
    {
        // The clock is divided by 1000 to match the message times, which are compared in seconds.
        long now = Clan.GetCurrentTime() / 1000;
        for (int i = 0; i < _messages.Length; i++)
        {
            var message = _messages[i];
            TextFuncs.SetText(_messageViews[i].nameField, $"({FormatTimeDateDiffString(now, message.time)}) {message.name}:");
            TextFuncs.SetText(_messageViews[i].messageField, message.message);
        }
    }

    private void Send()
    {
        string text = _messageField.Text;
        // Emptied before the answer comes, so the player can already write the next message.
        _messageField.Text = "";
        Clan.SendMessage(text, success =>
        {
            if (!this.Exists())
                return;
            if (success)
            {
                // A hidden panel loads nothing here; Refresh loads the messages anyway.
                if (IsActive)
                    LoadMessages();
                return;
            }
            // Brings the refused text back, unless the player has begun another one meanwhile.
            TakeMessageBack();
            // The panel around this one tells what the server had against the message.
            if (!Clan.HasEnoughTimePassedToSendNextMessage())
                Popup.ShowMessage(PTexts.please_wait_s_more_seconds_before_posting_another_message.Localize(Clan.GetSecondsToWaitUntilSendingNextMessgae()));
        });
    }

    private void TakeMessageBack()
    {
        if (_messageField.Text.Length == 0)
            _messageField.Text = Clan.TakeUnsentMessage();
    }
}
