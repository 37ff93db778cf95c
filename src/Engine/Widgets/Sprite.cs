namespace Engine.Widgets;

/// <summary>A picture on the play field. Unlike an <see cref="Image"/> it lets the pointer through.</summary>
public class Sprite : Image
{
    public Sprite() => IsHitTarget = false;
}
