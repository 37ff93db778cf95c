/*
 * The record of one transcension with its ascensions by number. Hero souls are text, starting from
 * "0", as in AscensionModel.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class TranscensionModel : Model
{
    [Saved] public uint id;
    [Saved] public int highestZoneEver;
    [Saved] public double numAscensions;
    [Saved] public long startTime;
    [Saved] public long endTime;
    [Saved] public string? heroSoulsGained = "0";
    [Saved] public Dictionary<uint, AscensionModel> ascensions = [];
}
