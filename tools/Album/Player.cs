using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using SkiaSharp;

namespace Album;

/// <summary>Clicks the monster, gathers the coins, and spends them on what glows. It sees only what is on the screen.</summary>
sealed class Player
{
    private const float Frame = 1 / 30f;
    private const float HandSeconds = 0.2f;
    private const int SecondsOfFight = 5;
    private const float SecondsOfClosing = 0.5f;
    private const int RoundsOfPractice = 6;

    private readonly HeadlessHost _host;
    private readonly Camera _camera;
    private readonly float _clicksPerSecond;
    private readonly Random _random = new(1);
    private SKPoint _hand = new(600, 400);
    private float _clicks;
    private int _rounds;
    private int _practice;
    private bool _hasLost;

    public Player(HeadlessHost host, Camera camera, float clicksPerSecond)
    {
        (_host, _camera, _clicksPerSecond) = (host, camera, clicksPerSecond);
        ZoneEvents.ZoneFailed += _ => _hasLost = true;
    }

    /// <summary>A few seconds of fight, and whatever there is to do after it.</summary>
    public void Play()
    {
        ClosePopups();
        Fight();
        Sweep();
        Spend();
        UseSkills();
        Travel();
        _rounds++;
    }

    private void ClosePopups()
    {
        while (OpenPopups.Topmost?.Find("Close") is { } cross)
        {
            Click(cross);
            for (float time = 0; time < SecondsOfClosing; time += Frame)
                Step();
        }
    }

    private void Fight()
    {
        var monster = _host.AreaOf(_host.Find("HitArea"));
        MoveHand(new SKPoint(monster.MidX, monster.MidY));
        for (float time = 0; time < SecondsOfFight; time += Frame)
        {
            for (_clicks += _clicksPerSecond * Frame; _clicks >= 1; _clicks--)
            {
                _host.MovePointer(_hand + new SKPoint(_random.Next(-50, 50), _random.Next(-40, 40)));
                _host.Press();
                _host.Release();
            }
            Step();
        }
    }

    private void Sweep()
    {
        foreach (var coin in _host.Stage.FindAll<GoldPickupController>())
            if (coin.Exists() && coin.IsActive)
                MoveHand(Middle(coin.Object));
    }

    private void Spend()
    {
        ShowEndOfList();
        while (ChooseUpgrade() is { } upgrade)
            Click(upgrade);
        for (int i = 0; i < 10 && ChooseLevel() is { } button; i++)
            Click(button);
    }

    private SceneObject? ChooseUpgrade() =>
        _host.Stage.FindAll<UpgradeButtonView>().Find(upgrade => upgrade.glow is { IsActiveInScene: true } glow && IsInReach(glow))?.Object;

    /// <summary>The newest hero that there is gold for.</summary>
    private SceneObject? ChooseLevel() =>
        _host.Stage.FindAll<LevelUpButtonView>()
            .FindLast(button => button.Object.Get<Engine.Widgets.Button>() is { Interactable: true } && IsInReach(button.Object))?.Object;

    private void ShowEndOfList()
    {
        MoveHand(Middle(_host.Find("HeroList")));
        for (int i = 0; i < 12; i++)
        {
            _host.TurnWheel(_rounds % 3 == 2 ? 1 : -1);
            Step();
        }
    }

    private void UseSkills()
    {
        foreach (var skill in _host.Stage.FindAll<SkillButtonController>())
            if (!skill.lockIcon.Active && !skill.cooldownTimer.Object.Active)
                _host.Tap(Key.Digit0 + (int)skill.GetPosition());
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
        var button = _host.Stage.FindAll<ZoneSelectorButtonController>().Find(zone => zone.level == level);
        if (button is not { IsActive: true })
            return false;
        Click(button.Object);
        return true;
    }

    private bool IsInReach(SceneObject item)
    {
        var list = _host.AreaOf(_host.Find("HeroList"));
        return _host.IsVisible(item) && list.Contains(Middle(item).X, Middle(item).Y);
    }

    private SKPoint Middle(SceneObject item)
    {
        var area = _host.AreaOf(item);
        return new SKPoint(area.MidX, area.MidY);
    }

    private void Click(SceneObject target)
    {
        MoveHand(Middle(target));
        _host.Press();
        Step();
        Step();
        _host.Release();
        Step();
    }

    private void MoveHand(SKPoint to)
    {
        var from = _hand;
        for (float time = Frame; time < HandSeconds; time += Frame)
        {
            float part = time / HandSeconds;
            _host.MovePointer(new SKPoint(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part));
            Step();
        }
        _host.MovePointer(_hand = to);
        Step();
    }

    private void Step()
    {
        _host.Step(Frame);
        _camera.Look();
    }
}
