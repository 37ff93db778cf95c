/*
 * Names the events by which UIEventHandler sorts its listeners: enter and exit alone, then each
 * press phase with one value per mouse button.
 */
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
    // The types below are never raised.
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
