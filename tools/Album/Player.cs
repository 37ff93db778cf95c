using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Gameplay;
using SkiaSharp;

namespace Album;

/// <summary>Clicks the monster, gathers the coins, and spends them on what glows. It sees only what is on the screen.</summary>
sealed class Player(HeadlessHost host, Camera camera, float clicksPerSecond)
{
    private const float Frame = 1 / 30f;
    private const float HandSeconds = 0.2f;
    private const int SecondsOfFight = 5;

    private readonly Random _random = new(1);
    private SKPoint _hand = new(600, 400);
    private float _clicks;
    private int _rounds;

    /// <summary>A few seconds of fight, and whatever there is to do after it.</summary>
    public void Play()
    {
        Fight();
        Sweep();
        Spend();
        UseSkills();
        if (++_rounds % 4 == 0) GoOn();
    }

    private void Fight()
    {
        var monster = host.AreaOf(host.Find("HitArea"));
        MoveHand(new SKPoint(monster.MidX, monster.MidY));
        for (float time = 0; time < SecondsOfFight; time += Frame)
        {
            for (_clicks += clicksPerSecond * Frame; _clicks >= 1; _clicks--)
            {
                host.MovePointer(_hand + new SKPoint(_random.Next(-50, 50), _random.Next(-40, 40)));
                host.Press();
                host.Release();
            }
            Step();
        }
    }

    private void Sweep()
    {
        foreach (var coin in host.Stage.FindAll<GoldPickupController>())
            if (coin.Exists() && coin.IsActive) MoveHand(Middle(coin.Object));
    }

    private void Spend()
    {
        ShowEndOfList();
        while (ChooseUpgrade() is { } upgrade) Click(upgrade);
        for (int i = 0; i < 10 && ChooseLevel() is { } button; i++) Click(button);
    }

    private SceneObject? ChooseUpgrade() =>
        host.Stage.FindAll<UpgradeButtonView>().Find(upgrade => upgrade.glow is { IsActiveInScene: true } glow && IsInReach(glow))?.Object;

    /// <summary>The newest hero that there is gold for.</summary>
    private SceneObject? ChooseLevel() =>
        host.Stage.FindAll<LevelUpButtonView>()
            .FindLast(button => button.Object.Get<Engine.Widgets.Button>() is { Interactable: true } && IsInReach(button.Object))?.Object;

    private void ShowEndOfList()
    {
        MoveHand(Middle(host.Find("HeroList")));
        for (int i = 0; i < 12; i++)
        {
            host.TurnWheel(_rounds % 3 == 2 ? 1 : -1);
            Step();
        }
    }

    private void UseSkills()
    {
        foreach (var skill in host.Stage.FindAll<SkillButtonController>())
            if (!skill.lockIcon.Active && !skill.cooldownTimer.Object.Active) host.Tap(Key.Digit0 + (int)skill.GetPosition());
    }

    /// <summary>Takes the way that is marked as new, unless the game goes there by itself.</summary>
    private void GoOn()
    {
        var next = host.Stage.FindAll<ZoneSelectorButtonController>().Find(zone => zone.level == Game.Instance.currentZone.level + 1);
        if (next is { IsActive: true }) Click(next.Object);
    }

    private bool IsInReach(SceneObject item)
    {
        var list = host.AreaOf(host.Find("HeroList"));
        return host.IsVisible(item) && list.Contains(Middle(item).X, Middle(item).Y);
    }

    private SKPoint Middle(SceneObject item)
    {
        var area = host.AreaOf(item);
        return new SKPoint(area.MidX, area.MidY);
    }

    private void Click(SceneObject target)
    {
        MoveHand(Middle(target));
        host.Press();
        Step();
        Step();
        host.Release();
        Step();
    }

    private void MoveHand(SKPoint to)
    {
        var from = _hand;
        for (float time = Frame; time < HandSeconds; time += Frame)
        {
            float part = time / HandSeconds;
            host.MovePointer(new SKPoint(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part));
            Step();
        }
        host.MovePointer(_hand = to);
        Step();
    }

    private void Step()
    {
        host.Step(Frame);
        camera.Look();
    }
}
