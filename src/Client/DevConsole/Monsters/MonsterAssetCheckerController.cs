/*
 * Loads and shows one monster in its large and its tiny form. SetMonster starts both loads,
 * OnUpdate asks each frame whether they are done, and ShowLoaded then puts the chosen form into
 * the view and the animator. Clear resets only what is shown and keeps the loaded assets, so
 * changing the form needs no second load.
 */
using Client.App;
using Engine.Animation;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Content;

namespace Client.DevConsole;

/// <summary>One monster of the checker: which of its two animations have loaded, and how they move.</summary>
public sealed class MonsterAssetCheckerController : Component
{
    private const float PlaySeconds = 3;

    private readonly DualAssetLoader _assetLoader = new();
    private MonsterData? _monsterData;
    private float _animDuration;
    /// <summary>
    /// _loaded says that the result of the load was dealt with, even if no animation came;
    /// _hasAnimation says that there is one to play.
    /// </summary>
    private bool _loaded, _showTinyMonsters, _hasAnimation;

    public Label monsterName = null!;
    public Label fileName = null!;
    public Label monsterId = null!;
    public SceneObject loadingIcon = null!;
    public FigureView monsterView = null!;
    public Animator animator = null!;

    /// <param name="monster">Null leaves the cell empty.</param>
    public void SetMonster(MonsterData? monster)
    {
        // The figure is taken out of the view before the assets it came from are unloaded;
        // OnDestroyed keeps the same order.
        Clear();
        _assetLoader.Unload();
        _monsterData = monster;
        loadingIcon.Active = monster != null;
        monsterName.Text = monster?.name ?? "";
        monsterId.Text = monster == null ? "" : $"Monster ID = {monster.id}";
        if (monster == null)
            return;
        _assetLoader.LoadRegularAsset(AddressableLookup.GetLargeMonsterURL(monster.id));
        _assetLoader.LoadTinyAsset(AddressableLookup.GetTinyMonsterURL(monster.id));
    }

    public void PlayIdle() => PlayAnimation("idle", 1, PlaySeconds);
    public void PlayHit() => PlayAnimation("damage", 1, PlaySeconds);
    public void PlayDeath() => PlayAnimation("death", 1, PlaySeconds);

    /// <param name="duration">The seconds after which the monster stands still.</param>
    public void PlayAnimation(string animName, float speed, float duration)
    {
        // Buttons pressed while the monster is loading, or when it has no animation, do nothing.
        if (!_hasAnimation)
            return;
        // The animation plays from its very start, or those that look at it could not compare monsters.
        animator.Play(animName, from: float.Epsilon);
        animator.Speed = speed;
        _animDuration = duration;
    }

    /// <summary>Both animations are loaded already; the next frame shows the other.</summary>
    public void SetTinyMonsters(bool useTinyMonsters)
    {
        _showTinyMonsters = useTinyMonsters;
        // Clear resets _loaded, which makes the next OnUpdate call ShowLoaded again with the other
        // form.
        Clear();
    }

    protected override void OnUpdate()
    {
        if (_monsterData == null)
            return;
        if (!_loaded && _assetLoader.IsFinishedLoading())
            ShowLoaded();
        else if (_animDuration > 0)
        {
            // With 0.02 seconds left and a frame of 0.03, the rest becomes -0.01 and the animator
            // stops. The branch is then skipped until something is played again.
            _animDuration -= Time.Delta;
            if (_animDuration <= 0)
                animator.Speed = 0;
        }
    }

    protected override void OnDestroyed()
    {
        Clear();
        _assetLoader.Unload();
    }

    private void ShowLoaded()
    {
        // Set before the check for a missing animation, or a monster without one would be tried
        // again each frame. Its cell then shows neither icon nor file name.
        _loaded = true;
        loadingIcon.Active = false;
        if ((_showTinyMonsters ? _assetLoader.smallAnimController : _assetLoader.largeAnimController) is not { } animation)
            return;
        _hasAnimation = true;
        fileName.Text = (_showTinyMonsters ? _assetLoader.tinyURL : _assetLoader.regularURL) ?? "";
        monsterView.Figure = animation.Figure;
        animator.Clips = animation.Clips;
        // Speed 0 holds the monster at the start of its idle animation, and duration 0 leaves
        // nothing to count down.
        PlayAnimation("idle", speed: 0, duration: 0);
    }

    private void Clear()
    {
        _loaded = _hasAnimation = false;
        _animDuration = 0;
        fileName.Text = "";
        monsterView.Figure = null;
        animator.Clips = null;
    }
}
