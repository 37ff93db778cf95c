/*
 * Builds the nickname form and its controller. Each widget is stored in the controller's field as
 * it is placed, and the texts and callbacks come later, from the controller's OnStarted.
 */
using Client.Ui;
using Engine.Typography;
using Engine.Widgets;

namespace Client.Clans;

static class ClanNicknameTemplate
{
    public static ClanNicknameSubpanelController Build()
    {
        var view = new ClanNicknameSubpanelController();
        return ClanLayout.Form("ClanNickname", view,
            new("Header", view.headerTF = Labels.Title("", TextAlign.Center)),
            Fields.Text("Nickname", view.nicknameTF = new TextField()),
            new("Error", view.errorTF = ClanLayout.Refusal()),
            ClanLayout.Primary("Confirm", view.confirmButton = new ButtonView()),
            ClanLayout.Close(view.closeButton = new ButtonView()));
    }
}
