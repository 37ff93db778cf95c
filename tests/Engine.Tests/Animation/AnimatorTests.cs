/*
 * Checks which clip an Animator plays and how the clip's movement reaches the scene, on a
 * HeadlessHost whose time moves only when a test steps it. The shared clips are a looping idle
 * that rises to 10 and sinks again within a second, a hop that leads back to idle, and an end that
 * leads nowhere. Tests that need clips on top of a state copy this set and add to it.
 */
using Engine.Animation;
using Engine.Hosts;
using Engine.Scenes;

namespace Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    /// <summary>
    /// An empty path means the animated object itself, "Hat" its child. The name after a clip is
    /// the state that follows it, and On ties the trigger "Jump" to "hop".
    /// </summary>
    private readonly ClipSet _clips = new ClipSet
    {
        new Clip("idle", 1, isLoop: true) { { "", Channel.Y, (0, 0), (0.5f, 10), (1, 0) } },
        { new Clip("hop", 0.5f) { { "Hat", Channel.Turn, (0, 0), (0.5f, 90) } }, "idle" },
        new Clip("end", 0.3f),
    }.On("Jump", "hop");

    public void Dispose() => _host.Dispose();

    [Fact]
    public void States_follow_triggers_time_and_speed()
    {
        var animator = new Animator(_clips);
        _host.Stage.Add(new SceneObject("Coin", animator) { Children = { new("Hat") } });
        _host.Step(0.25f);
        Assert.Equal(("idle", 0.25f), (animator.StateName, animator.NormalizedTime));
        animator.SetTrigger("Jump");
        // A trigger waits for the next step, so taking it back before then leaves the state alone.
        animator.ResetTrigger("Jump");
        _host.Step(0.25f);
        Assert.Equal("idle", animator.StateName);

        animator.SetTrigger("Jump");
        _host.Step(0.25f);
        // The step that obeys the trigger also moves the new clip on: 0.25 of 0.5 seconds is half.
        Assert.Equal(("hop", 0.5f), (animator.StateName, animator.NormalizedTime));
        _host.Step(0.25f);
        Assert.Equal("idle", animator.StateName);

        animator.Play("end");
        _host.Run(1);
        Assert.Equal("end", animator.StateName);
        Assert.True(animator.NormalizedTime >= 1);
        animator.Play("idle", from: 0.75f);
        animator.Speed = 0;
        _host.Run(1);
        Assert.Equal(0.75f, animator.NormalizedTime);
        // The added clip takes the place of the copied one with the same name, and the animator
        // uses its length at once.
        animator.Clips = new ClipSet(_clips) { new Clip("idle", 2) };
        Assert.Equal(2, animator.Length);
        Assert.Equal("idle", new Animator(animator.Clips).StateName);
    }

    [Fact]
    public void What_plays_on_top_leaves_the_state_beneath_it_running()
    {
        var clips = new ClipSet(_clips)
        {
            { new Clip("fall", 0.75f, isOnTop: true) { { "", Channel.Y, (0, 100) } }, "idle" },
            { new Clip("hit", 0.25f, isOnTop: true) { { "", Channel.X, (0, 1) } }, "idle" },
        };
        var animator = new Animator(clips);
        var item = _host.Stage.Add(new SceneObject("Coin", animator));
        animator.Play("idle", from: 0.25f);
        animator.Play("fall");
        animator.Play("hit");
        _host.Step(0.125f);
        // Starts "hit" again after 0.125 of its 0.25 seconds. Without the restart it would be over
        // after the next step.
        animator.Play("hit");
        _host.Step(0.125f);
        Assert.Equal("hit", animator.StateName);
        // Idle has run from 0.25 to 0.5, where Y is 10, and "fall" adds 100 to that. X comes from
        // "hit" alone.
        Assert.Equal((1, 110), (item.Pose.X, item.Pose.Y));
        _host.Step(0.25f);
        Assert.Equal("fall", animator.StateName);
        _host.Step(0.25f);
        // Idle has run on beneath for 0.75 seconds, from 0.25 to 1, while the others covered it.
        Assert.Equal(("idle", 1), (animator.StateName, animator.NormalizedTime));
    }

    [Fact]
    public void A_loop_still_runs_after_a_week()
    {
        var item = _host.Stage.Add(new SceneObject("Coin", new Animator(_clips)));
        // A week is 604800 seconds. Near that number floats lie 0.0625 apart, so adding 1/60 to a
        // float would change nothing and the clip would stand still. The 30 steps make half a
        // second, where idle is at its top.
        _host.Step(7 * 24 * 3600);
        for (int i = 0; i < 30; i++)
            _host.Step(1 / 60f);
        Assert.Equal(10, item.Pose.Y, 0.01f);
    }

    [Fact]
    public void Movement_adds_to_the_place_and_ends_with_the_animator()
    {
        var animator = new Animator(_clips) { Speed = 0 };
        var item = _host.Stage.Add(new SceneObject("Coin", animator) { LocalPosition = new(1, 2, 0), Children = { new("Hat") { LocalPosition = new(0, 1, 0) } } });
        animator.Play("idle", 0.5f);
        Assert.Equal(new System.Numerics.Vector3(1, 2, 0), item.LocalPosition);
        // The parent's 2, the hat's own 1 and 0.1 from the clip, whose 10 counts as a tenth here.
        // LocalPosition stays free of the movement, so the game can set it while a clip plays.
        Assert.Equal(3.1f, _host.Find("Hat").Position.Y, 0.001f);
        item.LocalPosition = new(1, 0, 0);
        Assert.Equal(1.1f, _host.Find("Hat").Position.Y, 0.001f);
        animator.Enabled = false;
        Assert.Equal(1, _host.Find("Hat").Position.Y, 0.001f);
    }
}
