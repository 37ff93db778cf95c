/*
 * Builds the search form and its controller, and stores each widget in a field as it is placed.
 * The order of the arguments keeps the name, its error and the search button together, with the
 * random search as the alternative after them. The controller's Refresh supplies the texts.
 */
using Client.Ui;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Clans;

static class FindClanTemplate
{
    public static FindClanSubpanelController Build()
    {
        var view = new FindClanSubpanelController();
        return ClanLayout.Form("FindClan", view,
            new("Header", view.headerTF = Labels.Title("", TextAlign.Center)),
            new("Prompt", view.clanNamePromptTF = Labels.Body()),
            Fields.Text("ClanName", view.inputField = new TextField()),
            new("Error", view.errorTF = ClanLayout.Refusal()),
            ClanLayout.Primary("Search", view.searchForClanButton = new ButtonView()),
            new("Or", view.orTF = Labels.Body("", TextAlign.Center)),
            ClanLayout.Secondary("FindRandom", view.findRandomClanButton = new ButtonView()),
            ClanLayout.Close(view.closeButton = new ButtonView()));
    }
}
