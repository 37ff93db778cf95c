/*
 * Lets the player choose how many levels one purchase buys, and hides the row when its tab has
 * nothing to sell. A click goes through SetLevelScale, which writes the index into the LevelInputs
 * of the tab. OnUpdate polls the same object, so a change made elsewhere moves the highlight too.
 * Describe ties a tab to its inputs and its captions. What OnStarted subscribes to, OnDestroyed
 * must release again.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Saves;
using Logic.Texts;

namespace Client.Panels;

/// <summary>The row of buttons that says how many levels a purchase buys. It follows the keys for that, too.</summary>
public sealed class LevelScalePanelController : Component
{
    /// <summary>
    /// The index highlighted last. OnUpdate compares it with the inputs, so the buttons are
    /// restyled only after a change.
    /// </summary>
    private int _index;
    /// <summary>
    /// Null until OnStarted, and it stays null for a tab that Describe does not know.
    /// </summary>
    private LevelInputs? _levelInputs;

    /// <summary>The tab of the panel that the row belongs to: heroes, ancients or outsiders.</summary>
    public TabButtonType tabType;
    public Label? text;

    /// <summary>Five buttons, from the smallest step to the largest.</summary>
    public ButtonView[] buttons = null!;

    /// <summary>Whether there are levels to buy behind the tab.</summary>
    public static bool SellsLevels(TabButtonType tab) => tab switch
    {
        TabButtonType.HeroesTab => true,
        TabButtonType.AncientsTab => Controllers.ancientsController.NumAncients() > 0,
        TabButtonType.OutsidersTab => Controllers.outsidersController.CanAccessOutsiders(),
        _ => false,
    };

    public void SetLevelScale(int index)
    {
        _levelInputs?.SetKeyIndex(index);
        // Autoclickers keep a step of their own, and a click in the hero row sets both.
        if (tabType == TabButtonType.HeroesTab)
            LevelInputs.autoclickerLevelInputs.SetKeyIndex(index);
        ShowChosen(index);
    }

    protected override void OnStarted()
    {
        for (int i = 0; i < buttons.Length; i++)
        {
            // Each callback needs its own copy. Capturing i itself would make all five buttons
            // pass 5, the value after the loop.
            int index = i;
            buttons[i].SetCallback(() => SetLevelScale(index));
        }
        _levelInputs = Describe().Inputs;
        GameEvents.LanguageChanged += SetTexts;
        AncientEvents.AncientPurchased += UpdateVisibility;
        AncientEvents.AncientRespeced += UpdateVisibility;
        ZoneEvents.ZoneChanged += UpdateVisibility;
        // Refresh asks the controllers whether there is something to sell, so it is tied to their
        // initialization.
        Controllers.AddInitListener(Refresh, invokeIfAlreadyInitialized: true);
        ShowChosen(_levelInputs?.GetKeyIndex() ?? 0);
    }

    protected override void OnUpdate()
    {
        if (_levelInputs != null && _levelInputs.GetKeyIndex() != _index)
            ShowChosen(_levelInputs.GetKeyIndex());
    }

    protected override void OnDestroyed()
    {
        GameEvents.LanguageChanged -= SetTexts;
        AncientEvents.AncientPurchased -= UpdateVisibility;
        AncientEvents.AncientRespeced -= UpdateVisibility;
        ZoneEvents.ZoneChanged -= UpdateVisibility;
        Controllers.RemoveInitListener(Refresh);
    }

    private void Refresh()
    {
        SetTexts("");
        UpdateVisibility();
    }

    /// <summary>
    /// The argument is not read; it is there to fit the LanguageChanged event.
    /// </summary>
    private void SetTexts(string language)
    {
        TextFuncs.SetText(text, LTexts.lvl);
        // Steps and buttons are matched by position, so Describe must not return more steps than
        // there are buttons. An unknown tab returns none and leaves the captions alone.
        string[] steps = Describe().Steps;
        for (int i = 0; i < steps.Length; i++)
        {
            buttons[i].SetText(steps[i]);
            TextFuncs.FitWidth(buttons[i].TextObject!.Require<Label>(), Theme.SmallSize, LevelScalePanelTemplate.TextWidth);
        }
    }

    private void UpdateVisibility(AncientModel ancient) => UpdateVisibility();
    private void UpdateVisibility(ZoneModel zone) => UpdateVisibility();

    private void UpdateVisibility() => Object.Active = SellsLevels(tabType);

    /// <summary>Everything in which the rows of the three panels differ.</summary>
    private (LevelInputs? Inputs, string[] Steps) Describe() => tabType switch
    {
        TabButtonType.HeroesTab => (LevelInputs.heroLevelInputs, ["x1", "x10", "x25", "x100", MTexts.MAX]),
        TabButtonType.AncientsTab => (LevelInputs.ancientLevelInputs, ["x1", "x10", "x100", "x1000", "x10000"]),
        TabButtonType.OutsidersTab => (LevelInputs.outsiderLevelInputs, ["x1", "x10", "x100", "x1000", MTexts.MAX]),
        _ => (null, []),
    };

    /// <summary>
    /// Exactly the button at the index is chosen; an index outside the row leaves none chosen.
    /// </summary>
    private void ShowChosen(int index)
    {
        _index = index;
        for (int i = 0; i < buttons.Length; i++)
            buttons[i].Object.Require<ButtonLook>().IsChosen = i == index;
    }
}
