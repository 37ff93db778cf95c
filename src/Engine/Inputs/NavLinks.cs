using Engine.Scenes;

namespace Engine.Inputs;

/// <summary>Neighbours that the places alone would not give. Where one is hidden, its own neighbour in that direction counts.</summary>
public sealed class NavLinks : Component
{
    public SceneObject? Up, Down, Left, Right;

    public SceneObject? this[Direction direction] => direction switch
    {
        Direction.Up => Up,
        Direction.Down => Down,
        Direction.Left => Left,
        _ => Right,
    };
}
