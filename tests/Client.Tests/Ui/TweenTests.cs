/*
 * Drives the tweens frame by frame and checks their values, callbacks, ends and reuse. The
 * constructor shows one Tweens component and adds a coin for it to move; callbacks write into a
 * shared log, whose order and length the tests compare. Nothing advances until Host.Run or
 * Host.Step passes time, so asserts before them check what a call does at once. The frame lengths
 * are part of the expected values: change them and the numbers change too.
 */
using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using SkiaSharp;

namespace Client.Tests.Ui;

public sealed class TweenTests : ClientTest
{
    private readonly List<string> _log = [];
    private readonly Tweens _tweens;
    private readonly SceneObject _coin;

    public TweenTests()
    {
        _tweens = Show(new Tweens());
        _coin = Host.Stage.Add(new SceneObject("Coin", new Sprite()));
    }

    [Fact]
    public void A_tween_waits_repeats_and_ends_once()
    {
        var values = new List<float>();
        _tweens.ToFloat(0, 10, 0.2f, values.Add)
            .Delay(0.5f).Repeat(2, false).DelayOnRepeat(0.2f).SetEasing(Easing.Linear)
            .InvokeOnStart(() => _log.Add("start")).InvokeOnRepeat(() => _log.Add("repeat")).InvokeOnComplete(() => _log.Add("end"));

        Host.Run(0.4f, 0.2f);
        Assert.Empty(_log);
        // Two frames make 0.4, short of the delay of 0.5; this one reaches 0.6. Its whole 0.2 is
        // spent on the tween, which gives 10 at once, where the 0.1 left over would give 5.
        Host.Step(0.2f);
        // The frame that ends the delay counts in full.
        Assert.Equal([10f], values);
        Host.Run(2, 0.2f);
        // Repeat(2) means two more rounds after the first, and the time to spare shows that the
        // end is told once.
        Assert.Equal(["start", "repeat", "repeat", "end"], _log);
    }

    [Fact]
    public void The_way_back_of_a_yoyo_mirrors_its_easing()
    {
        var values = new List<float>();
        _tweens.ToFloat(0, 1, 0.4f, values.Add).SetEasing(Easing.QuadEaseIn).Repeat(1, true);
        Host.Run(0.8f, 0.1f);
        // A quarter of the way squared is 0.0625. The way back runs through the same values in
        // reverse; easing in anew from 1 would give 0.9375 first.
        float[] expected = [0.0625f, 0.25f, 0.5625f, 1, 0.5625f, 0.25f, 0.0625f, 0];
        Assert.Equal(expected, values.Select(value => MathF.Round(value, 4)));
    }

    [Fact]
    public void Two_tweens_share_an_object_by_axes()
    {
        _coin.LocalPosition = new Vector3(1, 2, 3);
        // The axis decides which part of the target counts: X takes 9, the second tween takes 5
        // for Y without ending the first, and Z keeps its 3.
        _tweens.ToLocalPosition(_coin, new Vector3(9, 9, 9), 0.1f, Tweens.X);
        _tweens.ToLocalPosition(_coin, new Vector3(5, 5, 5), 0.1f, Tweens.Y);
        _tweens.FromLocalScale(_coin, new Vector3(1.2f), 0.3f, 0);
        // A "From" tween sets its start value in the call, before any frame, and then leads back
        // to the scale of 1 that the coin had.
        Assert.Equal(1.2f, _coin.Scale);
        Host.Run(0.4f);
        Assert.Equal(new Vector3(9, 5, 3), _coin.LocalPosition);
        Assert.Equal(1, _coin.Scale, 5);
    }

    [Fact]
    public void Colours_and_paths_stop_at_their_end_but_numbers_may_overshoot()
    {
        float highest = 0, reddest = 0, farthest = 0;
        var sprite = _coin.Require<Sprite>();
        // Black makes the largest red seen come from the tween and not from the colour before it.
        sprite.Color = SKColors.Black;
        _tweens.ToFloat(0, 1, 1, value => highest = Math.Max(highest, value)).SetEasing(Easing.BackEaseOut);
        _tweens.ToColor(sprite, new SKColorF(0.5f, 0, 0), 1).SetEasing(Easing.BackEaseOut)
            .InvokeOnUpdate(() => reddest = Math.Max(reddest, sprite.Color.Red));
        _tweens.PathToWorldPosition(_coin, new Vector3(2, 0, 0), new Vector3(1, 1, 0), 1).SetEasing(Easing.BackEaseOut)
            .InvokeOnUpdate(() => farthest = Math.Max(farthest, _coin.Position.X));
        Host.Run(1.1f);
        // BackEaseOut shoots past its end before it settles. The number may follow it above 1, but
        // red stops at 0.5 and the path at X = 2.
        Assert.True(highest > 1.05f);
        Assert.Equal(0.5f, reddest, 5);
        Assert.Equal(2, farthest, 5);
    }

