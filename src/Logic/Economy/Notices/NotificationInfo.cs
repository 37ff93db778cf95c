namespace Logic.Economy;

/// <summary>A notice that the phone shows while the game is closed.</summary>
/// <param name="notificationId">A new notice takes the place of the last one with its id.</param>
public readonly record struct NotificationInfo(string title, string message, float secondsFromNow, int notificationId, string icon);
