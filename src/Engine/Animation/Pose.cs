using System.Numerics;

namespace Engine.Animation;

/// <summary>How far a part is from how it was drawn.</summary>
public struct Pose()
{
    public float X, Y, ScaleX = 1, ScaleY = 1, Turn, Alpha = 1, EyesShut;

    public readonly bool IsRest => X == 0 && Y == 0 && ScaleX == 1 && ScaleY == 1 && Turn == 0;

    public void Apply(Channel channel, float value)
    {
        switch (channel)
        {
            case Channel.X:
                X += value;
                break;
            case Channel.Y:
                Y += value;
                break;
            case Channel.Scale:
                ScaleX *= value;
                ScaleY *= value;
                break;
            case Channel.ScaleX:
                ScaleX *= value;
                break;
            case Channel.ScaleY:
                ScaleY *= value;
                break;
            case Channel.Turn:
                Turn += value;
                break;
            case Channel.Alpha:
                Alpha *= value;
                break;
            case Channel.EyesShut:
                EyesShut = value;
                break;
        }
    }

    /// <param name="pivot">Stays where it is when the part turns or grows.</param>
    /// <param name="up">1 where y points upwards, -1 where it points down.</param>
    public readonly Matrix3x2 ToMatrix(Vector2 pivot, float unit, float up)
    {
        var matrix = Matrix3x2.CreateTranslation(-pivot) * Matrix3x2.CreateScale(ScaleX, ScaleY);
        if (Turn != 0)
            matrix *= Matrix3x2.CreateRotation(Turn * up * MathF.PI / 180);
        matrix.Translation += pivot + new Vector2(X, Y * up) * unit;
        return matrix;
    }
}
