/*
 * Writes one join request into a row and reports the master's answer through two callbacks. Setup
 * may run again for another person; the button handlers are set once and read the uid stored last.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;

namespace Client.Clans;

/// <summary>Somebody who asks to join, with the master's yes and no.</summary>
public sealed class ClanManagementRequestEntryController : Component
{
    /// <summary>
    /// Whom the buttons answer for; a missing uid becomes an empty string.
    /// </summary>
    private string _uid = "";

    public Label nameText = null!;
    public Label highestZoneText = null!;
    public ButtonView acceptButton = null!;
    public ButtonView denyButton = null!;

    public Action<string>? AcceptMember { get; set; }
    public Action<string>? DenyMember { get; set; }

    public void Setup(GuildMemberModel member, bool isPlayerGuildMaster)
    {
        _uid = member.uid ?? "";
        TextFuncs.SetText(nameText, member.nickname);
        TextFuncs.SetText(highestZoneText, Funcs.GetFormattedZone(member.highestZone));
        // Other members see who asks, but get no buttons to answer.
        acceptButton.Object.Active = denyButton.Object.Active = isPlayerGuildMaster;
    }

    protected override void OnStarted()
    {
        acceptButton.SetCallback(() => AcceptMember?.Invoke(_uid));
        denyButton.SetCallback(() => DenyMember?.Invoke(_uid));
    }
}