    [Theory]
    [InlineData(true, true, 4, 1)]
    [InlineData(false, false, 0, 0)]
    public void Killed_tweens_finish_and_tell_as_asked(bool finish, bool tell, float place, int calls)
    {
        _tweens.ToLocalPosition(_coin, new Vector3(4, 0, 0), 5, 0).InvokeOnComplete(() => _log.Add("end"));
        _tweens.AddDelayedCall(() => _log.Add("call"), 5, 7);
        _tweens.KillTweensOf(_coin, finish, tell);
        // The first kill has already removed the tween, so asking again with both flags must
        // neither move the coin nor log a second end.
        _tweens.KillTweensOf(_coin, true, true);
        Assert.Equal(place, _coin.LocalPosition.X);
        Assert.Equal(calls, _log.Count);
        // The delayed call belongs to no object and is reached by its reference id 7. Told, it
        // makes the second entry; untold, it must stay silent through the 6 seconds, though it was
        // due after 5.
        _tweens.KillTweenWithReferenceId(7, false, tell);
        Host.Run(6, 0.5f);
        Assert.Equal(calls * 2, _log.Count);
    }

    [Fact]
    public void Tweens_are_used_again_under_a_new_id()
    {
        var first = _tweens.ToLocalScale(_coin, Vector3.One, 0, 0);
        // The id is copied now because the same object gets a new one when it is used again. A
        // kill with the old id must then miss the second tween.
        uint id = first.id;
        Host.Step();
        var second = _tweens.ToLocalScale(_coin, new Vector3(2), 1, 0);
        Assert.Same(first, second);
        Assert.Equal(1, Tweens.numTweens);
        _tweens.KillTweenWithId(id, true, true);
        Assert.False(second.isFinished);
    }

    [Fact]
    public void What_vanishes_takes_its_tweens_along_in_silence()
    {
        _tweens.ToLocalScale(_coin, Vector3.One, 0.1f, 0).InvokeOnComplete(() => _log.Add("end"));
        _coin.Destroy();
        // The tween would have ended after 0.1, so an empty log shows that destroying its object
        // suppresses the callback.
        Host.Run(0.3f);
        _tweens.AddDelayedCall(() => _log.Add("call"), 0.1f, 0);
        _tweens.Object.Destroy();
        Host.Run(0.3f);
        Assert.Empty(_log);
    }

    [Fact]
    public void Steady_animation_makes_no_garbage()
    {
        Action<float> nothing = _ => { };
        // The first round runs unmeasured, so that what is only allocated once doesn't count.
        AnimateOften();
        Assert.Equal(0, Garbage.Of(AnimateOften));

        void AnimateOften()
        {
            for (int i = 0; i < 100; i++)
                Animate();
        }

        void Animate()
        {
            _tweens.ToFloat(0, 1, 0.01f, nothing).SetEasing(Easing.BackEaseOut).Repeat(1, true);
            _tweens.ToLocalPosition(_coin, Vector3.One, 0.01f, 0);
            _tweens.PathToWorldPosition(_coin, Vector3.One, Vector3.Zero, 0.01f);
            Host.Step();
            _tweens.KillAllTweens(false, false);
            Host.Step();
        }
    }

    /// <summary>
    /// Easings are found by their shape, public static methods with four parameters, so a new one
    /// is tested without being listed.
    /// </summary>
    public static TheoryData<string> Easings => [.. typeof(Easing).GetMethods().Where(m => m.IsStatic && m.GetParameters().Length == 4).Select(m => m.Name)];

    [Theory]
    [MemberData(nameof(Easings))]
    public void Every_easing_leads_from_begin_to_end_without_a_jump(string name)
    {
        var ease = typeof(Easing).GetMethod(name)!.CreateDelegate<Tween.EaseFunc>();
        // The arguments are time, begin, change and duration: from 3, a change of 5 ends at 8 when
        // the time reaches 2.
        Assert.Equal(3, ease(0, 3, 5, 2), 3);
        Assert.Equal(8, ease(2, 3, 5, 2), 3);
        double last = 3;
        // A step is 1/2000 of the duration. A quarter circle rises by about 0.16 in its first
        // step, which the limit of 0.25 still lets through.
        for (double t = 0.001; t <= 2; t += 0.001)
        {
            double value = ease(t, 3, 5, 2);
            // Circles start or end steeply.
            Assert.InRange(Math.Abs(value - last), 0, 0.25);
            last = value;
        }
    }
}
