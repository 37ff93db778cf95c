namespace Client.Ui;

public enum UIEventType
{
    MouseEnter,
    MouseExit,
    LeftButtonDown,
    RightButtonDown,
    MiddleButtonDown,
    LeftButtonUp,
    RightButtonUp,
    MiddleButtonUp,
    LeftClick,
    RightClick,
    MiddleClick,
    // Nothing raises the ones below.
    LeftDragStart,
    RightDragStart,
    MiddleDragStart,
    LeftDrag,
    RightDrag,
    MiddleDrag,
    LeftDragStop,
    RightDragStop,
    MiddleDragStop,
    LeftDrop,
    RightDrop,
    MiddleDrop,
}
