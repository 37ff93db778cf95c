/*
 * Checks the skill bar inside the real game scene: which buttons are there, which skill a key or
 * click uses, how the cooldown is drawn and what the tooltip says. A test first unlocks skills
 * through Learn, then acts by input or straight on the static skills controller, lets the host run
 * and reads the buttons. The controllers are shared static state, so the class belongs to the
 * collection "Logic" and each test gets a new game that Dispose closes.
 */
using Client.Screen;
using Engine.Inputs;
using Engine.Widgets;
using GameScenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Tests.Screen;

[Collection("Logic")]
public sealed class SkillBarTests : IDisposable
{
    private readonly GameScene _game = new(save => (save.currentZoneHeight, save.highestFinishedZone) = (20, 20));

    public void Dispose() => _game.Dispose();

    private SkillButtonController Button(uint skill) => _game.Host.Find("Skill " + skill).Require<SkillButtonController>();

    private void Learn(params uint[] skills)
    {
        // The run after the unlocking gives the bar frames to show the change, so callers can read
        // the buttons at once.
        foreach (uint skill in skills)
            Controllers.skillsController.UnlockSkill(skill);
        _game.Host.Run(0.2f);
    }

    [Fact]
    public void Comes_with_the_first_skill()
    {
        _game.Host.Run(0.5f);
        Assert.Null(_game.Host.Stage.Find("Skill 1"));
        Learn(1);
        Assert.False(Button(1).lockIcon.Active);
        Assert.True(Button(2).lockIcon.Active);
    }

    [Fact]
    public void Every_button_stands_where_its_key_is()
    {
        Learn(1);
        var bar = _game.Host.Stage.FindAll<SkillBarController>().Single();
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9], bar.buttons.Select(button => (int)button.GetPosition()));
    }

    [Fact]
    public void Keys_and_clicks_use_skills_that_are_learnt_and_ready()
    {
        Learn(1, 6);
        // A digit means a place on the bar and not the number of a skill: key 5 sets off skill 6.
        // Key 2 is pressed as well, but skill 2 is not learnt and has to stay inactive.
        _game.Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.Digit0 + 5));
        _game.Host.Send(new InputEvent(InputKind.KeyPressed, Key: Key.Digit0 + 2));
        _game.Host.Run(0.1f);
        Assert.True(Controllers.skillsController.IsSkillActive(6));
        Assert.False(Controllers.skillsController.IsSkillActive(2));

        _game.Host.Click("Skill 1");
        // The second click comes a second later, while the skill is in use. An unchanged timestamp
        // shows that it did not start the skill anew.
        long used = Controllers.skillsController.GetSkillActivationTimestamp(1);
        Assert.True(Controllers.skillsController.IsSkillActive(1));
        _game.Host.Run(1);
        _game.Host.Click("Skill 1");
        Assert.Equal(used, Controllers.skillsController.GetSkillActivationTimestamp(1));
    }

    [Fact]
    public void The_clock_of_a_used_skill_runs_down()
    {
        Learn(1);
        uint duration = Controllers.skillsController.GetSkillCooldownDuration(1);
        // Dates the use back so that 75,500 ms of the cooldown are left. After the short run about
        // 75.4 s remain, which the clock shows as 01:15, and the tolerance below covers that tenth
        // of a second.
        Controllers.skillsController.OnSkillClick(1, true, ServerTimeKeeper.instance.timestamp - duration + 75_500);
        _game.Host.Run(0.1f);
        var button = Button(1);
        Assert.Equal("01:15", button.cooldownTimer.Text.ToString());
        Assert.Equal(1 - 75_500f / duration, button.cooldownAnimation.Done, 0.001f);
        var sounds = new List<uint>();
        AudioEvents.PlaySFX += sounds.Add;
        _game.Host.Run(76);
        Assert.Single(sounds, SoundIds.SkillReady);
        Assert.False(button.cooldownTimer.Object.Active);
        Assert.False(button.cooldownAnimation.Object.Active);
    }

    [Fact]
    public void An_open_explanation_goes_with_the_time()
    {
        Learn(1);
        Controllers.skillsController.OnSkillClick(1, true, -1);
        string before = Explain(1);
        _game.Host.Run(2);
        // With zero seconds the pointer gets no further time on the button, so the text read is
        // the one that the two seconds have left behind.
        Assert.NotEqual(before, Explain(1, seconds: 0));
    }

    [Fact]
    public void Explains_who_teaches_a_locked_skill_and_which_key_uses_a_learnt_one()
    {
        Learn(1);
        Assert.Contains("Unlocked by", Explain(2));
        Assert.EndsWith("Hotkey: 1", Explain(1));
    }

    /// <summary>
    /// Points at the button and reads the body of the tooltip after the given time. It fails if no
    /// tooltip has a body by then.
    /// </summary>
    private string Explain(uint skill, float seconds = 0.1f)
    {
        _game.Host.MovePointer(_game.Host.Find("Skill " + skill));
        _game.Host.Run(seconds);
        return _game.Host.Find("Tooltip").Find("Body")!.Require<Label>().Text;
    }
}
