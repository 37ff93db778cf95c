using System.Numerics;
using Client.Panels;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;

namespace Client.Screen;

/// <summary>
/// Shows that the world has begun anew. The heroes of the old one turn into souls, which fly to where they are counted,
/// while light covers the change of land. The game goes on behind it, and a click ends it.
/// </summary>
public sealed class AscensionMoment : Component
{
    internal const float Seconds = 1.25f;

    private const float DoubleClick = 0.3f;

    private const int MostHeroes = 10;

    /// <summary>The part of the moment in which the souls are counted up.</summary>
    private const float CountStart = 0.4f, CountEnd = 0.82f;

    private float _time;
    private SceneObject? _scene;
    private BigNumber _soulsBefore;

    /// <summary>Asked again and again, as achievements may add to the souls meanwhile.</summary>
    private Func<BigNumber> _getSouls = null!;

    /// <summary>Where hero souls are counted.</summary>
    public SceneObject soulCounter = null!;

    protected override void OnStarted()
    {
        GameEvents.PlayerAscended += OnAscended;
        GameEvents.PlayerTranscended += OnTranscended;
    }

    protected override void OnDestroyed()
    {
        GameEvents.PlayerAscended -= OnAscended;
        GameEvents.PlayerTranscended -= OnTranscended;
        End();
    }

    protected override void OnUpdate()
    {
        if (_scene == null)
            return;
        // A double click on "Yes" is one answer, and no wish to skip what it earned.
        bool isSkipped = _time > DoubleClick && Stage.Pointer.WentDown();
        _time += Time.Delta;
        if (isSkipped || _time >= Seconds || SettingsController.IsGameLogicInBackgroundMode())
            End();
        else
            Count();
    }

    private void OnAscended(UserDataModel before) =>
        Begin(before, "hero-soul", before.heroSouls, () => Controllers.heroSoulsController.GetCurrentHeroSouls(), soulCounter);

    private void OnTranscended(UserDataModel before) =>
        Begin(before, "ancient-soul", before.ancientSouls, () => Controllers.ancientSoulsController.GetCurrentAncientSouls(), FindOutsiders());

    /// <summary>The tab of the outsiders, behind which ancient souls are counted.</summary>
    private SceneObject FindOutsiders() =>
        Stage.FindAll<TabButtonController>().Find(tab => tab.tabButtonType == TabButtonType.OutsidersTab)?.Object ?? soulCounter;

    private void Begin(UserDataModel before, string soul, BigNumber soulsBefore, Func<BigNumber> getSouls, SceneObject counter)
    {
        End();
        if (!Game.Instance.started || SettingsController.IsGameLogicInBackgroundMode() || Platform.IsMobileDisplay() && !Controllers.settingsController.AreVFXEnabled())
            return;
        (_time, _soulsBefore, _getSouls) = (0, soulsBefore, getSouls);
        var heroes = before.heroCollection.heroes.Values.Where(hero => hero.level > 0).OrderByDescending(hero => hero.id).Take(MostHeroes);
        _scene = AscensionTemplate.Build([.. heroes], soul);
        Object.Children.Add(_scene);
        OpenPopups.MustWait = true;
        Count();
        var tweens = Object.GetOrAdd<Tweens>();
        foreach (var (index, hero) in _scene.Find("Heroes")!.Children.Index())
            LetFly(tweens, hero, counter, AscensionTemplate.GetDeparture(index), AscensionTemplate.Flight);
        LetFly(tweens, _scene.Find("Souls")!, counter, AscensionTemplate.LastDeparture, AscensionTemplate.LastFlight);
    }

    /// <summary>The soul flies in a bow to the counter, which jumps when something arrives.</summary>
    private static void LetFly(Tweens tweens, SceneObject soul, SceneObject counter, float delay, float seconds)
    {
        Vector3 from = soul.Position, to = counter.Position;
        tweens.PathToWorldPosition(soul, to, new Vector3((from.X + to.X) / 2, Math.Max(from.Y, to.Y) + 1, 0), seconds)
            .SetEasing(Easing.QuadEaseIn).Delay(delay).InvokeOnComplete(() => Jump(tweens, counter));
    }

    private static void Jump(Tweens tweens, SceneObject counter)
    {
        tweens.KillTweensOf(counter, finishTween: true, executeCompletionCallback: false);
        tweens.FromLocalScale(counter, new(1.4f, 1.4f, 1), 0.18f, Tweens.X | Tweens.Y);
    }

    private void Count()
    {
        float progress = Math.Clamp((_time - CountStart) / (CountEnd - CountStart), 0, 1);
        var souls = _getSouls();
        if (progress < 1)
            souls = (_soulsBefore + (souls - _soulsBefore) * progress).Floor();
        _scene!.GetInChildren<NumberLabel>()!.SetText(NumericFuncs.Shorten(souls));
    }

    private void End()
    {
        _scene?.Destroy();
        _scene = null;
        OpenPopups.MustWait = false;
    }
}
