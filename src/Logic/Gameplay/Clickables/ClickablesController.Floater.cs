/*
 * Runs the floater's life: a rare random start, a steady drift, and an end by running out of way
 * or by being clicked. UpdateFloater moves it once per logic step, and both ends go through
 * RemoveFloater. Position and remaining clicks lie in the shared _field, so they outlive the
 * controller.
 */
using Logic.Core;

namespace Logic.Gameplay;

/// <summary>An object that drifts by. Clicked often enough, it casts a skill.</summary>
public sealed partial class ClickablesController
{
    private const int MINIMUM_FLOATER_ZONE = 50;
    /// <summary>
    /// About one in 66,500 for each logic step.
    /// </summary>
    private const double FLOATER_FRAME_SPAWN_PROBABILITY = 1.5037029697850812e-5;
    private const float FLOATER_START_VALUE = 350;
    /// <summary>
    /// Per logic step, not per second: 350 / 0.2 makes about 1,750 steps.
    /// </summary>
    private const float FLOATER_MOVE_SPEED = 0.2f;
    private const int FLOATER_LIFE = 50;

    public bool IsFloaterActive => _field.IsFloaterActive;

    /// <summary>How much of its way the floater has behind it, from 0 to 1.</summary>
    public float GetFloaterProgress() => (FLOATER_START_VALUE - _field.FloaterPosition) / FLOATER_START_VALUE;

    public void SpawnFloater()
    {
        _field.IsFloaterActive = true;
        _field.FloaterPosition = FLOATER_START_VALUE;
        _field.FloaterLife = FLOATER_LIFE;
        ClickableEvents.FloaterSpawned();
    }

    public void RemoveFloater()
    {
        // Keeps FloaterRemoved from being announced when no floater is there.
        if (!_field.IsFloaterActive)
            return;
        _field.IsFloaterActive = false;
        // From here on GetFloaterProgress gives 1.
        _field.FloaterPosition = 0;
        ClickableEvents.FloaterRemoved();
    }

    public void HandleFloaterClicked()
    {
        ClickableEvents.FloaterClicked();
        _field.FloaterLife--;
        // With 50 lives, 49 clicks end here and the 50th casts the skill.
        if (_field.FloaterLife >= 1)
            return;

        RemoveFloater();
        var skills = Controllers.skillsController;
        uint skill = Rnd.ToUnisgnedInteger(1, 9);
        // Alone, the skill that doubles the next one would be no present.
        if (skill == SkillsController.DOUBLE_SKILL)
            skill = SkillsController.CLICKSTORM_SKILL;
        skills.OnSkillClick(skill, false, -1);
        SkillEvents.SkillActivatedByClickable(skills.GetSkillData(skill));
    }

    private void UpdateFloater(int height)
    {
        if (_field.IsFloaterActive)
        {
            _field.FloaterPosition -= FLOATER_MOVE_SPEED;
            if (_field.FloaterPosition < 0)
                RemoveFloater();
        }
        else if (height >= MINIMUM_FLOATER_ZONE && Rnd.ToBoolean(FLOATER_FRAME_SPAWN_PROBABILITY))
        {
            SpawnFloater();
        }
    }
}
