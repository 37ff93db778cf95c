/*
 * Builds the rows of purchase steps for heroes, ancients and outsiders and finds single steps in
 * them by flag. The rows are read through Current, which builds all three together at the first
 * call and keeps them until a process reset. Each step packs its kind, its place in the row and
 * its key into one int, so a lookup only tests bits. LevelUpController reads the same rows to turn
 * a chosen flag into a number of levels.
 */
using Logic.Core;
using Logic.Machine;
using static Logic.Progression.LevelScaleFlags;

namespace Logic.Progression;

/// <summary>The purchase steps that the player can choose from. A phone offers one more.</summary>
public static class LevelScales
{
    private const int AllKeys = LEVEL_KEY_SHIFT | LEVEL_KEY_CTRL | LEVEL_KEY_Z | LEVEL_KEY_Q | LEVEL_KEY_V;
    private const int FifthStep = LEVEL_KEY_Q | LEVEL_SCALE_5;
    private const int SixthStep = LEVEL_KEY_V | LEVEL_SCALE_6;

    // For every step but the first.
    private static readonly int[] _heroKeys = [LEVEL_KEY_SHIFT, LEVEL_KEY_Z, LEVEL_KEY_CTRL, LEVEL_KEY_Q, LEVEL_KEY_V];
    /// <summary>
    /// CTRL and Z stand the other way round than for heroes: the third step has CTRL here, but Z
    /// there.
    /// </summary>
    private static readonly int[] _otherKeys = [LEVEL_KEY_SHIFT, LEVEL_KEY_CTRL, LEVEL_KEY_Z, LEVEL_KEY_Q, LEVEL_KEY_V];

    private static Tables? _tables;

    static LevelScales() => FreshProcess.OnReset(() => _tables = null);

    private sealed record Tables(LevelUpScale[] Heroes, LevelUpScale[] Ancients, LevelUpScale[] Outsiders, int LastStep);

    public static LevelUpScale[] heroLevelScales => Current.Heroes;
    public static LevelUpScale[] ancientLevelScales => Current.Ancients;
    public static LevelUpScale[] outsiderLevelScales => Current.Outsiders;

    public static int heroMaxLevelFlags => Current.LastStep;
    public static int ancientMaxLevelFlags => FifthStep;
    public static int outsiderMaxLevelFlags => Current.LastStep;

    /// <summary>
    /// The display is asked only while the rows are built, so a different answer has no effect
    /// until a reset empties _tables.
    /// </summary>
    private static Tables Current => _tables ??= Platform.IsDesktopDisplay()
        ? Build([1, 10, 25, 100, 10000], [1, 10, 100, 1000, 9999], FifthStep)
        : Build([1, 10, 25, 100, 1000, 10000], [1, 10, 25, 100, 1000, 10000], SixthStep);

    /// <summary>The key that selects a step; the first step has none and is named by all its flags.</summary>
    /// <param name="modelTypeFlag">Whose steps, as in <see cref="HERO_FLAG"/>.</param>
    /// <returns>0 when there is no such step.</returns>
    public static int GetKeyInputFlag(int modelTypeFlag, int levelScaleFlag)
    {
        var scale = modelTypeFlag switch
        {
            HERO_FLAG => GetHeroScaleWithFlag(levelScaleFlag),
            ANCIENT_FLAG => GetAncientScaleWithFlag(levelScaleFlag),
            OUTSIDER_FLAG => GetOutsiderScaleWithFlag(levelScaleFlag),
            _ => null,
        };
        int flags = scale?.flags ?? 0;
        // For heroes LEVEL_SCALE_3 finds the flags 2081 and gives 2048, the key alone;
        // LEVEL_SCALE_1 finds 9, which holds no key and is returned whole.
        return flags.HasAnyFlags(AllKeys) ? flags & AllKeys : flags;
    }

    public static LevelUpScale? GetHeroScaleWithFlag(int scaleFlag) => Find(heroLevelScales, scaleFlag);
    public static LevelUpScale? GetAncientScaleWithFlag(int scaleFlag) => Find(ancientLevelScales, scaleFlag);
    public static LevelUpScale? GetOutsiderScaleWithFlag(int scaleFlag) => Find(outsiderLevelScales, scaleFlag);

    private static LevelUpScale? Find(LevelUpScale[] scales, int scaleFlag) =>
        Array.Find(scales, scale => scale.flags.HasFlags(scaleFlag));

    /// <summary>
    /// The ancient row holds exponents, 0 to 4 for 1 to 10000 levels, and is the same on both
    /// displays.
    /// </summary>
    private static Tables Build(uint[] heroSteps, uint[] outsiderSteps, int lastStep) => new(
        Build(HERO_FLAG, heroSteps, _heroKeys),
        Build(ANCIENT_FLAG, [0, 1, 2, 3, 4], _otherKeys),
        Build(OUTSIDER_FLAG, outsiderSteps, _otherKeys),
        lastStep);

    /// <summary>
    /// The third hero step, 25 levels, gets 1 | 8 &lt;&lt; 2 | 2048 = 2081. Keys lag one place
    /// behind the steps, so five keys serve six steps at most.
    /// </summary>
    private static LevelUpScale[] Build(int kind, uint[] steps, int[] keys) =>
    [
        .. steps.Select((levels, i) => new LevelUpScale(kind | LEVEL_SCALE_1 << i | (i == 0 ? 0 : keys[i - 1]), levels)),
    ];
}
