/*
 * Lists the titans of the monster controller, one row each; Refresh empties the list and AddEntry
 * rebuilds it row by row from the player's defeated levels.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;
using SkiaSharp;

namespace Client.Clans;

/// <summary>The titans that the player has beaten. Of the others one sees only the outline.</summary>
public sealed class ClanHuntLogPanelController : ClanSubpanelController
{
    public SceneObject scrollContent = null!;

    public void AddEntry(uint titanId)
    {
        var entry = ClanHuntLogTemplate.BuildEntry();
        scrollContent.Children.Add(entry.Object);
        entry.portrait.Picture = Sprites.GetTitanPortrait(titanId)?.At(ClanHuntLogTemplate.PortraitSize);
        uint level = Controllers.userDataController.GetDefeatedTitan(titanId);
        // Level 0 stands for a titan not yet beaten: it is painted black and named ???, while
        // level 3 gives the name and, below it, the level.
        if (level == 0)
            entry.portrait.Color = SKColors.Black;
        TextFuncs.SetText(entry.label,
            level == 0 ? "???" : $"{StringFuncs.Localize(Controllers.monsterController.GetMonsterName(titanId) ?? "")}\n{LTexts.lvl} {level}");
    }

    public override void Refresh()
    {
        // Loops over a copy, since destroying an entry can change Children.
        foreach (var entry in scrollContent.Children.ToArray())
            entry.Destroy();
        foreach (uint titan in Controllers.monsterController.GetTitans())
            AddEntry(titan);
    }
}
