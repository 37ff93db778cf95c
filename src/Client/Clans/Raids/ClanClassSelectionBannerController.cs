/*
 * Fills one class banner from a class id with its sprite, the name and description that the guild
 * controller holds for it, and a button that selects that class for raids.
 */
using Client.Panels;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Clans;

/// <summary>One raid class: its picture, what it is good at, and the button that takes it.</summary>
public sealed class ClanClassSelectionBannerController : Component
{
    private uint _classType;

    public ClanSpriteController bannerSprite = null!;
    public ButtonView selectButton = null!;
    public Label classNameTF = null!;
    public Label classDescriptionTF = null!;

    public void SetClassType(uint classType)
    {
        _classType = classType;
        bannerSprite.SetClassType(classType);
        var data = Controllers.guildController.GetClassData(classType);
        TextFuncs.SetText(classNameTF, data.name);
        TextFuncs.SetText(classDescriptionTF, data.description);
        // The callback reads the field at the press, so after another SetClassType the button
        // takes the class shown last.
        selectButton.SetText(STexts.SELECT).SetCallback(() => Controllers.guildController.SelectRaidClass(_classType));
    }
}
