using Engine.Graphics;
using Engine.Scenes;

namespace Client.Ui;

/// <summary>Looks of the autoclickers, and all autoclickers that stand on the screen. Each scene needs one.</summary>
public sealed class AutoclickerAssets : Component
{
    private const uint Skins = 9;
    private const float Size = 52;

    private static readonly Dictionary<uint, Drawing> _drawings = [];
    private static readonly Dictionary<uint, AutoclickerSkin> _skins = [];
    private static AutoclickerAssets? _instance;

    private PrefabCache<Autoclicker> _autoclickerCache = null!;

    /// <summary>Null for an id without a look.</summary>
    public static AutoclickerSkin? GetRuntimeAnimController(uint skinId)
    {
        if (skinId is 0 or > Skins)
            return null;
        if (!_skins.TryGetValue(skinId, out var skin))
            _skins[skinId] = skin = AutoclickerSkin.Load(GetDrawing(skinId));
        return skin;
    }

    /// <summary>An autoclicker that stands still, for buttons and the pointer. Ids without a look get the first one.</summary>
    public static Picture GetPicture(uint skinId, float width) => new(GetDrawing(skinId is 0 or > Skins ? 1 : skinId), width);

    public static SceneObject AddAutoZararid(SceneObject parent, uint skinId)
    {
        var autoclicker = _instance!._autoclickerCache.Get(parent);
        autoclicker.Object.LocalScale = System.Numerics.Vector3.One;
        autoclicker.Object.LocalPosition = System.Numerics.Vector3.Zero;
        autoclicker.SetSkin(skinId);
        return autoclicker.Object;
    }

    public static void Stow(Autoclicker autoclicker) => _instance?._autoclickerCache.Stow(autoclicker);

    protected override void OnCreated()
    {
        _instance = this;
        _autoclickerCache = new(Object, () => AutoclickerTemplate.Build(Size));
    }

    protected override void OnDestroyed()
    {
        if (_instance == this)
            _instance = null;
    }

    private static Drawing GetDrawing(uint skinId)
    {
        if (!_drawings.TryGetValue(skinId, out var drawing))
            _drawings[skinId] = drawing = Sprites.LoadDrawing($"Helpers/helper{skinId}.svg");
        return drawing;
    }
}
