/*
 * Shows a sorted list of monsters page by page. OnStarted begins the loading and OnUpdate waits
 * for it; then OnControllersInitialized sorts the monsters and connects the buttons. From there
 * Step moves the offset, and UpdateMonsters gives each cell its monster and refreshes the page
 * label and buttons. The template must have filled the public fields beforehand.
 */
using Client.App;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;
using Logic.Core;
using Logic.Gameplay;

namespace Client.DevConsole;

/// <summary>Leafs through all monsters by name, for those who draw them. It loads the content by itself; nothing is played or saved.</summary>
public sealed class MonsterAssetCheckerPopupView : Component
{
    private const int PagesInBigStep = 10;

    /// <summary>
    /// Being empty also tells OnUpdate that the content has not been taken over yet.
    /// </summary>
    private MonsterData[] _monsterData = [];
    /// <summary>
    /// The index of the page's first monster, kept at a multiple of PageStep.
    /// </summary>
    private int _offset;
    private bool _showTinyMonsters;

    public MonsterAssetCheckerController[] anims = null!;
    public Label pageLabel = null!;
    public ButtonView idleButton = null!;
    public ButtonView damageButton = null!;
    public ButtonView deathButton = null!;
    public ButtonView prevButton = null!;
    public ButtonView nextButton = null!;
    public ButtonView prevButton2 = null!;
    public ButtonView nextButton2 = null!;
    public CheckboxButtonView tinyMonstersToggle = null!;

    private int PageStep => anims.Length;

    public void Step(int amount)
    {
        _offset += amount;
        Log.Write("Offset: " + _offset);
        // The upper bound is the start of the last page. With 23 monsters and 10 cells it is 22 /
        // 10 * 10 = 20, so a step of 100 from 0 ends at 20. With 20 monsters it is 10, which
        // avoids an empty last page. An empty list gives 0.
        _offset = Math.Clamp(_offset, 0, Math.Max(0, _monsterData.Length - 1) / PageStep * PageStep);
        UpdateMonsters();
    }

    public void PlayIdle() => Array.ForEach(anims, cell => cell.PlayIdle());
    public void PlayAttack() => Array.ForEach(anims, cell => cell.PlayHit());
    public void PlayDead() => Array.ForEach(anims, cell => cell.PlayDeath());

    public bool AreTinyMonstersEnabled() => _showTinyMonsters;

    public void ToggleTinyMonsters()
    {
        _showTinyMonsters = !_showTinyMonsters;
        // Each cell remembers the choice for itself, so it still holds after a change of page.
        Array.ForEach(anims, cell => cell.SetTinyMonsters(_showTinyMonsters));
    }

    protected override void OnStarted()
    {
        AddressablesDownloader.Init();
        GameHandler.Init();
    }

    protected override void OnUpdate()
    {
        if (_monsterData.Length == 0 && Controllers.initialized && AddressablesDownloader.downloadComplete)
            OnControllersInitialized();
    }

    private void OnControllersInitialized()
    {
        // Names are compared in lower case, so capitals do not split the order, and by invariant
        // rules, so it does not depend on the machine's language.
        _monsterData = [.. StaticData.GetAllData<MonsterData>().OrderBy(monster => monster.name.ToLowerInvariant(), StringComparer.InvariantCulture)];
        idleButton.SetCallback(PlayIdle);
        damageButton.SetCallback(PlayAttack);
        deathButton.SetCallback(PlayDead);
        prevButton.SetCallback(() => Step(-PageStep));
        nextButton.SetCallback(() => Step(PageStep));
        prevButton2.SetCallback(() => Step(-PagesInBigStep * PageStep));
        nextButton2.SetCallback(() => Step(PagesInBigStep * PageStep));
        tinyMonstersToggle.Setup(ToggleTinyMonsters, AreTinyMonstersEnabled);
        UpdateMonsters();
    }

    private void UpdateMonsters()
    {
        // Past the end of the list a cell gets null and empties itself: with 23 monsters and an
        // offset of 20, three cells are filled and seven cleared.
        for (int i = 0; i < anims.Length; i++)
            anims[i].SetMonster(_monsterData.ElementAtOrDefault(_offset + i));
        // Rounds up: 23 monsters make (23 + 9) / 10 = 3 pages and 20 make 2. No monsters still
        // count as one page, so the label reads 1/1.
        int pages = Math.Max(1, (_monsterData.Length + PageStep - 1) / PageStep);
        pageLabel.Text = $"{_offset / PageStep + 1}/{pages}";
        bool isFirst = _offset == 0, isLast = _offset + PageStep >= _monsterData.Length;
        prevButton.Toggle(!isFirst);
        prevButton2.Toggle(!isFirst);
        nextButton.Toggle(!isLast);
        nextButton2.Toggle(!isLast);
    }
}
