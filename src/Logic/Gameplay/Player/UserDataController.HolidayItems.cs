using Logic.Core;

namespace Logic.Gameplay;

/// <summary>What seasonal presents hold, to be used up.</summary>
public sealed partial class UserDataController
{
    internal const long SpikedNogDuration = TimeFormatter.MS_IN_HOUR;

    public uint GetNumOpenedYulbrightPresents() => _userData.openedYulbrightPresents;
    public uint GetNumForgeCoals() => _userData.forgeCoals;

    public uint GetNumCandyCanes() => _userData.candyCanes;

    /// <returns>False when the player has too few.</returns>
    public bool ConsumeCandyCanes(uint amount)
    {
        if (amount > _userData.candyCanes)
            return false;
        _userData.candyCanes -= amount;
        return true;
    }

    public uint GetNumSpikedNog() => _userData.spikedNog;

    public void AddSpikedNog(uint amount)
    {
        _userData.spikedNog += amount;
        UserDataEvents.SpikedNogAmountChanged(_userData.spikedNog);
    }

    /// <summary>Each nog drunk before the last ones wear off makes autoclickers faster still, for an hour longer.</summary>
    /// <returns>False when there is none.</returns>
    public bool ConsumeSpikedNog()
    {
        if (_userData.spikedNog == 0)
            return false;
        _userData.spikedNog--;
        _userData.spikedNogUsed++;
        bool hasRunOut = _userData.spikedNogEndTime < Now;
        _userData.spikedNogStacks = hasRunOut ? 1 : _userData.spikedNogStacks + 1;
        _userData.spikedNogEndTime = (hasRunOut ? Now : _userData.spikedNogEndTime) + SpikedNogDuration;
        UserDataEvents.SpikedNogAmountChanged(_userData.spikedNog);
        UserDataEvents.SpikedNogConsumed();
        return true;
    }

    /// <summary>The nogs at work.</summary>
    public uint GetSpikeNogStacks() => Now < _userData.spikedNogEndTime ? _userData.spikedNogStacks : 0;

    public long GetSpikeNogEndTime() => _userData.spikedNogEndTime;

    public uint GetNumLabelMakers() => _userData.labelMakers;

    public void AddLabelMakers(uint amount)
    {
        if (amount == 0)
            return;
        _userData.labelMakers += amount;
        UserDataEvents.LabelMakerAmountChanged(_userData.labelMakers);
    }

    /// <returns>False when the player has too few.</returns>
    public bool UseLabelMakers(uint amount)
    {
        if (amount > _userData.labelMakers)
            return false;
        _userData.labelMakers -= amount;
        UserDataEvents.LabelMakerAmountChanged(_userData.labelMakers);
        return true;
    }
}
