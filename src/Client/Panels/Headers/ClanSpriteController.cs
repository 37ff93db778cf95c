using Engine.Graphics;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>The emblem of a clan member's class.</summary>
public sealed class ClanSpriteController : Component
{
    public const uint Rogue = 1, Mage = 2, Priest = 3;

    public Image _image = null!;
    public Picture _rogueSprite = null!;
    public Picture _mageSprite = null!;
    public Picture _priestSprite = null!;

    public uint classType { get; private set; } = Rogue;

    /// <summary>A class that does not exist leaves the emblem as it was.</summary>
    public void SetClassType(uint type)
    {
        classType = type;
        _image.Picture = type switch
        {
            Rogue => _rogueSprite,
            Mage => _mageSprite,
            Priest => _priestSprite,
            _ => _image.Picture,
        };
        _image.SetNativeSize();
    }
}
