using System.Numerics;
using Logic.Machine;

namespace Client.Ui;

/// <summary>Makes a button a little narrower while it is pressed: the answer of the phone layout.</summary>
public sealed class MobileButtonScaler(UIEventHandler handler)
{
    private const float Narrowing = 4;

    private readonly bool isMobile = Platform.IsMobileDisplay();
    private readonly Vector3 normalSize = handler.Object.LocalScale;

    /// <param name="force">Whether the button also shrinks on other layouts.</param>
    public void HandlePointerDown(bool force)
    {
        if (!isMobile && !force)
            return;
        float width = handler.Object.Box.Width;
        if (width > 0)
            handler.Object.LocalScale = normalSize * ((width - Narrowing) / width);
    }

    public void HandlePointerUp(bool force)
    {
        if (isMobile || force)
            handler.Object.LocalScale = normalSize;
    }
}
