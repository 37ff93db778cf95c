/*
 * Derives the fill, its direction and the rotation of an image from the time that has passed.
 */
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Account;

/// <summary>Fills and empties itself while it turns.</summary>
public sealed class LoadingSpinner : Component
{
    private const float TurnsPerSecond = -0.2f;

    public Image Spinner = null!;

    private float _elapsed;

    protected override void OnUpdate()
    {
        _elapsed += Time.Delta;
        // Rises from 0 to 1 in one second and falls back in the next: 0.5 and 1.5 both give 0.5.
        float part = 1 - Math.Abs(_elapsed % 2 - 1);
        Spinner.FillAmount = part * part * (3 - 2 * part);
        // The direction changes at whole seconds, when the image is just full or empty.
        Spinner.Fill = (int)_elapsed % 2 == 0 ? Fill.Clockwise : Fill.CounterClockwise;
        Spinner.Object.Rotation += 360 * TurnsPerSecond * Time.Delta;
    }
}
