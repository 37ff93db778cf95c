namespace Engine.Animation;

/// <summary>What a track of a clip changes on its part.</summary>
public enum Channel
{
    /// <summary>Shift in canvas pixels to the right and upwards.</summary>
    X,
    Y,
    /// <summary>Both scales at once.</summary>
    Scale,
    ScaleX,
    ScaleY,
    /// <summary>Degrees against the clock.</summary>
    Turn,
    Alpha,
    /// <summary>Above 0.5 the eyes are shut.</summary>
    EyesShut,
}
