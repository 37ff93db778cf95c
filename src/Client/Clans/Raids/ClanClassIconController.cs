/*
 * Shows the emblem that matches a member's chosen class, picking among pictures assigned from
 * outside.
 */
using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;

namespace Client.Clans;

/// <summary>The small emblem of a member's raid class.</summary>
public sealed class ClanClassIconController : Component
{
    public Image _classIcon = null!;
    public Picture _rogueEmblem = null!;
    public Picture _mageEmblem = null!;
    public Picture _priestEmblem = null!;
    public Picture _emptyEmblem = null!;

    /// <summary>
    /// A class id other than these three gives the empty emblem, so a reused row cannot keep the
    /// emblem of its previous member.
    /// </summary>
    public void SetMember(GuildMemberModel memberModel) => _classIcon.Picture = memberModel.chosenClass switch
    {
        GuildController.ROGUE_CLASS_ID => _rogueEmblem,
        GuildController.MAGE_CLASS_ID => _mageEmblem,
        GuildController.PRIEST_CLASS_ID => _priestEmblem,
        _ => _emptyEmblem,
    };
}
