using Client.App;
using Client.Ui;
using Engine.Animation;
using Logic.Core;

namespace Client.Panels;

/// <summary>Waves from a tab where something is new. It rests while the game catches up.</summary>
public sealed class TabAttentionComponent : TabComponent
{
    private float _speed;
    private Animator _animatorController = null!;

    protected override void OnStarted() => (_animatorController, _speed) = (Object.Require<Animator>(), GameHandler.animSpeed);

    protected override void OnEnabled()
    {
        if (tabButtonType == TabButtonType.MercenariesTab)
            AudioEvents.PlaySFX(SoundIds.Knock);
    }

    protected override void OnUpdate()
    {
        if (_speed == GameHandler.animSpeed)
            return;
        _animatorController.Speed = _speed = GameHandler.animSpeed;
    }
}
