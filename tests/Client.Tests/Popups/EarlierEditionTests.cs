/*
 * Checks that the options menu offers to recover an earlier game only if the settings name its
 * save file, and tells whether that save was found.
 */
using Client.Panels;
using Client.Popups;
using Logic.Machine;
using Logic.Saves;
using Logic.Tests;

namespace Client.Tests.Popups;

/// <summary>A player who has an earlier edition on the same computer.</summary>
public sealed class EarlierEditionTests : ClientTest
{
    [Theory]
    [InlineData("", false, null)]
    [InlineData("old.sol", false, "could not detect")]
    [InlineData("old.sol", true, "detected a save file")]
    public void The_menu_looks_for_the_game_of_an_edition_that_the_settings_name(string file, bool isThere, string? answer)
    {
        // The setting is swapped as text, before Restart, so that the new start reads it.
        Machine.Content["settings.jsonc"] = Platform.GetFileContent("settings.jsonc").Replace("\"earlierEditionSave\": \"\"", $"\"earlierEditionSave\": \"{file}\"");
        Restart();
        Begin(TestBridge.StartTime);
        Play(new UserDataModel());
        // The earlier save is made from the game just begun, so it has to come after Play.
        Machine.FlashSave = isThere ? SaveManager.GetSaveData() : null;
        NoticePopups.Register();
        OptionPopups.Register();
        Host.Show(PopupRootTemplate.Build());
        Popup.ShowOptionsPopup();
        Host.Run(0.3f);
        // Without a file name there is no button to click.
        if (answer == null)
        {
            Assert.Null(Host.Stage.Find("Recover"));
            return;
        }
        Host.Click("Recover");
        Host.Run(0.3f);
        Assert.NotNull(Host.FindText(answer));
    }
}
