/*
 * Fills the phone's skill list and decides when its rows are redrawn. OnCreated adds the offer and
 * then one row for each skill in unlock order. Events draw nothing themselves: they set _refresh
 * or put the countdown to 0, and the next OnUpdate does the work, so several events in one frame
 * cost one redraw.
 */
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>Phone layout: all skills, and above them the offer of a video for more gold. They are redrawn twice a second.</summary>
public sealed class MobileSkillsPanelController : PanelController
{
    private const float RedrawInterval = 0.5f;

    private readonly List<MobileSkillEntryController> _entries = [];
    private float _updateInterval;

    /// <summary>The next redraw also writes the names anew.</summary>
    private bool _refresh;
    private MobileSkillEntryController _adOfferEntry = null!;

    public SceneObject skillsHolder = null!;
    public Func<MobileSkillEntryController> skillEntryControllerPrefab = null!;

    protected override void OnCreated()
    {
        // Added before the skills because AddEntry appends, which puts the offer at the head of
        // the list.
        _adOfferEntry = AddEntry();
        _adOfferEntry.SetAsAdOffer();
        foreach (uint skill in Controllers.skillsController.skillUnlockOrder)
            AddEntry().SetSkill(skill);
        GameEvents.LanguageChanged += OnLanguageChanged;
        SkillEvents.SkillUnlocked += OnSkillUnlocked;
        Controllers.AddInitListener(RefreshAll, invokeIfAlreadyInitialized: true);
    }

    /// <summary>
    /// Makes the first update after the panel is shown redraw at once instead of waiting out the
    /// old countdown.
    /// </summary>
    protected override void OnEnabled() => _updateInterval = 0;

    protected override void OnUpdate()
    {
        _updateInterval -= Time.Delta;
        if (_updateInterval > 0)
            return;
        _updateInterval = RedrawInterval;
        foreach (var entry in _entries)
        {
            if (_refresh)
                entry.Refresh();
            else
                entry.UpdateDisplay();
        }
        _refresh = false;
    }

    protected override void OnDestroyed()
    {
        // The events outlive the panel; a handler left behind would keep it referenced and go on
        // calling it.
        GameEvents.LanguageChanged -= OnLanguageChanged;
        SkillEvents.SkillUnlocked -= OnSkillUnlocked;
        Controllers.RemoveInitListener(RefreshAll);
    }

    private MobileSkillEntryController AddEntry()
    {
        var entry = skillEntryControllerPrefab();
        skillsHolder.Children.Add(entry.Object);
        _entries.Add(entry);
        return entry;
    }

    private void RefreshAll() => (_refresh, _updateInterval) = (true, 0);
    private void OnLanguageChanged(string language) => RefreshAll();
    /// <summary>
    /// An unlock changes lock, overlays and description but no name, so the lighter UpdateDisplay
    /// is enough and _refresh stays as it is.
    /// </summary>
    private void OnSkillUnlocked(SkillData skill) => _updateInterval = 0;
}
