/*
 * Builds the phone popups for sounds, notifications and effects. Each method creates the view with
 * its checkboxes first and then lays out those same instances, so the view's fields and the boxes
 * on the screen are one and the same.
 */
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

/// <summary>The small popups that a phone has in place of the settings: boxes to tick below each other.</summary>
static class PhoneSettingsTemplate
{
    public static SceneObject BuildSounds()
    {
        var view = new SoundSettingsPopupView { checkboxA = new(), checkboxB = new(), checkboxC = new(), checkboxD = new() };
        return new("Sounds", view, Lines()) { Children = { Boxes(view.checkboxA, view.checkboxB, view.checkboxC, view.checkboxD) } };
    }

    public static SceneObject BuildNotifications()
    {
        var view = new NotificationsSettingsPopupView { checkboxA = new(), checkboxB = new(), checkboxC = new(), okayButton = new ButtonView() };
        return new("Notifications", view, new Column { Spacing = 12, Align = Align.Middle })
        {
            Children =
            {
                new("Boxes", Lines()) { Children = { Boxes(view.checkboxA, view.checkboxB, view.checkboxC) } },
                Buttons.Large("Okay", view.okayButton, isGreen: true),
            },
        };
    }

    public static SceneObject BuildEffects()
    {
        // The view gets a way to make further checkboxes, and an empty holder below the two fixed
        // ones that it can put them in.
        var view = new VisualEffectsPopupView { tinyMonsterToggle = new(), vfxToggle = new(), checkboxPrefab = SettingsPopupTemplate.BuildCheckbox };
        view.holder = new("More", Lines());
        return new("Effects", view, Lines()) { Children = { Boxes(view.tinyMonsterToggle, view.vfxToggle), view.holder } };
    }

    private static Column Lines() => new() { Align = Align.Start };

    /// <summary>
    /// Select is lazy: an object is built for each box when the sequence is walked, so walk it only
    /// once.
    /// </summary>
    private static IEnumerable<SceneObject> Boxes(params CheckboxButtonView[] boxes) => boxes.Select(box => Buttons.Checkbox("Setting", box));
}
