/*
 * Labels the button in the current language and, in every frame, compares the number of videos
 * left with the one last drawn.
 */
using Engine.Widgets;
using Logic.Core;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Texts;

namespace Client.Ui;

/// <summary>Rubies for a video. A dot stands for each one that can be watched now.</summary>
public sealed class EarnRubiesButtonView : ButtonView
{
    /// <summary>
    /// Starts at -1 so that the first frame writes the text even for a count of 0.
    /// </summary>
    private int _lastAdCount = -1;

    public Label? adCount;

    public void UpdateVisibility() => Object.Active = Controllers.adController.CanShowEventAdType(AdRewardType.PermaRubies);

    protected override void Init()
    {
        base.Init();
        // Sets the first label; the handler ignores its argument.
        OnLanguageChanged("");
        GameEvents.LanguageChanged += OnLanguageChanged;
    }

    protected override void Teardown()
    {
        base.Teardown();
        GameEvents.LanguageChanged -= OnLanguageChanged;
    }

    protected override void OnUpdate()
    {
        int count = Controllers.adController.GetNumPermaRubyAdsRemaining();
        if (count == _lastAdCount)
            return;
        _lastAdCount = count;
        // 3 gives ". . ." and 0 an empty text; Repeat throws on a negative count.
        TextFuncs.SetText(adCount, string.Join(' ', Enumerable.Repeat('.', count)));
    }

    private void OnLanguageChanged(string language) => SetText(FTexts.FREE);
}
