/*
 * Writes one member into a management row and passes promote and kick clicks on with that member.
 * The owner sets the two callbacks and calls Setup each time the row is used. The button handlers
 * read the stored member only when clicked, so they are set just once.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>A member, and what the master can do with it.</summary>
public sealed class ClanManagementRosterEntryController : Component
{
    /// <summary>
    /// Replaced by each Setup; a click acts on the member stored here at that moment.
    /// </summary>
    private GuildMemberModel _member = null!;

    public Label nameText = null!;
    public Label highestZoneText = null!;
    public SceneObject normalBG = null!;
    public SceneObject playerBG = null!;
    public ButtonView promoteButton = null!;
    public ButtonView kickButton = null!;
    public ClanClassIconController classIcon = null!;

    public Action<GuildMemberModel>? PromoteMember { get; set; }
    public Action<GuildMemberModel>? KickMember { get; set; }

    public void Setup(GuildMemberModel member, bool isPlayer, bool showHZE, bool isPlayerGuildmaster)
    {
        _member = member;
        (playerBG.Active, normalBG.Active) = (isPlayer, !isPlayer);
        TextFuncs.SetText(nameText, member.nickname);
        // Shares its wording with the plain roster, so both lists write a zone or level alike.
        TextFuncs.SetText(highestZoneText, ClanRosterEntryView.Rank(member, showHZE));
        // Only the master gets these buttons, and not on the master's own row.
        promoteButton.Object.Active = kickButton.Object.Active = isPlayerGuildmaster && !isPlayer;
        classIcon.SetMember(member);
    }

    protected override void OnStarted()
    {
        promoteButton.SetCallback(() => PromoteMember?.Invoke(_member));
        kickButton.SetCallback(() => KickMember?.Invoke(_member));
        if (!Platform.IsDesktopDisplay())
            return;
        ClanLayout.Explain(promoteButton, () => PTexts.promote_member_to_clan_leader);
        ClanLayout.Explain(kickButton, () => KTexts.kick_member);
    }
}
