using Engine.Widgets;

namespace Client.Ui;

public static class Icons
{
    /// <summary>A sign of <c>content/Art/Ui</c> that lets the pointer through.</summary>
    public static Sprite Of(string name, float width) => new() { Picture = UiPictures.Sign(name, width) };
}
