/*
 * Builds a popup with links to the stores that have an address, or no popup at all. Build filters
 * the list of stores, lays out a message above a two-column grid, and has BuildButton make one
 * button for each store left.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Core;
using Logic.Machine;
using Logic.Texts;

namespace Client.Panels;

/// <summary>Where else the game can be had: one button for each store that has a page.</summary>
static class OtherPlatformsPopup
{
    /// <returns>Null where there is no other store.</returns>
    public static SceneObject? Build()
    {
        (string Name, string Address)[] stores =
        [
            ("Steam", URLs.STEAM_APP_URL), ("App Store", URLs.APP_STORE_URL), ("Google Play", URLs.GOOGLE_PLAY_STORE_URL),
            ("Xbox", URLs.XBOX_APP_URL), ("PlayStation", URLs.PLAYSTATION_APP_URL),
        ];
        // Stores with an empty address drop out and the rest keep their order. With three left,
        // the grid has two rows and the last cell stays empty.
        var known = stores.Where(store => store.Address.Length > 0).ToList();
        // In kid-friendly mode no outside link is offered, even if stores are known.
        if (known.Count == 0 || Platform.IsKidFriendlyModeEnabled())
            return null;
        var message = Labels.Speech();
        var popup = new SceneObject("OtherPlatforms", new Column { Spacing = 20, Align = Align.Middle })
        {
            Children =
            {
                new("Message", message) { Box = { Width = PopupSizes.FitWidth(440) } },
                new("Stores", new Grid { Columns = 2, Cell = new(190, 46), Spacing = 12 })
                {
                    Children = { known.Select(store => BuildButton(store.Name, store.Address)) },
                },
            },
        };
        TextFuncs.SetText(message, CTexts.vellmoor_is_also_available_to_play_for_free_on_these_platforms);
        return popup;
    }

    private static SceneObject BuildButton(string name, string address)
    {
        var view = new ButtonView();
        // The stage is looked up at the click, not while the button is still being built.
        view.SetCallback(() => view.Stage.Device.Open(address));
        return Buttons.Secondary(name, view, name);
    }
}
