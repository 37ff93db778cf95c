using Engine.Inputs;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>What the pointer did to an object, as its listeners hear of it.</summary>
/// <param name="eventData">None for events that no pointer made.</param>
public record struct UIEvent(UIEventType eventType, SceneObject target, UIEventHandler? handler, PointerEvent? eventData);

public delegate void UIEventListener(UIEvent uiEvent);
