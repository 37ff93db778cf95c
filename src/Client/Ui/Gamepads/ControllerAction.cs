namespace Client.Ui;

/// <summary>What the buttons of a game controller do. <see cref="ControllerBindings"/> says which does what.</summary>
public enum ControllerAction
{
    Submit,
    Cancel,
    ClickMonster,
    PreviousTab,
    NextTab,

    /// <summary>Held to give others another meaning, like a control key.</summary>
    Modifier,
}
