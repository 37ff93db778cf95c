using Client.Popups;
using Client.Ui;
using Engine.Widgets;
using Logic.Clans;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The player has asked to join a clan and waits for its master.</summary>
public sealed class ClanRequestSubpanelController : ClanSubpanelController
{
    private GuildInfoModel? _guildInfo;

    public Label messageTF = null!;
    public ButtonView cancelButton = null!;

    /// <summary>For a layout without another way out. Neither of ours needs it.</summary>
    public ButtonView? okayButton;

    public override void Refresh()
    {
        _guildInfo = Controllers.guildController.GetGuildInfo();
        TextFuncs.SetText(messageTF, YTexts.you_sent_a_request_to_join_the_clan_s.Localize(_guildInfo?.guild?.name));
        cancelButton.SetText(CTexts.cancel_my_request);
        okayButton?.SetText(OTexts.ok_ill_keep_waiting);
    }

    protected override void OnStarted()
    {
        cancelButton.SetCallback(() => Controllers.guildController.CancelClanRequest(_guildInfo?.guild?.name ?? "", null));
        okayButton?.SetCallback(CloseDisplay);
    }

    private void CloseDisplay()
    {
        if (Platform.IsMobileDisplay() && Popup.FrameOf(this) is { } popup)
            popup.TriggerClose();
        else
            OnClosedByPlayer();
    }
}
