using Client.App;
using Engine.Animation;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Screen;

/// <summary>One monster on the play field.</summary>
public sealed class MonsterAvatarView : Component
{
    private const string Idle = "idle", Damage = "damage", Death = "death", Enter = "enter";

    /// <summary>The cloud that the monster vanishes in.</summary>
    public Animator? puff;

    private Animator _animator = null!;
    private FigureView _figure = null!;
    private MonsterAnimation? _controller;
    private bool _isHidden;

    /// <summary>What to do when the death animation ends. It is set once, so that it need not be made for each death.</summary>
    internal Action? Faded { get; set; }

    /// <summary>The monster's pictures have not arrived yet.</summary>
    public bool IsWaitingForAnimation => _controller == null;

    public bool IsMirrored { set => _figure.IsMirrored = value; }

    public void ResetToIdle() => PlayAnimation(Idle);
    public void PlayDamageAnimation() => PlayAnimation(Damage);
    public void PlayEnterAnimation() => PlayAnimation(Enter);

    public void PlayDeathAnimation()
    {
        PlayAnimation(Death);
        puff?.Play(PuffTemplate.Burst);
    }

    /// <summary>Begins the state anew, also when it runs already.</summary>
    public void PlayAnimation(string state)
    {
        Show();
        // From 0 a loop would begin at a random moment, and a monster that must stand still could freeze with its eyes shut.
        if (Object.IsActiveInScene)
            _animator.Play(state, from: float.Epsilon);
    }

    public void Show() => SetHidden(false);
    public void Hide() => SetHidden(true);

    public void SetAnimSpeed(float speed) => _animator.Speed = speed;

    public void ChangeMonsterAnimationController(MonsterAnimation? animation)
    {
        _controller = animation;
        ApplyAnimation();
    }

    public bool IsEntering => _animator.StateName == Enter && _animator.NormalizedTime < 1;
    public float CurrentAnimationDuration() => _animator.Length;
    public bool IsDeathAnimationFinished() => _animator.StateName == Death && _animator.NormalizedTime >= 1;

    protected override void OnCreated() => (_animator, _figure) = (Object.Require<Animator>(), Object.Require<FigureView>());

    protected override void OnEnabled()
    {
        if (Game.Instance.started)
            ApplyAnimation();
    }

    protected override void OnDisabled()
    {
        // The pictures may be freed once nobody fights this monster any more.
        _controller = null;
        _figure.Figure = null;
        _animator.Clips = null;
    }

    private void SetHidden(bool isHidden)
    {
        if (_isHidden == isHidden)
            return;
        _isHidden = isHidden;
        _figure.Enabled = !isHidden;
        ApplyAnimation();
    }

    private void ApplyAnimation()
    {
        if (_controller == null || !Object.IsActiveInScene)
            return;
        _figure.Figure = _controller.Figure;
        _animator.Clips = _controller.Clips;
    }
}
