/*
 * Shows a pooled row for each request to join and passes the answer given there to the guild
 * controller. Refresh only empties the list, and ShowPendingMemberEntries fills it from the
 * requests already loaded, so it has to run after loading.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Clans;

/// <summary>Who asks to join. The screen around it asks the server.</summary>
public sealed class ClanManagePendingMembersPanelController : ClanSubpanelController
{
    private PrefabCache<ClanManagementRequestEntryController> _pendingMemberEntryCache = null!;

    public SceneObject requestEntryHolder = null!;

    public override void Refresh() => _pendingMemberEntryCache.StowAll();

    public void ShowPendingMemberEntries()
    {
        // Rows of the previous call go back to the cache first; otherwise a second call would list
        // the same people twice.
        _pendingMemberEntryCache.StowAll();
        var clan = Controllers.guildController;
        foreach (var member in clan.GetMembersRequestingToBeInClan())
            _pendingMemberEntryCache.Get(requestEntryHolder).Setup(member, clan.IsPlayerGuildMaster());
        requestEntryHolder.Add(new Hesitation()); // After an answer the next one comes under the pointer.
    }

    protected override void OnCreated()
    {
        _pendingMemberEntryCache = new PrefabCache<ClanManagementRequestEntryController>(Object, ClanManagementRequestEntryTemplate.Build);
        // The row supplies the uid at the moment of the click, so these handlers stay right when
        // it is reused for somebody else.
        _pendingMemberEntryCache.SetPrefabInstantiationFunc(entry =>
        {
            entry.AcceptMember = uid => Controllers.guildController.AcceptMembershipRequest(uid, null);
            entry.DenyMember = uid => Controllers.guildController.DenyMembershipRequest(uid, null);
        });
    }

    protected override void OnDestroyed() => _pendingMemberEntryCache.Dispose();
}
