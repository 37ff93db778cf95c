namespace Client.Ui;

/// <summary>
/// What the buttons of a game controller do. <see cref="ControllerBindings"/> says which does what. Saves know them by number.
/// </summary>
public enum ControllerAction
{
    Submit,
    Cancel,
    ClickMonster,
    PreviousTab,
    NextTab,

    /// <summary>Held to give other buttons another meaning, like a control key.</summary>
    Modifier,

    /// <summary>Catches what turns up on the field besides the monster.</summary>
    ClickSpecial,
    PreviousZone,
    NextZone,
}
