using System.Text;
using Engine.Assets;
using Engine.Audio;
using Engine.Graphics;

namespace Client.App;

/// <summary>Which files of the content folder are loaded while the game runs, by which addresses, and how they are read.</summary>
public static class GameAssets
{
    /// <summary>Finer than a window of the usual size needs, so that monsters stay sharp in a large one.</summary>
    private const float FigureDensity = 1.5f;

    private static readonly AssetGroup[] _groups =
    [
        new(AssetGroupLabels.AUDIO, "Audio", "Assets/Audio/*.mp3"),
        new(AssetGroupLabels.BACKGROUND, "Art/Backgrounds", "Assets/Backgrounds/*.png"),
        new(AssetGroupLabels.BACKGROUND, "Art/Backgrounds", "Assets/Backgrounds/Mobile/*.png"),
        new(AssetGroupLabels.MONSTER, "Art/Monsters", "Assets/MonsterAnimations/*_large/animController.overrideController"),
        new(AssetGroupLabels.MONSTER, "Art/Monsters", "Assets/MonsterAnimations/*_small/animController.overrideController"),
        new(AssetGroupLabels.TILES, "Art/Tiles", "Assets/Tiles/*.png"),
    ];

    /// <summary>One for the whole process: a game that begins anew finds what is still loaded.</summary>
    public static AssetCatalogue Catalogue
    {
        get => field ??= Open(Path.Combine(AppContext.BaseDirectory, "content"));
        set;
    }

    public static AssetCatalogue Open(string folder)
    {
        var catalogue = new AssetCatalogue(folder, _groups);
        catalogue.AddReader(SoundClip.Decode);
        catalogue.AddReader((path, file) => new MonsterAnimation(Read(path, file).ToFigure(FigureDensity)));
        catalogue.AddReader((path, file) =>
        {
            var drawing = Read(path, file);
            var picture = new Picture(drawing, drawing.Width);
            // Of a zone's backgrounds only one is shown in each season; the others would fill the memory.
            if (!path.Contains("Backgrounds"))
                ZoneAssets.InTodaysLight(picture).Prepare();
            return picture;
        });
        return catalogue;
    }

    private static Drawing Read(string path, byte[] file) => Drawing.Parse(Path.GetFileNameWithoutExtension(path), Encoding.UTF8.GetString(file));
}
