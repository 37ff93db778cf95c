using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Clans;

/// <summary>The clans fill the screen of a phone. The cross leads back from screen to screen.</summary>
static class ClanPopupTemplate
{
    /// <param name="lastFight">The raid that the player comes from.</param>
    public static SceneObject Build(FightModel? lastFight)
    {
        var panel = ClanPanelTemplate.Build();
        panel.ReturnedFromFight(lastFight);
        return new("Clans", Frames.Panel()) { Children = { panel.Object } };
    }
}
