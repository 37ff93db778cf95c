/*
 * Lets a member reset the raid class, leave the clan, or choose whether the roster shows the HZE.
 * Refresh sets the texts and decides from the guild controller's present state which buttons can
 * be used. Resetting and leaving both pass through a confirmation, and the guild controller is
 * called only from its callback.
 */
using Client.Popups;
using Client.Ui;
using Logic.Clans;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;

namespace Client.Clans;

/// <summary>What a member can decide for itself.</summary>
public sealed class ClanOptionsScreenController : ClanSubpanelController
{
    public ButtonView respecButton = null!;
    public ButtonView leaveClanButton = null!;
    public CheckboxButtonView showHZECheckbox = null!;

    private static GuildController Clan => Controllers.guildController;

    public override void Refresh()
    {
        respecButton.SetText(RTexts.respec_class);
        leaveClanButton.SetText(LTexts.leave_clan);
        showHZECheckbox.SetLabel(STexts.show_hze_on_roster);
        // The master can't leave before promoting somebody else, and without a class there is
        // nothing to reset. OnStarted tests the same two conditions for its explanations, so
        // change them together.
        leaveClanButton.Toggle(!Clan.IsPlayerGuildMaster());
        respecButton.Toggle(Clan.GetUserClanRaidClassId() != GuildController.NO_CLASS_ID);
        showHZECheckbox.Refresh();
    }

    protected override void OnCreated()
    {
        respecButton.SetCallback(OnRespec);
        leaveClanButton.SetCallback(OnLeave);
        // The first function switches the setting and the second reads it. The guild controller
        // keeps the value, not this panel.
        showHZECheckbox.Setup(() => Clan.ToggleShowHZERoster(), () => Clan.ShouldShowHZERoster());
    }

    protected override void OnStarted()
    {
        if (!Platform.IsDesktopDisplay())
            return;
        // A function gives the text, not a fixed string, so it can follow a change of class or
        // master while the panel lives.
        ClanLayout.Explain(respecButton, () => Clan.GetUserClanRaidClassId() == GuildController.NO_CLASS_ID ? YTexts.you_must_have_chosen_a_class_to_respec : "");
        ClanLayout.Explain(leaveClanButton, () => Clan.IsPlayerGuildMaster() ? YTexts.you_must_promote_a_new_leader_to_leave_the_clan : "");
    }

    private static void OnRespec() => Popup.ShowConfirmation(
        ATexts.are_you_sure_you_want_to_respec_your_class + "\n\n" + WTexts.when_you_respec_your_class_level_and_immortal_souls_will_reset,
        () => Clan.Respec(null), destroysProgress: true);

    private static void OnLeave() => Popup.ShowConfirmation(
        ATexts.are_you_sure_you_want_to_leave_the_clan + "\n\n" + ATexts.any_unspent_immortal_souls_and_uncollected_rewards_will_be_lost,
        () => Clan.LeaveClan(null), destroysProgress: true);
}
