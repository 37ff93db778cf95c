using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>The cross, ring, square or triangle on a button, in bold lines that are seen from a sofa. Letters of a font are too thin.</summary>
public sealed class ButtonShape : Graphic
{
    private const float LineWidth = 2.5f;

    private char _sign;

    public ButtonShape() => Color = Theme.Text;

    /// <summary>False when the button shows something else.</summary>
    public bool TryShow(string name) => Enabled = name is ['×' or '○' or '□' or '△'] && (_sign = name[0]) != 0;

    protected override void Draw(Painter painter, SKRect area)
    {
        var (canvas, paint) = (painter.Canvas, painter.Stroke(ShownColor, LineWidth));
        float left = area.MidX - 4.5f, right = area.MidX + 4.5f, top = area.MidY - 4.5f, bottom = area.MidY + 4.5f;
        switch (_sign)
        {
            case '×':
                canvas.DrawLine(left, top, right, bottom, paint);
                canvas.DrawLine(left, bottom, right, top, paint);
                break;
            case '○':
                canvas.DrawCircle(area.MidX, area.MidY, 5, paint);
                break;
            case '□':
                canvas.DrawRect(left, top, right - left, bottom - top, paint);
                break;
            default:
                canvas.DrawLine(left - 1, bottom - 1, right + 1, bottom - 1, paint);
                canvas.DrawLine(left - 0.5f, bottom - 1, area.MidX, top - 1, paint);
                canvas.DrawLine(right + 0.5f, bottom - 1, area.MidX, top - 1, paint);
                break;
        }
    }
}
