using Engine.Scenes;
using Logic.Core;

namespace Client.Screen;

/// <summary>Decorates a part of the screen for the holidays that the game is opened in.</summary>
public sealed class HolidayDecorView : Component
{
    public SceneObject winterDecor = null!;
    public SceneObject valentinesDecor = null!;
    public SceneObject lunarNewYearDecor = null!;
    public SceneObject halloweenDecor = null!;

    protected override void OnCreated()
    {
        winterDecor.Active = HolidayChecker.IsChristmas();
        valentinesDecor.Active = HolidayChecker.IsValentines();
        lunarNewYearDecor.Active = HolidayChecker.IsLunarNewYear();
        halloweenDecor.Active = HolidayChecker.IsHalloween();
    }
}
