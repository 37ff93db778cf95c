using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>Around the play field.</summary>
public static class HUDEvents
{
    [AllowNull]
    public static Action ToggleStats { get => _toggleStats.value; set => _toggleStats.value = value; }
    private static readonly EventWrapper<Action> _toggleStats = new(() => { });

    /// <summary>
    /// The player has started a skill, by the button that is handed over. Auto Zararids start skills without a word.
    /// </summary>
    [AllowNull]
    public static SkillStartedDelegate SkillStarted { get => _skillStarted.value; set => _skillStarted.value = value; }
    private static readonly EventWrapper<SkillStartedDelegate> _skillStarted = new((_, _) => { });
}
