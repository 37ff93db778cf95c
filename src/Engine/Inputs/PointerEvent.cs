using System.Numerics;
using Engine.Scenes;

namespace Engine.Inputs;

/// <summary>What the pointer did to an object.</summary>
/// <param name="Hit">The topmost object under the pointer; the one that hears of it may be a parent.</param>
/// <param name="Screen">Real pixels from the bottom left.</param>
/// <param name="Delta">Way since the last event, in world units; wheel steps for a turned wheel.</param>
public readonly record struct PointerEvent(PointerButton Button, SceneObject? Hit, Vector2 Screen, Vector3 World, Vector2 Delta);
