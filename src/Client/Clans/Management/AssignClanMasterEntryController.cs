using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Clans;

namespace Client.Clans;

/// <summary>A member that can become the master. The whole row is its tick box.</summary>
public sealed class AssignClanMasterEntryController : Component
{
    public Label memberName = null!;
    public CheckboxButtonView checkBox = null!;

    public GuildMemberModel member { get; private set; } = null!;

    public void SetMember(GuildMemberModel memberModel)
    {
        member = memberModel;
        TextFuncs.SetText(memberName, memberModel.nickname);
    }
}
