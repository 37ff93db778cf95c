using Client.Clans;
using Client.Popups;
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using GameScenes;
using Logic.Machine;
using Logic.Saves;

namespace Gallery.Pages;

/// <summary>The clan panel of a player whose clan plays on a real server.</summary>
static class ClanPages
{
    private static ClanTown? _town;

    public static void Register(Exhibits exhibits)
    {
        Add("nickname", "The first thing to do", _ => { });
        Add("menu", "Without a clan", Name);
        Add("create", "A clan of one's own", Name, host => Click(host, "CreateClan"));
        Add("find", "Looking for a clan", Name, host => Click(host, "FindClan"));
        Add("found", "A clan that was found", town =>
        {
            Name(town);
            town.FoundClan("bob", "cleo", "dorian");
        }, host => Click(host, "FindClan", "FindRandom"));
        Add("request", "Waiting for the master's answer", town =>
        {
            Name(town);
            town.FoundClan("bob");
            town.Do(ClanTown.Player, "requestToJoinGuild", ("guildName", "Night Owls"));
        });
        Add("messages", "What the members have to say", Join);
        Add("class", "The choice of a raid class", Join, host => Click(host, "ImmortalRaids"));
        Add("immortal", "Today's immortal", Join, host => Click(host, "ImmortalRaids"), save => save.newClanRaidClassId = 2);
        Add("immortal-won", "An immortal that is beaten, with rewards", Win, host => Click(host, "ImmortalRaids"), save =>
        {
            (save.newClanRaidClassId, save.immortalSouls, save.pendingImmortalSouls, save.pendingRaidRubies) = (3, 700, 300, 120);
        });
        Add("titan", "Today's titan", Join, host => Click(host, "LegacyRaids"));
        Add("titan-won", "A dead titan", Win, host => Click(host, "LegacyRaids"));
        Add("titan-next-day", "A new titan, and the reward for yesterday's", WinAndSleep, host => Click(host, "LegacyRaids"), save =>
        {
            (save.numRaidsToday, save.lastRaidTimestamp) = (1, GameScene.StartTime + ServerTimeKeeper.MS_IN_ONE_DAY);
        });
        Add("damage", "Who did how much", Join, host => Click(host, "LegacyRaids", "DamageList"));
        Add("hunt-log", "Titans that fell", Join, host => Click(host, "LegacyRaids", "HuntLog"), save => save.titanTypesDefeated[116] = 4);
        Add("options", "What members decide", Join, host => Click(host, "ClanOptions"));
        Add("manage", "What the master decides", Lead, host => Click(host, "ClanManagement"));
        Add("assign", "The next master", Lead, host => Click(host, "ClanManagement", "AssignMaster"));

        void Add(string name, string summary, Action<ClanTown> setUp, Action<HeadlessHost>? play = null, Action<UserDataModel>? save = null) =>
            exhibits.Add(new("clans-" + name, summary, _ => Build(setUp), host =>
            {
                if (Platform.IsMobileDisplay())
                    Popup.ShowClanPopup();
                _town!.Wait(host);
                play?.Invoke(host);
            })
            {
                Save = made =>
                {
                    ClanTown.Settle(made);
                    save?.Invoke(made);
                },
            });
    }

    private static SceneObject Build(Action<ClanTown> setUp)
    {
        _town = new ClanTown();
        setUp(_town);
        _town.Connect();
        var page = Platform.IsMobileDisplay() ? GameScreenTemplate.BuildForDisplay() : new("Panel", Frames.Panel())
        {
            Box = { Area = (8, 52, 496, 580) },
            Children = { ClanPanelTemplate.Build().Object },
        };
        page.Add(new TownGate(_town));
        return page;
    }

    private static void Name(ClanTown town) => town.Do(ClanTown.Player, "changeNickname", ("newNickname", "<color=#FF0000>Mina</color>"));

    private static void Join(ClanTown town)
    {
        town.FoundClan("bob", "cleo", "dorian");
        Name(town);
        town.Do(ClanTown.Player, "requestToAutoJoinGuild", ("guildName", "Night Owls"));
        town.Do("cleo", "updatePlayerExtended", ("chosenClass", "1"), ("classLevel", "4"));
        town.Do("ada", "updatePlayerExtended", ("chosenClass", "3"), ("classLevel", "7"));
        town.Do("bob", "sendGuildMessage", ("message", "Has anybody seen the titan today? It looks like an angry <color=#FF0000>turnip</color>."));
        town.Do("ada", "sendGuildMessage", ("message", "On my way!"));
        town.Do("bob", "sendTitanDamage", ("damageDone", "120"), ("levelStarted", "1"), ("levelReached", "1"));
        town.Do("cleo", "sendTitanDamage", ("damageDone", "340"), ("levelStarted", "1"), ("levelReached", "1"));
        town.Do("cleo", "sendNewImmortalDamage", ("damageDone", "1900"), ("level", "1"), ("isBonusFight", ""));
    }

    private static void Win(ClanTown town)
    {
        Join(town);
        town.Do("ada", "sendTitanDamage", ("damageDone", "540"), ("levelStarted", "1"), ("levelReached", "2"));
        town.Do("ada", "sendNewImmortalDamage", ("damageDone", "4000"), ("level", "1"), ("isBonusFight", ""));
        town.Do(ClanTown.Player, "sendNewImmortalDamage", ("damageDone", "20"), ("level", "1"), ("isBonusFight", ""));
    }

    private static void WinAndSleep(ClanTown town)
    {
        Win(town);
        town.Do(ClanTown.Player, "sendTitanDamage", ("damageDone", "20"), ("levelStarted", "1"), ("levelReached", "1"));
        town.Server.Clock.Advance(TimeSpan.FromDays(1));
    }

    private static void Lead(ClanTown town)
    {
        Join(town);
        town.Do("ada", "changeGuildMaster", ("newGuildMasterUid", ClanTown.Player));
        town.Do("eve", "changeNickname", ("newNickname", "Eve"));
        town.Do("eve", "requestToJoinGuild", ("guildName", "Night Owls"));
    }

    private static void Click(HeadlessHost host, params string[] names)
    {
        foreach (string name in names)
        {
            host.Click(name);
            _town!.Wait(host);
        }
    }

    /// <summary>Closes the town together with the page.</summary>
    private sealed class TownGate(ClanTown town) : Component
    {
        protected override void OnDestroyed() => town.Dispose();
    }
}
