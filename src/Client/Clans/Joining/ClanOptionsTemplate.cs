/*
 * Builds the options form with a checkbox and two buttons, and stores them in the controller,
 * which adds their texts and callbacks.
 */
using Client.Ui;

namespace Client.Clans;

static class ClanOptionsTemplate
{
    public static ClanOptionsScreenController Build()
    {
        var view = new ClanOptionsScreenController();
        return ClanLayout.Form("ClanOptions", view,
            Buttons.Checkbox("ShowHZE", view.showHZECheckbox = new CheckboxButtonView()),
            ClanLayout.Secondary("Respec", view.respecButton = new ButtonView()),
            ClanLayout.Secondary("LeaveClan", view.leaveClanButton = new ButtonView()));
    }
}
