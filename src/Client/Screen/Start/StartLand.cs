/*
 * Shows the player's current zone with monsters that live there, and fades it in once. OnCreated
 * makes the group transparent, then OnUpdate asks each frame whether the zone's assets are loaded;
 * when they are, it fills the pictures and figures and starts the fade. ShowLand is static because
 * Vellmoor uses it as well, with pictures of its own.
 */
using Client.App;
using Client.Ui;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Gameplay;
using SkiaSharp;

namespace Client.Screen;

/// <summary>The land that the heroes have come to, and some who live there. It appears as soon as it is loaded.</summary>
public sealed class StartLand : Component
{
    public static readonly SKColor Sky = new(0xCF, 0xE9, 0xF5);

    private const float FadeSeconds = 0.5f;

    private bool _isShown;

    public Tweens tweens = null!;
    public Group group = null!;
    public Image background = null!;
    public Image ground = null!;

    /// <summary>The first monster stands in front.</summary>
    public FigureView[] monsters = null!;

    protected override void OnCreated() => group.Alpha = 0;

    protected override void OnUpdate()
    {
        if (_isShown || !ZoneAssets.AssetsLoaded())
            return;
        // Set before the work, so that later frames return at once and the fade is started a
        // single time.
        _isShown = true;
        // The ids are a comma-separated list of whole numbers. An empty or unreadable entry makes
        // uint.Parse throw.
        uint[] ids = [.. StaticData.GetData<ZoneData>(ShowLand(background, ground))!.monsterIds.Split(',').Select(uint.Parse)];
        for (int i = 0; i < monsters.Length; i++)
        {
            // The ids start over when there are fewer of them than places: for two places, "7"
            // gives 7 and 7, while "3,5,9" gives 3 and 5. A place whose animation is not found
            // keeps the figure it had.
            if (ZoneAssets.GetMonsterAnimation(ids[i % ids.Length]) is not { } monster)
                continue;
            monsters[i].Figure = monster.Figure;
            monsters[i].Object.Require<Animator>().Clips = monster.Clips;
        }
        tweens.ToFloat(0, 1, FadeSeconds, alpha => group.Alpha = alpha);
    }

    /// <returns>The id of the land's zone.</returns>
    internal static uint ShowLand(Image background, Image ground)
    {
        // The zone follows from the height the player has reached; its level picks the ground tile
        // and its id the seasonal dressing. Pictures are taken from ZoneAssets, so OnUpdate calls
        // this only after AssetsLoaded.
        var zones = Controllers.zoneController;
        var zone = zones.GetZoneByHeight(Controllers.userDataController.GetCurrentZoneHeight(), new ZoneModel());
        background.Picture = ZoneAssets.GetBackroundForCurrentZone();
        ground.Picture = ZoneAssets.GetZoneTile(zone.level, zones.GetZoneTile(zone));
        SeasonGround.Dress(ground.Object, zone.id);
        return zone.id;
    }
}
