/*
 * Opens the monster checker popup as the view of a headless game and works it through its buttons.
 * The first test walks the pages, and on each one the local function Look waits for loading to
 * end, checks the filled cells and records them in a shared set. The second follows one cell's
 * animator from rest, through a clicked animation, and back to rest.
 */
using Client.DevConsole;
using GameScenes;
using Logic.Content;

namespace Client.Tests.DevConsole;

public sealed class MonsterCheckerTests : ClientTest
{
    [Fact]
    public void It_shows_both_animations_of_every_monster()
    {
        using var game = new GameScene(buildView: MonsterAssetCheckerPopupTemplate.Build, host: Host);
        var view = Host.Find("MonsterChecker").Require<MonsterAssetCheckerPopupView>();
        // Rounds up, so a partly filled last page counts: 10 monsters in 4 cells give (10 + 4 - 1)
        // / 4 = 3 pages.
        int pages = (StaticData.GetAllData<MonsterData>().Count() + view.anims.Length - 1) / view.anims.Length;
        // Holds id plus variant, so a monster seen twice counts once and the final total proves
        // that none was left out.
        var shown = new HashSet<string>();
        for (int page = 1; page <= pages; page++)
        {
            Assert.Equal($"{page}/{pages}", view.pageLabel.Text);
            Look("_large");
            Host.Click("Tiny");
            Look("_small");
            // Switches back to the large variant, which the next page is checked for first.
            Host.Click("Tiny");
            Host.Click("Next");
        }
        Assert.Equal(2 * StaticData.GetAllData<MonsterData>().Count(), shown.Count);

        Host.Click("PreviousTen");
        Host.Click("PreviousTen");
        Assert.Equal($"1/{pages}", view.pageLabel.Text);

        void Look(string variant)
        {
            // A load that hangs fails the test after 30 seconds instead of looping forever.
            var latest = DateTime.UtcNow.AddSeconds(30);
            while (view.anims.Any(cell => cell.loadingIcon.Active) || view.anims[0].fileName.Text.Length == 0)
            {
                Assert.True(DateTime.UtcNow < latest, "A monster does not load.");
                Host.Step();
                Thread.Sleep(1);
            }
            // Cells without an id are skipped, since the last page can hold fewer monsters than
            // cells.
            foreach (var cell in view.anims.Where(cell => cell.monsterId.Text.Length > 0))
            {
                Assert.True(cell.monsterView.Figure != null, cell.monsterName.Text + " cannot be loaded.");
                Assert.Contains(variant, cell.fileName.Text);
                shown.Add(cell.monsterId.Text + variant);
            }
        }
    }

    [Fact]
    public void Monsters_move_for_three_seconds()
    {
        using var game = new GameScene(buildView: MonsterAssetCheckerPopupTemplate.Build, host: Host);
        var cell = Host.Find("MonsterChecker").Require<MonsterAssetCheckerPopupView>().anims[0];
        while (cell.fileName.Text.Length == 0)
            Host.Step();
        Assert.Equal(0, cell.animator.Speed);
        Host.Click("Death");
        Assert.Equal(("death", 1f), (cell.animator.StateName, cell.animator.Speed));
        // Runs just past the three seconds, after which the speed must be back at 0.
        Host.Run(3.1f);
        Assert.Equal(0, cell.animator.Speed);
    }
}
