using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Album;

/// <summary>
/// Clicks the monster, gathers the coins, and spends them on what glows. It sees only what is on the screen. How it
/// touches that is up to the layout.
/// </summary>
abstract class Player
{
    protected const float Frame = 1 / 30f;

    private const int SecondsOfFight = 5;
    private const float SecondsOfClosing = 0.5f;
    private const int RoundsOfPractice = 6;

    private readonly Camera _camera;
    private readonly float _clicksPerSecond;
    private readonly System.Random _random = new(1);
    private float _clicks;
    private int _practice;
    private bool _hasLost;

    protected Player(HeadlessHost host, Camera camera, float clicksPerSecond)
    {
        (Host, _camera, _clicksPerSecond) = (host, camera, clicksPerSecond);
        ZoneEvents.ZoneFailed += _ => _hasLost = true;
    }

    protected HeadlessHost Host { get; }

    protected int Rounds { get; private set; }

    /// <summary>A few seconds of fight, and whatever there is to do after it.</summary>
    public void Play()
    {
        CloseAll();
        Fight();
        Sweep();
        Spend();
        UseSkills();
        Travel();
        Rounds++;
    }

    protected abstract void Click(SceneObject target);

    /// <summary>Hits the monster once, somewhere near this point.</summary>
    protected abstract void Hit(SKPoint near);

    protected abstract void Sweep();
    protected abstract void Spend();
    protected abstract void UseSkills();

    protected void CloseAll()
    {
        while (OpenPopups.Topmost != null)
            ClosePopup();
    }

    protected void ClosePopup()
    {
        if (OpenPopups.Topmost?.Find("Close") is { IsActiveInScene: true } cross)
            Click(cross);
        else if (OpenPopups.Topmost?.Find("Chest") is { IsActiveInScene: true } chest)
            Click(chest);
        else
            Host.Tap(Engine.Inputs.Key.Escape);
        Wait(SecondsOfClosing);
    }

    /// <summary>The newest hero that there is gold for.</summary>
    protected SceneObject? ChooseLevel() =>
        Host.Stage.FindAll<LevelUpButtonView>()
            .FindLast(button => button.Object.Get<Engine.Widgets.Button>() is { Interactable: true } && IsInReach(button.Object))?.Object;

    protected bool IsInReach(SceneObject item) =>
        Host.Stage.Find("HeroList") is { } list && Host.IsVisible(item) && Host.AreaOf(list).Contains(Middle(item).X, Middle(item).Y);

    protected SKPoint Middle(SceneObject item)
    {
        var area = Host.AreaOf(item);
        return new SKPoint(area.MidX, area.MidY);
    }

    protected void Wait(float seconds)
    {
        for (float time = 0; time < seconds; time += Frame)
            Step();
    }

    protected void Step()
    {
        Host.Step(Frame);
        _camera.Look();
    }

    private void Fight()
    {
        var monster = Host.AreaOf(Host.Find("HitArea"));
        for (float time = 0; time < SecondsOfFight; time += Frame)
        {
            for (_clicks += _clicksPerSecond * Frame; _clicks >= 1; _clicks--)
                Hit(new SKPoint(monster.MidX + (_random.NextSingle() - 0.5f) * 0.3f * monster.Width, monster.MidY + (_random.NextSingle() - 0.5f) * 0.3f * monster.Height));
            Step();
        }
    }

    /// <summary>Onwards where it is possible. Whoever has lost against a boss earns gold before it for a while.</summary>
    private void Travel()
    {
        if (_hasLost)
            (_hasLost, _practice) = (!Visit(Game.Instance.currentZone.level - 1), RoundsOfPractice);
        else if (--_practice <= 0)
            Visit(Game.Instance.currentZone.level + 1);
    }

    private bool Visit(int level)
    {
        var button = Host.Stage.FindAll<ZoneSelectorButtonController>().Find(zone => zone.level == level);
        if (button is not { IsActive: true })
            return false;
        Click(button.Object);
        return true;
    }
}
