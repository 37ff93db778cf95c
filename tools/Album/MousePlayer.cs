/*
 * Carries out with a mouse what Player orders in each round: hitting, gathering, buying and using
 * skills. The pointer glides to its targets over several frames, and _hand keeps where it ended as
 * the start of the next way. Every Step runs a frame of the game, so what was found before a
 * movement may have changed after it.
 */
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Inputs;
using Engine.Scenes;
using Logic.Content;
using SkiaSharp;

namespace Album;

/// <summary>Plays the desktop's layout with a mouse and the digits.</summary>
sealed class MousePlayer(HeadlessHost host, Camera camera, float clicksPerSecond) : Player(host, camera, clicksPerSecond)
{
    private const float HandSeconds = 0.2f;

    private SKPoint _hand = new(600, 400);

    protected override void Click(SceneObject target)
    {
        MoveHand(Middle(target));
        Host.Press();
        // The button stays down for two frames, so press and release fall into different frames.
        Step();
        Step();
        Host.Release();
        Step();
    }

    protected override void Hit(SKPoint near)
    {
        // No frame runs here: Fight steps by itself, and may hit more than once between two
        // frames.
        Host.MovePointer(_hand = near);
        Host.Press();
        Host.Release();
    }

    protected override void Sweep()
    {
        // The pointer only passes over the coins, without a click. Frames run on the way, so each
        // coin is checked again just before its turn.
        foreach (var coin in Host.Stage.FindAll<GoldPickupController>())
            if (coin.Exists() && coin.IsActive)
                MoveHand(Middle(coin.Object));
    }

    protected override void Spend()
    {
        ShowEndOfList();
        while (ChooseUpgrade() is { } upgrade)
            Click(upgrade);
        // Upgrades are bought until none in reach glows, but levels stop at ten clicks a round.
        for (int i = 0; i < 10 && ChooseLevel() is { } button; i++)
            Click(button);
    }

    protected override void UseSkills()
    {
        foreach (var skill in Host.Stage.FindAll<SkillButtonController>())
            if (!skill.lockIcon.Active && !skill.cooldownTimer.Object.Active)
                Host.Tap(Key.Digit0 + (int)skill.GetPosition());
    }

    /// <summary>The next world is no upgrade to buy: this player stays.</summary>
    private SceneObject? ChooseUpgrade() =>
        Host.Stage.FindAll<UpgradeButtonView>()
            .Find(upgrade => upgrade.glow is { IsActiveInScene: true } glow && IsInReach(glow)
                && upgrade.Object.Require<UpgradeButtonController>().id != UpgradeData.ASCENSION_ID)?.Object;

    private void ShowEndOfList()
    {
        MoveHand(Middle(Host.Find("HeroList")));
        for (int i = 0; i < 12; i++)
        {
            // Rounds 2, 5, 8 and so on turn the other way, so both directions get their turn.
            Host.TurnWheel(Rounds % 3 == 2 ? 1 : -1);
            Step();
        }
    }

    private void MoveHand(SKPoint to)
    {
        var from = _hand;
        for (float time = Frame; time < HandSeconds; time += Frame)
        {
            float part = time / HandSeconds;
            Host.MovePointer(new SKPoint(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part));
            Step();
        }
        // The loop ends before the full way is done, so this last move lands exactly on the
        // target.
        Host.MovePointer(_hand = to);
        Step();
    }
}
