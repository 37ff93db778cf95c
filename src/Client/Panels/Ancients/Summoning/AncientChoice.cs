/*
 * Bundles the views of one offered ancient; ShowName fits the name to the picture's width.
 */
using Client.Ui;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>One of the ancients on offer.</summary>
sealed record AncientChoice(ButtonView Button, Image Picture, Label Name)
{
    public void ShowName(string name)
    {
        TextFuncs.SetText(Name, name);
        TextFuncs.FitWidth(Name, Theme.BodySize, SelectAncientPopupTemplate.PictureSize);
    }
}
