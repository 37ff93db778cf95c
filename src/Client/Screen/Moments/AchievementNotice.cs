using Client.Ui;
using Engine.Scenes;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Progression;
using Logic.Texts;

namespace Client.Screen;

/// <summary>Tells of a new achievement, with its icon, above the monster.</summary>
public sealed class AchievementNotice : Component
{
    private const float IconWidth = 32, Seconds = 3.5f;
    private const uint Green = 0x00FF99;

    /// <summary>
    /// A notice waits while a boss enters, but not for longer: who meets one boss after the other hears of it, too.
    /// </summary>
    private const float LongestWait = 2;

    /// <summary>
    /// The achievement that was earned behind a popup or while a boss entered. Of several the newest is told, unless
    /// one brought hero souls: with the first ascension come ten, which nobody has promised.
    /// </summary>
    private AchievementData? _untold;
    private double _latestStart;
    private FlyingTextDispatcher _texts = null!;

    public Func<FieldText> template = null!;
    public SceneObject holder = null!;
    public SceneObject cacheHolder = null!;
    public SceneObject origin = null!;
    public MessageBoard board = null!;
    public MonsterAvatarController monster = null!;

    /// <summary>The room for the notice on phones, while a panel lies over the usual place.</summary>
    public MessageRoom? roomAbovePanel;

    protected override void OnStarted()
    {
        _texts = Object.Add<FlyingTextDispatcher>();
        _texts.Setup(template, cacheHolder, holder, TweenStyle.HorizontalSlideIn, board);
        AchievementEvents.AchievementUnlocked += OnUnlocked;
    }

    protected override void OnDestroyed() => AchievementEvents.AchievementUnlocked -= OnUnlocked;

    protected override void OnUpdate()
    {
        if (_untold is not { } achievement || OpenPopups.Count > 0 || OpenPopups.MustWait || monster.IsBossEntering && Time.Now < _latestStart)
            return;
        _untold = null;
        Tell(achievement);
    }

    private void OnUnlocked(AchievementData achievement)
    {
        bool mustKeep = _untold is { } waiting && AchievementsController.GrantsSouls(waiting);
        if (!mustKeep && !SettingsController.IsGameLogicInBackgroundMode())
            (_untold, _latestStart) = (achievement, Time.Now + LongestWait);
    }

    private void Tell(AchievementData achievement)
    {
        var achievements = Controllers.achievementsController;
        string text = $"{ATexts.ACHIEVEMENT} {StringFuncs.Localize(achievement.name)}\n{achievements.GetProcessedDescription(achievement)}\n{achievements.GetProcessedRewardText(achievement)}";
        var place = roomAbovePanel is { IsLent: true, IsActive: true } room ? room.Foot : origin.Position;
        var notice = _texts.Show(place, text.TrimEnd(), Green, 1, Seconds, "achievement");
        notice.icon!.Picture = Sprites.GetAchievementIcon(achievement).At(IconWidth);
    }
}
