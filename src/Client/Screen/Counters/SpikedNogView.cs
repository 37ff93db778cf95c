using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>On the button of the spiked nog: how many cups of spiked nog work together, and for how long.</summary>
public sealed class SpikedNogView : Component
{
    // Values that never occur, so that the first look draws everything.
    private uint _count = uint.MaxValue;
    private long _timeRemaining = long.MaxValue;

    public NumberLabel stacksText = null!;
    public NumberLabel durationText = null!;

    protected override void OnUpdate()
    {
        if (!Controllers.initialized)
            return;
        var player = Controllers.userDataController;
        uint count = player.GetSpikeNogStacks();
        if (count != _count)
            stacksText.SetText(count == 0 ? "" : "x" + count);
        long seconds = Math.Max(player.GetSpikeNogEndTime() - ServerTimeKeeper.instance.timestamp, 0) / 1000;
        if (seconds != _timeRemaining)
            durationText.SetText(seconds == 0 ? "" : TimeFormatter.FormatTime(seconds));
        (_count, _timeRemaining) = (count, seconds);
    }
}
