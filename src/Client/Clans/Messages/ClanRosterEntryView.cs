/*
 * Fills a roster row with a member's name, rank and class icon, and prepares a tooltip for desktop
 * displays. SetMember can run again for another member, and the tooltip reads its texts only when
 * it is shown. Rank is shared with the management rows.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>A member. More about it is told where something can point.</summary>
public sealed class ClanRosterEntryView : Component
{
    private string _tooltipHeader = "";
    private string _tooltipBody = "";

    public Label _nameField = null!;
    public Label _sortField = null!;
    public ClanClassIconController _classIcon = null!;

    public void SetMember(GuildMemberModel memberModel, bool shouldShowHZERoster)
    {
        TextFuncs.SetText(_nameField, memberModel.nickname);
        // Rank writes at least level 1, so a member with class level 0 appears as level 1 but is
        // still sorted by 0.
        TextFuncs.SetText(_sortField, Rank(memberModel, shouldShowHZERoster));
        _classIcon.SetMember(memberModel);
        _tooltipHeader = TextFuncs.AsWritten(memberModel.nickname ?? "");
        _tooltipBody = Controllers.guildController.GetTooltipText(memberModel);
    }

    /// <summary>What lists of members are sorted by.</summary>
    internal static string Rank(GuildMemberModel member, bool showsZone) =>
        showsZone ? Funcs.GetFormattedZone(member.highestZone) : LTexts.lvl_s.Localize(Math.Max(1, member.classLevel));

    protected override void OnCreated()
    {
        // Elsewhere no pointer handler is added, and the tooltip texts stay unused.
        if (!Platform.IsDesktopDisplay())
            return;
        var pointer = Object.GetOrAdd<UIEventHandler>();
        pointer.IsWorthReading = true;
        pointer.Explain(ShowTooltip);
    }

    private void ShowTooltip()
    {
        // A row without a name, or not yet given a member, shows no tooltip.
        if (_tooltipHeader.Length > 0)
            Tooltip.ShowTooltip(_tooltipHeader, _tooltipBody, Object);
    }
}
