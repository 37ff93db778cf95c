/*
 * Builds the form of a waiting request: a message and a button that cancels it.
 */
using Client.Ui;

namespace Client.Clans;

static class ClanRequestTemplate
{
    public static ClanRequestSubpanelController Build()
    {
        var view = new ClanRequestSubpanelController { messageTF = Labels.Speech() };
        // The message will contain a clan's name, so tags within it are not read.
        view.messageTF.Style = view.messageTF.Style with { ReadsTags = false };
        return ClanLayout.Form("ClanRequest", view,
            new("Message", view.messageTF),
            ClanLayout.Secondary("CancelRequest", view.cancelButton = new ButtonView()));
    }
}
