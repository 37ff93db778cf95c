namespace Client.Ui;

/// <summary>From a shape of the screen on, something gets another scale.</summary>
public readonly record struct ScaleRange(float ratio, float scale);
