/*
 * Builds the first form for players without a clan and fills the controller's fields with its
 * widgets. The name label and the help button are made ahead of the form because they need changes
 * of their own. Price serves the form for creating a clan as well, so a change to it shows in
 * both.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Engine.Typography;

namespace Client.Clans;

static class ClanSelectTemplate
{
    public static ClanSelectSubpanelController Build()
    {
        var view = new ClanSelectSubpanelController();
        view.nickNameTF = Labels.Title("", TextAlign.Center);
        // A nickname is shown in this label, so tags within it are not read.
        view.nickNameTF.Style = view.nickNameTF.Style with { ReadsTags = false };
        var help = (view.helpButton = HelpButtonTemplate.Build()).Object;
        // The help button floats, so its anchor puts it in the top right corner, whatever its
        // place in the list below.
        help.Box.IsFloating = true;
        help.Box.Anchors = Anchors.TopRight;
        help.Box.Margin = new Edges(0, 10, 10, 0);
        return ClanLayout.Form("ClanSelect", view,
            new("Emblem", new Row { Justify = Align.Middle }) { Children = { new("Sign", Icons.Of("tab-clans", 72)) } },
            new("Nickname", view.nickNameTF),
            ClanLayout.Secondary("ChangeNickname", view.changeNicknameButton = new ButtonView()),
            ClanLayout.Primary("FindClan", view.findClanButton = new ButtonView()),
            ClanLayout.Primary("CreateClan", view.createClanButton = new ButtonView()),
            Price(view.rubyPriceTF = Labels.Body()),
            help);
    }

    /// <summary>What a new clan costs.</summary>
    internal static SceneObject Price(Engine.Widgets.Label amount) => new("Price", new Row { Spacing = 6, Align = Align.Middle, Justify = Align.Middle })
    {
        // The caller makes the amount label and keeps it, so that its controller can write the
        // price later.
        Children = { new("Ruby", Icons.Of("ruby", 22)), new("Amount", amount) },
    };
}
