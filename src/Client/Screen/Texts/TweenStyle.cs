namespace Client.Screen;

/// <summary>How a flying text moves.</summary>
public enum TweenStyle
{
    HorizontalSlideIn = 0,
    DamageArc = 1,
    GoldCollected = 2,
}
