using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;

namespace Client.Popups;

/// <summary>Starting over, in its three ways.</summary>
public static partial class Popup
{
    private const string PromiseColor = "#00fff9";

    /// <summary>Relics in the junk pile must go first.</summary>
    public static void ShowAscensionPopup()
    {
        if (Controllers.ascensionController.PassesSalvageCheck())
        {
            CreatePopup(PopupAssets.AscensionPopupPrefab?.Invoke());
            return;
        }
        string question = DTexts.destroy_all_relics_in_junk_pile_and_receive_s_forge_cores.Localize(Controllers.itemsController.GetJunkPileSalvagePoints());
        ShowConfirmation($"{YTexts.you_must_salvage_all_relics_in_your_junk_pile_in_order_to_ascend}\n\n{question}", () =>
        {
            Controllers.itemsController.SalvageAllJunk();
            ShowAscensionPopup();
        }, destroysProgress: true);
    }

    public static PopupView? ShowTranscensionPopup() => CreatePopup(PopupAssets.TranscensionPopupPrefab?.Invoke());

    public static void ShowHardResetPopup()
    {
        if (Platform.IsMobileDisplay())
        {
            CreatePopup(PopupAssets.HardResetPopupPrefab?.Invoke());
            return;
        }
        string warning = $"{HTexts.hard_reset_you_will_lose_everything}\n\n{ATexts.are_you_sure_you_want_to_hard_reset}";
        // For the clan's server the new game is somebody else: a master who hasn't left would lead the clan for ever.
        if (Controllers.guildController.HasClanToLeave())
            warning += "\n\n" + BTexts.before_proceeding_make_sure_that_you_have_quit_or_disbanded_your_clans;
        if (Platform.IsSteamVersion())
            warning += "\n\n" + YTexts.you_will_keep_your_purchased_dlc_autoclickers.Colorize(PromiseColor);
        ShowConfirmation(warning, SaveManager.Reset, destroysProgress: true);
    }
}
