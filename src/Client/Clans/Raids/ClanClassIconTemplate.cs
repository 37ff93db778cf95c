/*
 * Builds a class emblem of a given size: one image on screen, with four pictures prepared in its
 * controller to swap between.
 */
using Client.Ui;
using Engine.Scenes;

namespace Client.Clans;

static class ClanClassIconTemplate
{
    public static ClanClassIconController Build(float size)
    {
        var icon = Icons.Of("emblem-0", size);
        // The icon's first picture doubles as the empty emblem.
        var view = new ClanClassIconController
        {
            _classIcon = icon,
            _emptyEmblem = icon.Picture!,
            _rogueEmblem = UiPictures.Sign("emblem-1", size),
            _mageEmblem = UiPictures.Sign("emblem-2", size),
            _priestEmblem = UiPictures.Sign("emblem-3", size),
        };
        new SceneObject("Class", view, icon);
        return view;
    }
}
