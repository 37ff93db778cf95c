using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Ui;

/// <summary>The looks of an upgrade: hidden, out of reach, for sale, bought.</summary>
public sealed class UpgradeButtonView : Component
{
    private static readonly SKColorF DARK_OVERLAY = new(0.7f, 0.65f, 0.8f);

    /// <summary>Everything that is to be seen. The button keeps its place without it.</summary>
    public SceneObject spriteGroup = null!;
    public Image icon = null!;
    public Image checkmark = null!;

    /// <summary>Around what can be bought now.</summary>
    public SceneObject? glow;

    public void SetIcon(Picture sprite) => icon.Picture = sprite;

    public void Hide() => spriteGroup.Active = false;

    public void ShowBought() => Show(SKColors.White, isBought: true, isForSale: false);

    public void ShowOffer(bool isAffordable) => Show(isAffordable ? SKColors.White : DARK_OVERLAY, isBought: false, isForSale: isAffordable);

    private void Show(SKColorF tint, bool isBought, bool isForSale)
    {
        spriteGroup.Active = true;
        icon.Color = tint;
        checkmark.Enabled = isBought;
        glow?.Active = isForSale;
    }
}
