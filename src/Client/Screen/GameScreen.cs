/*
 * Builds a plain game screen, a canvas with background, ground and one monster, and keeps it in
 * step with the monster events. A spawn sets all pictures anew through Show, while hits and deaths
 * only play a clip on the monster that stands there. Clicks on the monster go to the click
 * counter.
 */
using Client.App;
using Engine.Animation;
using Engine.Inputs;
using Engine.Layout;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Persistence;

namespace Client.Screen;

/// <summary>Everything that is to be seen while the game runs. So far the current monster in its land, which takes clicks.</summary>
public sealed class GameScreen : Component, IPressTarget
{
    private readonly Sprite _background = new(), _ground = new();
    private readonly FigureView _monster = new() { IsHitTarget = true };
    private readonly Animator _animator = new();

    public static SceneObject Build()
    {
        var view = new GameScreen();
        // The view is a component of the Monster object, beside the figure that is marked as hit
        // target; that is why clicks on the monster's area are the ones it handles.
        return new("GameScreen", new Canvas { Order = 50 })
        {
            Children =
            {
                new("Background", view._background) { Box = { Anchors = Anchors.Fill } },
                new("Ground", view._ground) { Box = { Anchors = Anchors.BottomEdge } },
                new("Monster", view, view._monster, view._animator) { Box = { Area = (655, 290, 270, 270) } },
            },
        };
    }

    public void PointerPressed(PointerEvent pointer) { }
    public void PointerReleased(PointerEvent pointer) { }
    /// <summary>
    /// The zone is read at the click, so a click counts for the zone that is current then.
    /// </summary>
    public void PointerClicked(PointerEvent pointer) => Controllers.clickCounter.AddUserClick(Game.Instance.currentZone, 1);

    protected override void OnStarted()
    {
        MonsterEvents.ShowSpawnedMonster += Show;
        MonsterEvents.ShowMonsterDeath += _ => _animator.Play("death");
        MonsterEvents.PlayMonsterHit += () => _animator.Play("damage");
    }

    private void Show(MonsterModel monster)
    {
        var zone = Game.Instance.currentZone;
        _background.Picture = ZoneAssets.GetBackroundForCurrentZone();
        _ground.Picture = ZoneAssets.GetZoneTile(zone.level, Controllers.zoneController.GetZoneTile(zone));
        var animation = ZoneAssets.GetMonsterAnimation(monster.id);
        // A monster without an animation clears figure and clips, so that nothing of the previous
        // monster stays behind.
        _monster.Figure = animation?.Figure;
        _animator.Clips = animation?.Clips;
        _animator.Play("idle");
    }
}
