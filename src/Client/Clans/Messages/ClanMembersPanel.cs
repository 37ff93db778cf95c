using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>The members with their highest zones or the levels of their classes, the best first.</summary>
public sealed class ClanMembersPanel : ClanSubpanelController
{
    private bool _sortMembers;

    public Label _nameHeader = null!;
    public Label _sortHeader = null!;

    /// <summary>Holds the rows; hidden while they are loaded.</summary>
    public SceneObject _membersList = null!;

    /// <summary>The server may answer before the panel was ever seen.</summary>
    private PrefabCache<ClanRosterEntryView> MemberCache => field ??= new(Object, ClanRosterEntryTemplate.Build);

    public override void Refresh()
    {
        _membersList.Active = false;
        Controllers.guildController.LoadGuildInfo(_ =>
        {
            // Without an answer of the server they are those that were last known.
            if (this.Exists() && Controllers.guildController.GetGuildInfo() != null)
                ShowMembers();
        });
    }

    protected override void OnCreated() => GuildEvents.HZEOnRosterChanged += OnHZEOnRosterChanged;

    protected override void OnUpdate()
    {
        if (!_sortMembers)
            return;
        _sortMembers = false;
        ShowMembers();
    }

    protected override void OnDestroyed()
    {
        MemberCache.Dispose();
        GuildEvents.HZEOnRosterChanged -= OnHZEOnRosterChanged;
    }

    private void OnHZEOnRosterChanged(bool isShown) => _sortMembers = true;

    private void ShowMembers()
    {
        var clan = Controllers.guildController;
        bool showsZone = clan.ShouldShowHZERoster();
        MemberCache.StowAll();
        _membersList.Active = true;
        TextFuncs.SetText(_nameHeader, NTexts.name);
        TextFuncs.SetText(_sortHeader, showsZone ? HTexts.HZE : LTexts.level);
        foreach (var member in clan.GetCurrentGuildMembers().OrderByDescending(member => showsZone ? member.highestZone : member.classLevel))
            MemberCache.Get(_membersList).SetMember(member, showsZone);
    }
}
