/*
 * Counts the achievements that can be had and those earned, and shows the result as text,
 * percentage and coloured bar. An unlock or a game reset only sets a flag, which OnUpdate turns
 * into one redraw, while a change of language redraws at once. The labels and the bar may be null,
 * and the layouts make use of that.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Panels;

/// <summary>How many of all achievements are earned.</summary>
public sealed class AchievementsHeaderController : Component
{
    /// <summary>
    /// Both counts are floats so that their quotient keeps its fraction: 3 of 8 gives 0.375, where
    /// integers would give 0.
    /// </summary>
    private float _numCompletedAchievements;
    private float _numTotalAchievements;
    private bool _updateDisplay;

    public Label? headerText;
    public Label? percentageText;
    public Label? progressText;
    public Bar? progressSlider;
    public ColorGradient progressGradient = null!;

    protected override void OnCreated()
    {
        if (percentageText != null)
            TextFuncs.AlwaysUseOriginalFont(percentageText);
        // Serves as the first draw. The argument doesn't matter, as the handler ignores it.
        OnLanguageChanged("");
        AchievementEvents.AchievementUnlocked += OnUnlocked;
        GameEvents.GameReset += QueueUpdate;
        GameEvents.LanguageChanged += OnLanguageChanged;
    }

    protected override void OnUpdate()
    {
        if (!_updateDisplay)
            return;
        _updateDisplay = false;
        UpdateDisplay();
    }

    protected override void OnDestroyed()
    {
        AchievementEvents.AchievementUnlocked -= OnUnlocked;
        GameEvents.GameReset -= QueueUpdate;
        GameEvents.LanguageChanged -= OnLanguageChanged;
    }

    private void UpdateDisplay()
    {
        // The same filter as in the lists, so the total matches what they can show.
        uint[] all = [.. StaticData.GetAllIDs<AchievementData>().Where(AchievementListModel.CanBeHad)];
        _numTotalAchievements = all.Length;
        _numCompletedAchievements = all.Count(Controllers.achievementsController.HasAchievement);
        float ratio = _numCompletedAchievements / _numTotalAchievements;
        // Rounds down so that 100% has to be reached: 199 of 200 is 99.5 and shows as 99%.
        TextFuncs.SetText(percentageText, MathF.Floor(ratio * 100) + "%");
        TextFuncs.SetText(progressText, $"{CTexts.completed_}{_numCompletedAchievements}/{_numTotalAchievements}");
        progressSlider?.Value = ratio;
        progressSlider?.Color = progressGradient.Evaluate(ratio);
    }

    private void OnLanguageChanged(string language)
    {
        TextFuncs.SetText(headerText, ATexts.achievements);
        UpdateDisplay();
    }

    private void OnUnlocked(AchievementData achievement) => QueueUpdate();
    private void QueueUpdate() => _updateDisplay = true;
}
