/*
 * Connects three checkboxes to the notification settings for gold, mercenaries and failed bosses.
 * OnStarted gives each box a label and a pair of functions, one that flips the setting and one
 * that reads it. The popup keeps no state of its own, so a change takes effect at once and the
 * closing button has nothing to apply.
 */
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>What a phone tells while the game is closed.</summary>
public sealed class NotificationsSettingsPopupView : Component
{
    /// <summary>
    /// A new value needs a case in both ToggleSettings and AreNotificationsEnabled, and a checkbox
    /// set up in OnStarted.
    /// </summary>
    public enum NotificationType
    {
        Gold,
        Mercenaries,
        BossFailed,
    }

    public ButtonView okayButton = null!;
    public CheckboxButtonView checkboxA = null!;
    public CheckboxButtonView checkboxB = null!;
    public CheckboxButtonView checkboxC = null!;

    /// <summary>
    /// Looked up at each use, not stored, so the static methods work without an open popup.
    /// </summary>
    private static SettingsController Settings => Controllers.settingsController;

    /// <summary>
    /// Flips the current setting and does not take a wanted value, so two calls cancel each other.
    /// A value outside the enum changes nothing.
    /// </summary>
    public static void ToggleSettings(NotificationType type)
    {
        switch (type)
        {
            case NotificationType.Gold:
                Settings.ToggleGoldNotifications();
                break;
            case NotificationType.Mercenaries:
                Settings.ToggleMercenaryNotifications();
                break;
            case NotificationType.BossFailed:
                Settings.ToggleBossFailedNotifications();
                break;
        }
    }

    /// <summary>
    /// A value outside the enum reads as off, in keeping with ToggleSettings, which ignores it.
    /// </summary>
    public static bool AreNotificationsEnabled(NotificationType type) => type switch
    {
        NotificationType.Gold => Settings.AreGoldNotificationsEnabled(),
        NotificationType.Mercenaries => Settings.AreMercenaryNotificationsEnabled(),
        NotificationType.BossFailed => Settings.AreBossFailedNotificationsEnabled(),
        _ => false,
    };

    public void OnCloseClicked() => Popup.ClosePopup(this);

    protected override void OnStarted()
    {
        Setup(checkboxA, GTexts.gold_notifications, NotificationType.Gold);
        Setup(checkboxB, MTexts.mercenary_notifications, NotificationType.Mercenaries);
        Setup(checkboxC, BTexts.boss_failure_notifications, NotificationType.BossFailed);
        okayButton.SetText(OTexts.ok).SetCallback(OnCloseClicked);
    }

    private static void Setup(CheckboxButtonView box, GameText label, NotificationType type)
    {
        box.SetLabel(label);
        box.Setup(() => ToggleSettings(type), () => AreNotificationsEnabled(type));
    }
}
