namespace Client.Ui;

/// <summary>Animates nothing: its completion callback is the call.</summary>
public sealed class DelayedCall : Tween
{
    public override bool IsTarget(object target) => false;

    protected override void OnReset() { }
    protected override void UpdateTarget() { }
    protected override void SwapStartStop() { }
    protected override bool DidTargetExpire() => false;
    protected override void HandleStart() { }
}
