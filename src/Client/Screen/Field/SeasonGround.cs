using Client.Ui;
using Engine.Scenes;

namespace Client.Screen;

/// <summary>What lies on the ground in the season that it is named like.</summary>
sealed class SeasonGround : LandPicture
{
    private const float Width = 1136;

    /// <summary>The ids of lands where snow would lie under water, before ovens or on a carpet.</summary>
    private static readonly uint[] _landsWithoutSnow = [8, 9, 11];

    private uint _land;

    /// <param name="ground">The ground that is decorated for the seasons.</param>
    /// <param name="land">The id of the land's zone.</param>
    public static void Dress(SceneObject ground, uint land)
    {
        foreach (var season in ground.GetAllInChildren<SeasonGround>(withInactive: true))
        {
            season._land = land;
            if (season.IsActive)
                season.ShowPicture();
        }
    }

    protected override void OnEnabled()
    {
        ShowPicture();
        base.OnEnabled();
    }

    /// <summary>Only the picture of the season that is shown is ever drawn.</summary>
    private void ShowPicture()
    {
        bool isOwn = Object.Name == "winter" && _landsWithoutSnow.Contains(_land);
        Picture = UiPictures.Sign($"season-{Object.Name}{(isOwn ? $"-{_land}" : "")}", Width);
    }
}
