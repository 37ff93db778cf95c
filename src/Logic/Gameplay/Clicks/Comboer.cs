using Logic.Core;
using Logic.Machine;

namespace Logic.Gameplay;

/// <summary>Counts clicks for as long as the player keeps clicking. An ancient turns the count into damage.</summary>
public sealed class Comboer : BaseController
{
    private const int LeastCombo = 3;
    private const long MSUntilDecay = 280_000;
    private const double DecayPerSecond = 0.05f;
    private const long NoClick = -1;

    private long _prevClickTime = NoClick;
    private double _prevMaxClickCombo;

    public double clickCombo { get; set; }

    /// <summary>Lets a combo fade that nobody keeps up: a twentieth of it each second.</summary>
    public void Update(long timestamp)
    {
        long overdue = timestamp - _prevClickTime - MSUntilDecay;
        if (_prevClickTime <= 0 || overdue <= 0)
            return;

        clickCombo = _prevMaxClickCombo - _prevMaxClickCombo * (overdue / 1000) * DecayPerSecond;
        if (clickCombo <= LeastCombo)
            Reset();
    }

    public void IncrementClick(long timestamp, double numTimes)
    {
        clickCombo += numTimes;
        _prevMaxClickCombo = clickCombo;
        _prevClickTime = timestamp;
    }

    public bool IsClickComboing() =>
        clickCombo >= LeastCombo && Controllers.ancientsController.GetComboClickPercent() > 0;

    /// <summary>The combo's bonus as a fraction: 0.5 is half as much damage again.</summary>
    public BigNumber GetDpsBonus() => Controllers.ancientsController.GetComboClickPercent() * clickCombo * 0.01;

    /// <summary>Brings back a combo that was interrupted.</summary>
    public void SetClickCombo(double value)
    {
        clickCombo = _prevMaxClickCombo = value;
        _prevClickTime = ServerTimeKeeper.instance.timestamp;
    }

    public void ResetClickCombo() => Reset();

    public void Reset()
    {
        clickCombo = _prevMaxClickCombo = 0;
        _prevClickTime = NoClick;
    }
}
