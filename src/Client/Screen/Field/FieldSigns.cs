using Client.Ui;
using Engine.Widgets;

namespace Client.Screen;

/// <summary>The signs of <see cref="Icons"/> for the play field, where each says what it is drawn above.</summary>
static class FieldSigns
{
    public static Sprite Of(string name, float width, int order)
    {
        var sign = Icons.Of(name, width);
        sign.Order = order;
        return sign;
    }
}
