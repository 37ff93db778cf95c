/*
 * Builds the form that names a new clan, with its controller, whose fields receive the widgets as
 * they are placed. The price row is borrowed from ClanSelectTemplate, but has a label of its own
 * that this controller fills.
 */
using Client.Ui;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Clans;

static class CreateClanTemplate
{
    public static CreateClanSubpanelController Build()
    {
        var view = new CreateClanSubpanelController();
        return ClanLayout.Form("CreateClan", view,
            new("Header", view.messageTF = Labels.Title("", TextAlign.Center)),
            new("Prompt", view.descriptionTF = Labels.Body()),
            Fields.Text("ClanName", view.clanName = new TextField()),
            new("Error", view.errorTF = ClanLayout.Refusal()),
            ClanSelectTemplate.Price(view.rubyCostTF = Labels.Body()),
            ClanLayout.Primary("Create", view.createClanButton = new ButtonView()),
            ClanLayout.Close(view.closeButton = new ButtonView()));
    }
}
